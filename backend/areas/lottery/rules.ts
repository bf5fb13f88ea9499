/** A ticket has six numbers of 70 and a bonus ball of 60. */
export const length = 7;
const regular = 70;
const bonus = 60;

const two = (number: number) => String(number).padStart(2, '0');
export const pairs = (text: string) => text.match(/../g) ?? [];

const numbers = Array.from({ length: regular }, (_, index) => two(index + 1));

/** What can still come at the next position. */
export const left = (before: string[]) =>
  before.length < length - 1 ? numbers.filter((one) => !before.includes(one)) : numbers.slice(0, bonus);

/** The same numbers at each start, so that whoever looks for a prize finds it again. */
export function steadyChance(seed: number) {
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/** `chance` gives numbers from 0 to below 1. */
export function drawNext(before: string[], chance: () => number): string {
  const possible = left(before);
  return possible[Math.floor(chance() * possible.length)] as string;
}

/** All seven at random, in the order in which they came. */
export function pickNumbers(chance: () => number): string {
  const picked: string[] = [];
  while (picked.length < length) picked.push(drawNext(picked, chance));
  return picked.join('');
}

/** Whether a ticket could have been filled in so. */
export function isTicket(text: unknown): text is string {
  if (typeof text !== 'string' || !/^\d{14}$/.test(text)) return false;
  return pairs(text).every((one, position, all) => left(all.slice(0, position)).includes(one));
}

/** The ticket's number where the same one was drawn, "**" everywhere else. */
export const patternOf = (number: string, drawn: string[]) =>
  pairs(number)
    .map((one, position) => (drawn[position] === one ? one : '**'))
    .join('');

/** How many of the first six are right, and ten more for the bonus ball. */
export function matchedOf(pattern: string): number {
  const all = pairs(pattern);
  const first = all.slice(0, length - 1).filter((one) => one !== '**').length;
  return first + (all[length - 1] && all[length - 1] !== '**' ? 10 : 0);
}

/** So many of the first six are right, each at its own place: one time in how many? */
function oddsOf(matched: number): number {
  const count = matched % 10;
  const choose = (from: number, some: number): number => (some ? (choose(from - 1, some - 1) * from) / some : 1);
  let chance = 0;
  for (let right = count; right < length; right += 1) {
    const ways = choose(length - 1, right) * choose(right, count);
    // So many given places are right.
    let all = 1;
    for (let place = 0; place < right; place += 1) all /= regular - place;
    chance += (right - count) % 2 ? -ways * all : ways * all;
  }
  return Math.round(1 / (chance * (matched >= 10 ? 1 / bonus : 1 - 1 / bonus)));
}

/** From the smallest prize to the largest. */
const prizes: [matched: number, name: string, dollars: number, tickets?: number][] = [
  [1, 'One number, on the day of its place', 1],
  [10, 'The bonus ball', 0, 2],
  [11, 'One number and the bonus ball', 10],
  [2, 'Two numbers', 25],
  [12, 'Two numbers and the bonus ball', 250],
  [3, 'Three numbers', 500],
  [13, 'Three numbers and the bonus ball', 5000],
  [4, 'Four numbers', 10_000],
  [14, 'Four numbers and the bonus ball', 50_000],
  [5, 'Five numbers', 100_000],
  [15, 'Five numbers and the bonus ball', 500_000],
  [6, 'All six numbers', 1_000_000],
  [16, 'All six numbers and the bonus ball', 10_000_000],
];

/** What a week's matches bring: dollars, or free tickets. */
export const rewardRules = prizes.map(([num_matched, reward_name, reward_amount, reward_ticket_num = 0], index) => ({
  id: index + 1,
  reward_name,
  num_matched,
  odds: oddsOf(num_matched),
  reward_amount,
  reward_ticket_num,
}));
