/*
 * Checks the figures and texts that screens of short selling show, for pairs, their movements and
 * orders of the simple mode. The shared `pair` has no debt of its own, so tests add the balances
 * they need. Figures are compared unformatted, and may be negative or NaN; texts show where digits
 * are cut and which coin is named.
 */
import { ShortSellingCalc } from '.';

const USDT = { Symbol: 'USDT', Value: 1 };
const BTC = { Symbol: 'BTC', Value: 50_000, IconURL: 'btc.png' };
const pair = { LtvRate: 150, MinTradeValue: 50, CollateralBalance: 100e8, Collateral: USDT, BorrowCollateral: BTC };
const none = { BorrowBalance: 0, InterestBalance: 0 };
const order = { ID: 1, CollateralPair: { LtvRate: 130, InterestRate: 5 }, Collateral: USDT, BorrowCollateral: BTC };

// With nothing owed, 100 dollars / 0.5 / 50000 is 0.004 BTC, or 400000 units. Owing 400000 gives a
// negative figure: it isn't raised to 0, and a missing pair gives NaN.
test('how much more can be shorted', () => {
  const room = (BorrowBalance: number) => ShortSellingCalc.calculateMaxBorrow({ ...pair, BorrowBalance }, 1, 50_000);
  expect([0, 100_000, 400_000].map(room)).toEqual([400_000, 100_000, -800_000]);
  expect(ShortSellingCalc.calculateMaxBorrow(undefined, 1, 50_000)).toBeNaN();
});

test('how far an expected price can be', () => {
  expect(ShortSellingCalc.getMaxLimitPrice(50_000, 5)).toBe(52_500);
  // The rate is negated for the lower limit: 1.005 x 0.5 = 0.5025, rounded to cents.
  expect(ShortSellingCalc.getMinLimitPrice(1.005, 50)).toBe(0.5);
  // 100 dollars and 20 that wait, less 25 for the least trade, for 0.0012 coins.
  const owing = { ...pair, CollateralPendingBalance: 20e8, BorrowBalance: 1e5, BorrowPendingBalance: 1e4 };
  // 95 / 0.0012 is divided by 1.5 as well, since each dollar owed needs 1.50 of cover.
  expect(ShortSellingCalc.calculateMaxPrice({ ...owing, InterestBalance: 1e4 })).toBeCloseTo(52_777.7778, 4);
});

test('collateral and coins are worked out from each other', () => {
  // 0.5 BTC is worth 25000, of which the sale itself covers all but half. The last entry below
  // turns 12500 back into 0.5.
  expect(ShortSellingCalc.getCollateralRequired(pair, 1, 50_000, 0.5)).toBe(12_500);
  const coins = ['1,000.5', '', undefined, 12_500].map((typed) =>
    ShortSellingCalc.calculateCryptoAmount(pair, typed, 1, 50_000),
  );
  expect(coins).toEqual([0.04002, 0, 0, 0.5]);
  expect(ShortSellingCalc.calculateShortLTV(pair)).toBe(2);
  // An order takes the rate of its own `CollateralPair`, 130 here: 1 / 0.3.
  expect(ShortSellingCalc.calculateShortBasicLTV(order)).toBeCloseTo(3.3333);
});

test('the profit follows the live price', () => {
  const position = { ...pair, BorrowBalance: 0.01e8, InterestBalance: 0.001e8, PNLAmount: -2e8 };
  // 0.011 BTC owed gains 11 dollars when the price falls by 1000, and the 2 lost before are still
  // counted.
  expect([50_000, 49_000, 51_000].map((price) => ShortSellingCalc.getPnL(position, price))).toEqual([-2, 9, -13]);
  const running = { ...order, SoldCollateralAmount: 600e8, BorrowBalance: 0.01e8, InterestBalance: 0.001e8 };
  // 600 from the sale, less 0.011 x 50000 = 550 to buy the coins back.
  expect(ShortSellingCalc.getCurrentPNL(running, 50_000)).toBe(50);
  expect(ShortSellingCalc.getCurrentPNL(running, undefined)).toBeNaN();
});

test('totals of several pairs, of which one is under water', () => {
  const other = { ...pair, ...none, PNLAmount: 3e8 };
  // It holds 10 dollars but owes 100 and 5 of interest, and has no `PNLAmount`, which counts as 0.
  const deep = { ...pair, CollateralBalance: 10e8, BorrowBalance: 0.002e8, InterestBalance: 0.0001e8 };
  const pairs = [other, deep];
  expect(ShortSellingCalc.getTotalCollateralBalance(pairs)).toBe(110e8);
  expect(ShortSellingCalc.getTotalDebt(pairs)).toBe(100e8);
  expect(ShortSellingCalc.getTotalInterest(pairs)).toBe(5e8);
  expect(ShortSellingCalc.getTotalPnLAmount(pairs)).toBe(3e8);
  // `deep` adds 0 and not its 10 - 150 = -140, so it takes nothing from the 100 of `other`. This
  // total is in dollars, not units.
  expect(ShortSellingCalc.getTotalShortSellingBalance(pairs)).toBe(100);
  expect(ShortSellingCalc.getTotalPNL([{ ...order, PnlCollateralAmount: -1.5e8 }])).toBe(-1.5e8);
  expect(ShortSellingCalc.getTotalPNL([])).toBe(0);
});

test('what is read of movements and orders', () => {
  const repayment = {
    ID: 7,
    Type: 5,
    Collateral: USDT,
    BorrowCollateral: BTC,
    BorrowCollateralAmount: 123_456_789,
    BorrowCollateralFeeAmount: 1,
    InterestAmount: 10,
    CollateralAmount: 1_234_567_890_000,
  };
  // 123456789 + 10 + 1 = 123456800 units; the zeros at the end are not written.
  expect(ShortSellingCalc.getTotalRepayment(repayment)).toBe('1.234568 BTC');
  expect(ShortSellingCalc.getSoldAmount(repayment)).toBe('12,345.67 USDT');
  const ways = [1, 2].map((Type) => ({ ...repayment, Type }));
  expect(ways.map(ShortSellingCalc.getTransferFrom)).toEqual(['USD balance', 'BTCUSDT']);
  expect(ways.map(ShortSellingCalc.getTransferTo)).toEqual(['BTCUSDT', 'USD balance']);

  expect(ShortSellingCalc.getBasicPnLAmount({ ...order, PnlCollateralAmount: -1.5e8 })).toBe('1.5 USDT');
  // A missing order, a missing price and a price of 0 all read "Unset"; .129 is cut to .12.
  const profits = [undefined, order, { ...order, ProfitPrice: 0 }, { ...order, ProfitPrice: 48_000.129 }];
  expect(profits.map(ShortSellingCalc.getProfitPrice)).toEqual(['Unset', 'Unset', 'Unset', '48,000.12 USDT']);
  expect(ShortSellingCalc.getBasicInterestRate(order)).toBe('5% APR');
});
