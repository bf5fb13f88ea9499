import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { addPoints, pointsOf } from './book.ts';

export const diamond = 3;

/** Points from which a level is reached. */
export const levels = { 1: 25_000, 2: 50_000, 3: 100_000 } as const;
export type Level = keyof typeof levels;
export const levelOf = (points: number) => Object.values(levels).filter((from) => points >= from).length;

/** The highest level for a while, for friends who joined. */
export const upgrade = { length: 30 * day, most: 6 };
export const upgradeOf = (world: World, { ID }: Customer) =>
  world.keep(`upgrade.${ID}`, () => ({ until: 0, count: 0 }));

/** A friend's deposit makes the customer Diamond for another thirty days, six times at most. */
export function upgradeForFriend(world: World, customer: Customer, at = world.clock.now()): void {
  const held = upgradeOf(world, customer);
  if (held.count >= upgrade.most) return;
  held.until = Math.max(held.until, at) + upgrade.length;
  held.count += 1;
  addPoints(world, customer, 0, 'users__referee', at);
}

/** The one answer to what level somebody has: by their points, or by friends who joined. */
export const membershipLevel = (world: World, customer: Customer): number =>
  upgradeOf(world, customer).until > world.clock.now() ? diamond : levelOf(pointsOf(world, customer).amount);

/** What a level brings once, in dollars, STAR and points, and how many times the usual reward each friend brings. */
export const gifts = {
  1: [
    { reward_type: 'fiat', reward: 10 },
    { reward_type: 'membership', reward: 1000 },
  ],
  2: [{ reward_type: 'fiat', reward: 50 }],
  3: [
    { reward_type: 'fiat', reward: 100 },
    { reward_type: 'reward', reward: 1 },
  ],
} as const;
export const factors = [1, 1.5, 1.75, 2] as const;

/** Dollars for a friend's first deposit or loan, and the share of their interest. */
export const forFriends = { deposit: 10, borrow: 20, share: 0.1 };

/** The same for this customer. Their level counts in the US only, and it counts by points. */
export function friendRewards(world: World, customer: Customer) {
  const isUS = customer.profile.TaxCountry === 'US';
  if (!isUS) return { ...forFriends, deposit: 0 };
  const factor = new BigNumber(factors[levelOf(pointsOf(world, customer).amount)] ?? 1);
  const deposit = factor.times(forFriends.deposit).toNumber();
  return {
    deposit,
    borrow: Math.max(deposit, forFriends.borrow),
    share: factor.times(forFriends.share).toNumber(),
  };
}

/** When each level was reached for the first time. */
export function levelsReached(world: World, customer: Customer) {
  const { past } = pointsOf(world, customer);
  return ([1, 2, 3] as const).flatMap((level) => {
    const first = past.find(({ total }) => total >= levels[level]);
    return first ? { level, at: first.at } : [];
  });
}
