/*
 * Keeps one reward for each level a customer has reached, and pays it once a review is accepted.
 * Rewards are added when somebody asks for them, by comparing the kept list with the history of
 * points. A request for a review moves a reward from pending to reviewing, and the judgement then
 * pays it or makes it pending again. These steps change the kept objects themselves, so a lookup
 * must hand those out and not copies.
 */
import { type Area, refuseLower } from '../../api.ts';
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { tell } from '../inbox.ts';
import { review } from '../reviews.ts';
import { addPoints } from './book.ts';
import { gifts, levelsReached } from './levels.ts';

interface LevelReward {
  id: number;
  level: keyof typeof gifts;
  at: number;
  state: 'pending' | 'reviewing' | 'paid';
}

const names = { 1: 'Gold', 2: 'Platinum', 3: 'Diamond' };

/** One for each level that the customer has ever reached. */
function rewardsOf(world: World, customer: Customer) {
  const rewards = world.keep<LevelReward[]>(`levelRewards.${customer.ID}`, () => []);
  for (const { level, at } of levelsReached(world, customer)) {
    // A level brings its reward once, even if the points fall and reach it again later.
    if (rewards.some((one) => one.level === level)) continue;
    // The level is the last digit, so IDs don't collide between customers: 1001 at level 2 gives
    // 10012.
    rewards.push({ id: customer.ID * 10 + level, level, at, state: 'pending' });
  }
  return rewards;
}

function pay(world: World, customer: Customer, reward: LevelReward) {
  reward.state = 'paid';
  // The dollars bring no points of their own, since `levelReward` is not among the kinds that
  // earn.
  const entry = { customerID: customer.ID, account: 'available', reference: `level-${reward.id}` };
  for (const { reward_type, reward: amount } of gifts[reward.level]) {
    // This can reach the next level: 49,000 points and the 1000 of level 1 make 50,000, and the
    // reward for level 2 appears with the next lookup.
    if (reward_type === 'membership') addPoints(world, customer, amount, 'reward_membershiphistory');
    if (reward_type === 'fiat') world.ledger.post({ ...entry, asset: 'USD', kind: 'levelReward', amount });
    if (reward_type === 'reward') world.ledger.post({ ...entry, asset: 'STAR', kind: 'reward', amount });
  }
  tell(world, customer.ID, {
    about: 'membership',
    title: `Your ${names[reward.level]} reward is here`,
    text: 'Thank you for your review. You find your reward in your balance.',
    link: 'tarvelle://membership',
  });
}

function recordOf({ id, level, at, state }: LevelReward) {
  const [first, ...more] = gifts[level];
  // A single gift fills `reward_type` and `reward`. Several are told as mixed, with the list as
  // JSON text, and `reward` stays null.
  const what = more.length ? { reward_type: 'mixed', reward_extra: JSON.stringify(gifts[level]) } : first;
  return {
    id,
    membership: level,
    reward: null,
    reward_extra: null,
    ...what,
    status: state,
    created_at: iso(at),
    can_review: state === 'pending',
  };
}

/** What a level brings once: it is paid after the customer has reviewed the platform elsewhere. */
export const levelRewards: Area = (api, world) => {
  const path = 'saving-api/reward/membership-history';
  const rewardOf = (customer: Customer, id: string | undefined) => {
    // Searches this customer's rewards only, so the ID of somebody else's is not found either.
    const found = rewardsOf(world, customer).find((one) => String(one.id) === id);
    if (!found) throw refuseLower('not_found', 'Not found', 404);
    return found;
  };

  api.get(`${path}/`, ({ customer }) => rewardsOf(world, customer).map(recordOf).reverse());
  api.get(`${path}/:id/`, ({ customer, params }) => recordOf(rewardOf(customer, params.id)));
  api.post(`${path}/:id/review/`, ({ customer, params, body }) => {
    const reward = rewardOf(customer, params.id);
    // A name made of spaces counts as none.
    if (reward.state !== 'pending' || !String(body.review_name ?? '').trim()) {
      throw refuseLower('invalid', 'This reward has been unlocked already.');
    }
    // Set before the review starts, so that a second request is refused while the first one waits.
    reward.state = 'reviewing';
    review(world, {
      customer,
      subject: 'levelReward',
      which: reward.id,
      judge: (note) => {
        // A note means that the review was turned down, and the customer can ask again.
        if (note) reward.state = 'pending';
        else pay(world, customer, reward);
      },
    });
    return recordOf(reward);
  });
};
