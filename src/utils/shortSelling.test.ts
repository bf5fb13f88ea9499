/*
 * Works the sums of short selling through on one shared pair. Its balances are units of 10^-8, so
 * 0.01e8 is 0.01 BTC, while repayments come back in coins and `calculatePNL` answers in units
 * again. Tests that need other fields spread `pair` into a copy and leave the shared one as it is.
 */
import { Utils } from '.';

/** 1000 USDT held against 0.01 BTC with 0.001 BTC interest; BTC stands at 40000 dollars, USDT at 1. */
const pair = {
  CollateralBalance: 1000e8,
  BorrowBalance: 0.01e8,
  InterestBalance: 0.001e8,
  PNLAmount: 5e8,
  LtvRate: 150,
  SafePriceRate: 5,
  BorrowFeeRate: 1,
  RepayFeeRate: 2,
  LiqRate: 110,
  MinTradeValue: 50,
};

// Of the 1000 dollars, 0.01 x 40000 x 150% = 600 are bound. At 80000 it is 1200, and the missing
// 200 become 0.
test('the free collateral is never below zero', () => {
  expect(Utils.calculateAvailableBalanceShort(pair, 1, 40_000)).toBe(400);
  expect(Utils.calculateAvailableBalanceShort(pair, 1.23456, 40_000)).toBe(634.56);
  expect(Utils.calculateAvailableBalanceShort(pair, 1, 80_000)).toBe(0);
});

test('how much can be borrowed', () => {
  expect(Utils.calculateMinBorrow(pair, 1, 30_000)).toBe(0.00166667);
  // One BTC is 40000 / 2 = 20000 collateral coins, so 0.05 is worth exactly the 1000 allowed and
  // passes. Empty or unreadable text is not refused here.
  const notAbove = Utils.validateMaxTrade(1000, 2, 40_000, 'short_selling.max_trade');
  const answers = ['0.05', 0.0500001, '1,000', '', 'abc', undefined].map(notAbove);
  expect(answers).toEqual([
    undefined,
    'short_selling.max_trade',
    'short_selling.max_trade',
    undefined,
    undefined,
    undefined,
  ]);
});

test('the range of the stop-loss price', () => {
  // 20000.5 x 1.05 is 21000.525: cut, not rounded up to .53.
  expect(Utils.calculateMinStopPrice(pair, 2, 40_001)).toBe(21_000.52);
  // 1000 dollars against 0.011 BTC, and half as much again after selling 0.0125 BTC with its fee.
  expect(Utils.calculateMaxStopPrice(pair, 1, 40_000)).toBe(82_644.62);
  expect(Utils.calculateMaxStopPrice(pair, 1, 40_000, '0.0125')).toBe(57_720.05);
  // Balances that are absent count as 0, which leaves the new sale alone: 40000 / 1.01 / 1.1.
  expect(Utils.calculateMaxStopPrice({ LiqRate: 110, BorrowFeeRate: 1 }, 1, 40_000, 1)).toBe(36_003.6);
});

// The lowest price less 5%. A price of 0 has to be dropped first, or it would be the lowest.
test.each([
  ['the price now', {}, 0, 38_000],
  ['the market below it', {}, 30_000, 28_500],
  ['an open order below both', { MinOpenBorrowTransaction: { RequestBorrowPrice: 20_000 } }, 30_000, 19_000],
  ['an order without a price', { MaxOpenBorrowTransaction: { RequestBorrowPrice: 0 } }, 0, 38_000],
  ['no order', { MaxOpenBorrowTransaction: null }, 0, 38_000],
])('the highest take-profit price follows %s', (_, open, market, price) => {
  expect(Utils.calculateMaxProfitPrice({ ...pair, ...open }, 1, 40_000, market)).toBe(price);
});

test('what closing at a price brings', () => {
  // 5 + 0.011 x 10000 + 0.1 x 40000 - 0.101 x 30000
  expect(Utils.calculateExpectedLoss(pair, 1, 40_000, '0.1', 30_000)).toBe(1085);
  // An empty target counts as a price of 0, so the whole debt is gained: 445.
  const withoutTarget = 5 + 0.011 * 40_000;
  expect(Utils.calculateExpectedLoss(pair, 1, 40_000, '', '')).toBe(withoutTarget);
});

// 0.0061 less 0.001 interest is 0.0051, and 0.0051 / 1.02 gives 0.005 principal.
test.each([
  ['less than the interest', 0.0004, [0.0004, 0, 0]],
  ['interest and a part of the principal', 0.0061, [0.001, 0.005, 0.0001]],
  ['all', '0.0112', [0.001, 0.01, 0.0002]],
  ['more than is owed', 5, [0.001, 0.01, 0.0002]],
])('a repayment of %s', (_, amount, [paidInterest, paidPrinciple, paidFee]) => {
  expect(Utils.calculateShortRepay(amount as number, pair)).toEqual({ paidInterest, paidPrinciple, paidFee });
});

// After the interest 13 units remain, and 13 / 1.04 = 12.5 rounds to 13, with a fee of 0. Rounding
// the fee of 0.5 by itself would make 14.
test('the parts of a repayment are whole units and add up to it', () => {
  const parts = Object.values(Utils.calculateShortRepay(0.00100013, { ...pair, RepayFeeRate: 4 }));
  expect(parts.map(Utils.formatCollateralToServer).reduce((sum, part) => sum + part, 0)).toBe(100_013);
});

test('a repaid loan leaves exactly nothing', () => {
  const { paidPrinciple } = Utils.calculateShortRepay(0.0112, pair);
  expect(Utils.calculateRemainBorrowBalance(pair.BorrowBalance, paidPrinciple)).toBe(0);
});

test('what a new price is measured by', () => {
  const open = { MinOpenBorrowTransaction: { RequestBorrowPrice: 41_000 }, MaxOpenBorrowTransaction: null };
  // Missing orders and the market price left out count as 0, which can't win against 40000 / 2.
  expect(Utils.getMaxPrice(pair, 2, 40_000)).toBe(20_000);
  expect(Utils.getMaxPrice({ ...pair, ...open }, 1, 40_000, 40_500)).toBe(41_000);
  // (40000 - 30000) x 0.011 coins, and 5 that were there.
  expect(Utils.calculatePNL({ ...pair, BorrowCollateral: { Value: 40_000 } }, 30_000)).toBe(115e8);
});
