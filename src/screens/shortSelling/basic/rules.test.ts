import type { CollateralPair } from '../../../api';
import { Utils } from '../../../utils';
import { coinsFor, nothing, positionOf, requestOf } from './rules';

const pair = {
  ID: 3,
  LtvRate: 150,
  BorrowFeeRate: 0.1,
  LiqRate: 110,
  Collateral: { Symbol: 'USDT' },
  BorrowCollateral: { Symbol: 'ADA' },
} as CollateralPair;
const order = (collateralRequired: string, borrow: number, LtvRate = 150) =>
  requestOf({ ...nothing, collateralRequired, stopPrice: '25' }, { ...pair, LtvRate }, { collateral: 1, borrow }, true);

test('100 dollars at 150 % sell 10 coins at 20', () => {
  expect(order('100', 20)).toEqual({
    CollateralPairID: 3,
    CollateralAmount: 200e8,
    BorrowAmount: 10e8,
    BorrowFeeAmount: 0.01e8,
    FiatCollateralAmount: 100e8,
    StopPrice: 25,
    ProfitPrice: 0,
    TradeType: 0,
    Trial: true,
  });
});

test.each([
  ['33.33', 98_765.4321, 130],
  ['10.01', 0.0004, 180],
  ['4.35', 0.4561, 300],
])('%s dollars are staked to the cent, whatever the coin costs', (typed, price, rate) => {
  expect(order(typed, price, rate).FiatCollateralAmount).toBe(Math.round(Number(typed) * 100) * 1e6);
});

test('what somebody owes in the same pair elsewhere is no part of the order', () => {
  const owing = { ...pair, CollateralBalance: 900e8, BorrowBalance: 30e8, InterestBalance: 1e8 };
  const highest = (one: CollateralPair) =>
    Utils.calculateMaxStopPrice(positionOf(one, '100'), 1, 20, coinsFor(one, { collateral: 1, borrow: 20 }, '100'));
  expect(highest(owing)).toBe(highest(pair));
  expect(highest(pair)).toBe(27.24);
});
