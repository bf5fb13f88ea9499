import type { CollateralPair } from '../../../../api';
import { amountError, coinsFor, collateralFor, expectedPriceError, mostCoins, nothing, requestOf } from './rules';

const pair: CollateralPair = {
  ID: 1,
  Collateral: { ID: 1, Symbol: 'USDT' },
  BorrowCollateral: { ID: 2, Symbol: 'BTC' },
  LtvRate: 150,
  BorrowFeeRate: 0.2,
  LimitPickPriceRate: 5,
  MinTradeValue: 10,
  MaxTradeValue: 600,
  AvailableBalance: 0.011e8,
  CollateralBalance: 333.33e8,
  BorrowBalance: 0,
  InterestBalance: 0,
};
const prices = { collateral: 1, market: 50_000, borrow: 50_000 };

test.each([
  ['a dear coin', 98_765.4321],
  ['a cheap one', 0.0004],
])('all the collateral can be typed, and is enough for what it gives of %s', (_, borrow) => {
  const at = { ...prices, market: borrow, borrow };
  const coins = coinsFor(pair, at, '333.33');
  expect(coins).toBe(mostCoins(pair, at));
  expect(collateralFor(pair, at, coins)).toBe('333.33');
  expect(amountError(coins, { ...pair, MaxTradeValue: 1e6, AvailableBalance: 1e18 }, at)).toBeUndefined();
});

test.each([
  ['', {}, 'Required'],
  ['0.0001', {}, 'Minimum amount you can short is 0.0002 BTC'],
  ['0.0134', {}, 'Maximum amount you can short is 0.0133332 BTC'],
  ['0.0121', {}, 'The maximum you can borrow is 600 USD. Please enter a smaller amount.'],
  ['0.0119', {}, 'Max borrow you can short is 0.011 BTC'],
  ['0.001', { CollateralBalance: 0 }, 'Maximum amount you can short is 0 BTC'],
  ['0.011', {}, undefined],
])('%j coins of %j', (typed, more, message) => {
  expect(amountError(typed, { ...pair, ...more }, prices)).toBe(message);
});

test.each([
  ['47499.99', {}, 'The minimum you can set is 47,500 USD'],
  ['52500.01', {}, 'The maximum you can set is 52,500 USD'],
  ['52500', {}, undefined],
  // What is owed already would no longer be covered.
  ['52500', { BorrowBalance: 0.005e8 }, 'Must less than 43,777.33'],
])('an expected price of %s with %j', (typed, more, message) => {
  expect(expectedPriceError(typed, { ...pair, ...more }, 50_000)).toBe(message);
});

test('what goes out is worked out at the price that is waited for', () => {
  const order = (expectedPrice: string) =>
    requestOf(
      { ...nothing, borrowAmount: '0.01', stopPrice: '60000.5', expectedPrice },
      pair,
      { ...prices, borrow: Number(expectedPrice) || 50_000 },
      true,
    );
  expect(order('51000')).toEqual({
    CollateralPairID: 1,
    CollateralAmount: 510e8,
    BorrowAmount: 0.01e8,
    BorrowFeeAmount: 2000,
    StopPrice: 60_000.5,
    ProfitPrice: 0,
    TradeType: 1,
    Trial: true,
  });
  expect(['', '50000', '50000.01'].map((price) => order(price).TradeType)).toEqual([0, 2, 1]);
});
