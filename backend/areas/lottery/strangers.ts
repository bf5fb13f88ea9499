import { rewardRules, steadyChance } from './rules.ts';
import type { Period } from './state.ts';

/** The platform has more players than there are customers here. Not everybody has told their name. */
const people: [full_name: string | null, email: string][] = [
  ['Amara Boateng', 'amara.boateng@example.org'],
  ['Callum Reid', 'callum@example.org'],
  ['Beatriz Fonseca', 'beatriz.fonseca@example.org'],
  [null, 'lucky.seven@example.org'],
  ['Henrik Sandvik', 'henrik@example.org'],
  ['Priya Raghunathan', 'priya.r@example.org'],
  ['Wilhelmina Vandenberghe-Castellanos', 'wilhelmina@example.org'],
  ['Tomás Herrera', 'tomas.herrera@example.org'],
  ['Yuki Tanabe', 'yuki@example.org'],
  [null, 'm.okonkwo@example.org'],
  ['Declan O’Rourke', 'declan@example.org'],
  ['Sunniva Aas', 'sunniva@example.org'],
];
/** What is won each week, as its matches tell: small prizes often, a large one now and then. */
const usual = [1, 11, 11, 2, 2, 12, 3, 13];

/** What strangers have won in a week: the same whenever somebody asks. */
export function prizesOfStrangers({ id, numbers }: Period) {
  const chance = steadyChance(id * 7919 + numbers.reduce((sum, number) => sum + Number(number), 0));
  const first = Math.floor(chance() * people.length);
  return Array.from({ length: 4 }, (_, index) => {
    const [full_name, email] = people[(first + index * 5) % people.length] as (typeof people)[number];
    const matched = usual[Math.floor(chance() * usual.length)];
    const { num_matched = 0, reward_amount = 0 } = rewardRules.find((rule) => rule.num_matched === matched) ?? {};
    return { user: { full_name, email }, num_matched, reward_amount };
  });
}
