/*
 * Checks points, levels, friends' upgrades and level rewards for one customer, partly through
 * requests and partly on the world itself. Each test adds points or ledger entries, moves the
 * stopped clock and compares what is told afterwards. The expected totals hold nothing but what
 * the test has added, so the setup has to run before each of them.
 */
import { askBackend, backendForEachTest, giveKey, withoutBadges } from '../../forTests';
import { day } from '../../time';
import type { Customer } from '../../world';
import { endReview } from '../reviews';
import { addPoints } from './book';
import { friendRewards, membershipLevel, upgradeForFriend } from './levels';

const backend = backendForEachTest();
let customer: Customer;

beforeEach(() => {
  const { world } = backend;
  withoutBadges(world);
  // From here time passes by `move`, so dates can be compared to the millisecond, and two entries
  // posted in a row share one time and become one movement.
  world.clock.stop();
  customer = world.customerByEmail('grace@example.com')!;
  giveKey(world, customer);
});

const ask = async (path: string, body?: object) =>
  (await askBackend(`${backend.url}saving-api/reward/${path}`, { body })).told.Result;
const points = async () => (await ask('membership/')).data;
/**
 * A sale is a negative amount with the kind `termSale`; the reference ties it to the points of the
 * same investment.
 */
const invest = (amount: number, reference: string, kind = 'match') =>
  backend.world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'invested', kind, amount, reference });

test('each dollar is a point for half a year, and a sale takes only what that investment has brought', async () => {
  const { world } = backend;
  invest(30_000.5, 'term-1');
  // Two halves under one reference make a whole dollar: 30,000.5 gives 30,000 points, and the sum
  // of 30,001 gives one more.
  invest(0.5, 'term-1');
  world.clock.move(100 * day);
  invest(500, 'term-2');
  expect(await points()).toMatchObject({ amount: 30_501, next_level: 2 });
  invest(-30_001, 'term-1', 'termSale');
  expect(await points()).toMatchObject({ amount: 500, amount_to_1_level: 24_500 });
  world.clock.move(81 * day);
  // What was taken back doesn't go a second time.
  expect(await points()).toMatchObject({ amount: 500 });
  // Day 281: the points of day 100 ended on day 280.
  world.clock.move(100 * day);
  expect(await points()).toMatchObject({ amount: 0 });
  const { results } = await ask('membership-point-history/');
  expect(results.map(({ amount, point_status }: Record<string, unknown>) => [amount, point_status])).toEqual([
    [-30_001, 'deducted'],
    [500, 'expired'],
    [30_001, 'expired'],
  ]);
});

test('the platform says when a level ends, and what keeps it', async () => {
  const { world } = backend;
  addPoints(world, customer, 10_000, 'gift_reward');
  world.clock.move(30 * day);
  addPoints(world, customer, 20_000, 'gift_reward');
  const { level_expired_date, amount_to_keep_level } = await points();
  // On day 180 the first 10,000 go and 20,000 stay, which is 5000 short of level 1; 30 of the 180
  // days have passed.
  expect([Date.parse(level_expired_date) - world.clock.now(), amount_to_keep_level]).toEqual([150 * day, 5000]);
  expect(() => addPoints(world, customer, -30_001, 'gift_ticket_transaction')).toThrow();
  addPoints(world, customer, -6000, 'gift_ticket_transaction');
  expect(membershipLevel(world, customer)).toBe(0);
});

test('friends make somebody Diamond for thirty days each, six times; what friends bring follows the points', () => {
  const { world } = backend;
  for (let friend = 0; friend < 8; friend += 1) upgradeForFriend(world, customer);
  // The deposit reward stays at 10, factor 1, because it follows the level by points, which is 0
  // here.
  expect([membershipLevel(world, customer), friendRewards(world, customer).deposit]).toEqual([3, 10]);
  world.clock.move(179 * day);
  expect(membershipLevel(world, customer)).toBe(3);
  // Six times thirty days are over now, and an upgrade that ends at this very moment no longer
  // counts.
  world.clock.move(day);
  expect(membershipLevel(world, customer)).toBe(0);
});

test('a level’s reward is paid once, after its review', async () => {
  const { world } = backend;
  addPoints(world, customer, 25_000, 'gift_reward');
  const [reward] = await ask('membership-history/');
  expect(reward).toMatchObject({ membership: 1, can_review: true });
  const unlock = () => ask(`membership-history/${reward.id}/review/`, { review_name: 'grace' });
  const before = world.ledger.balance(customer.ID);
  await unlock();
  expect(await unlock()).toBeUndefined();
  expect(world.ledger.balance(customer.ID)).toEqual(before);
  // The key joins the subject, the customer and the reward that were given to `review`.
  endReview(world, `levelReward-${customer.ID}-${reward.id}`);
  expect(world.ledger.balance(customer.ID).minus(before).toNumber()).toBe(10);
  expect(await points()).toMatchObject({ amount: 26_000 });
  expect(await ask('membership-history/')).toMatchObject([{ status: 'paid', can_review: false }]);
});
