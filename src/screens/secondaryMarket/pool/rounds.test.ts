/*
 * Checks the rules of the rounds by tables of cases: what is said, who can join, which label a
 * member gets, and when the next round is due. The clock is a fixed `now` passed to `timeLeft`, so
 * the results don't depend on when the tests run. The last test covers the helpers for price, size
 * and dates of an offer.
 */
import type { OrderPool } from '../../../api';
import { MembershipLevel } from '../../../tables';
import { datesOf, priceOf, sizeOf } from '../purchase/offer';
import { endOf, getRound, isOpenTo, sizeOfPool, standingText, timeLeft } from './rounds';

const now = Date.parse('2027-03-05T10:00:00Z');
/**
 * `more` is spread last, so a case can replace any field, `pick_data` included.
 */
const pool = (round: number | undefined, more: Partial<OrderPool> = {}): OrderPool => ({
  summary: [],
  detail: [],
  pick_data: { round, end: '2027-03-05T10:09:05Z' },
  ...more,
});
const [current, next] = ['pro.secondary_market.current_round', 'pro.secondary_market.next_round'];

// The columns are the round, the standing text, whether it is open, and the labels of a diamond
// and a gold member. Only round 1 tells the two members apart.
test.each([
  [0, 'pro.secondary_market.starting_soon', false, undefined, undefined],
  [1, undefined, true, current, next],
  [2, undefined, true, current, current],
  [3, 'pro.secondary_market.round_ended', false, undefined, undefined],
  [4, 'pro.secondary_market.round_is_cancelled', false, undefined, undefined],
  [undefined, undefined, false, undefined, undefined],
])('in round %s', (round, text, isOpen, diamond, gold) => {
  const one = pool(round);
  // With `self` set the pool is closed in every round, even where it is open to others.
  expect([standingText(one), isOpenTo(one), isOpenTo({ ...one, self: true })]).toEqual([text, isOpen, false]);
  const labels = [MembershipLevel.DIAMOND, MembershipLevel.GOLD].map((membership) =>
    getRound(one, { id: 1, membership }),
  );
  expect(labels).toEqual([diamond, gold]);
});

// Fractions of a second are cut off. The second case is 3723 seconds away, that is 62 minutes and
// 3 seconds, and 62 % 60 leaves 2m:3s. An end in the past stops at zero.
test.each([
  ['2027-03-05T10:09:05.900Z', '9m:5s'],
  ['2027-03-05T11:02:03Z', '2m:3s'],
  ['2027-03-05T09:59:00Z', '0m:0s'],
])('until %s there are %s', (end, text) => {
  expect(timeLeft(Date.parse(end), now)).toBe(text);
});

test('another round is waited for only while there can be one', () => {
  // Rounds 0, 1 and 2 have a successor; 3 and 4 are final, although their end is given.
  const ends = [0, 1, 2, 3, 4].map((round) => endOf(pool(round)) !== undefined);
  expect(ends).toEqual([true, true, true, false, false]);
  expect(endOf(pool(1, { pick_data: { round: 1, end: null } }))).toBeUndefined();
});

test.each([
  [[{ count: 2 }, { count: 3 }], '5 members'],
  [[{ count: 1 }], '1 member'],
  [[], '0 members'],
])('%j are %s', (summary, text) => expect(sizeOfPool(pool(1, { summary }))).toBe(text));

test('an offer has a price, and shows what is left of it', () => {
  expect(priceOf({ amount: '100.999', balance: 80 }).toNumber()).toBe(100.999);
  expect(priceOf({ amount: null, balance: '80.5' }).toNumber()).toBe(80.5);
  // What is left, 80, is shown rather than the amount of 100, but a balance of 0 gives way to the
  // amount.
  expect([sizeOf({ amount: 100, balance: 80 }), sizeOf({ amount: 1_250_000, balance: 0 }), sizeOf({})]).toEqual([
    '$80',
    '$1,250,000',
    '--',
  ]);
  // March has 31 days, so 30 days after the 5th is April 4. Days given as a string count as well.
  expect(datesOf({ created_at: '2027-03-05T10:00:00Z', days: '30' })).toEqual(['Mar 5, 2027', 'Apr 4, 2027']);
  expect(datesOf({ days: 30 })).toEqual(['', '']);
});
