/*
 * Checks the money rules of loan history as plain functions, with no screen rendered: what a bill
 * comes to, which ways of paying are offered, how the least collateral is rounded and how many
 * STAR can be used. The first two share one sample match, which is spread into a copy where other
 * values are needed.
 */
import type { PayInfo, RewardUser } from '../../api';
import { leastOf } from './isolate/leastOf';
import { billOf, isPossible } from './pay/bill';
import { limitOf } from './redeem/limitOf';

/**
 * Without a fee this comes to 250,000 + 4,010 + 2,501 = 256,511 cents; the early fee of 938 makes
 * it 257,449, the overdue fee of 2,500 makes it 259,011.
 */
const info = {
  Amount: 250_000,
  Interest: 4_010,
  PayFee: 938,
  OverDueFee: 2_500,
  MatchingFee: 2_501,
  ReBorrow: false,
  PayCollaterals: null,
  PayStablecoins: [],
} as unknown as PayInfo;

test.each([
  ['before its day', '2027-01-01T12:00:01Z', { isEarly: true, fee: 938, total: 257_449 }],
  ['on its day', '2027-01-01T12:00:00Z', { isEarly: false, fee: 2_500, total: 259_011 }],
  ['without a day', undefined, { isEarly: false, fee: 2_500, total: 259_011 }],
])('a match that is paid %s costs its own fee', (_case, payAt, bill) => {
  // The clock is passed in, so the outcome does not depend on when the test runs.
  expect(billOf(info, payAt, Date.parse('2027-01-01T12:00:00Z'))).toEqual(bill);
});

test('only what can pay is offered: an empty list of collateral is not the same as none allowed', () => {
  const ways = ['USD', 'STABLE_COIN', 'COLLATERAL', 'RE_BORROWING'] as const;
  expect(ways.filter((way) => isPossible(way, info))).toEqual(['USD']);
  const rich = {
    ...info,
    ...{ ReBorrow: true, ReBorrowAmount: 259_011, ReBorrowRate: 850 },
    PayCollaterals: [],
    PayStablecoins: [{ Symbol: 'USDT', PaymentBalance: 1 }],
  };
  expect(ways.filter((way) => isPossible(way, rich))).toEqual(ways);
  // NaN in either number spoils their sum, which is what isPossible tests.
  expect(isPossible('RE_BORROWING', { ...rich, ReBorrowRate: Number.NaN })).toBe(false);
});

test('the least collateral is never rounded to what would be refused', () => {
  // In units of 10^-8, 5,930,001 is 0.05930001 and goes up to 0.0594, while 5,930,000 is exactly
  // 0.0593 and stays.
  expect([5_930_001, 5_930_000, 123_456_789_012].map(leastOf)).toEqual(['0.0594', '0.0593', '1,234.5679']);
});

test.each<[RewardUser | undefined, number]>([
  [{ user: { balance: '5' }, config: { borrow_max_rate: 3 } }, 3],
  [{ user: { balance: 2 }, config: { borrow_max_rate: 3 } }, 2],
  [{ user: { balance: 7 }, config: null }, 7],
  [undefined, 0],
])('of %j so many STAR can be used', (reward, limit) => {
  expect(limitOf(reward).limit).toBe(limit);
});
