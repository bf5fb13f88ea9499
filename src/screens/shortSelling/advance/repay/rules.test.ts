import BigNumber from 'bignumber.js';
import type { CollateralPair } from '../../../../api';
import { amountError, fundsOf, mostOf, pairAfter, requestOf, SOURCE, splitOf } from './rules';

/** 0.01 coins and interest are owed; the collateral buys 0.02. */
const pair: CollateralPair = {
  ID: 1,
  Collateral: { ID: 1, Symbol: 'USDT' },
  BorrowCollateral: { ID: 2, Symbol: 'BTC' },
  CollateralBalance: 1000e8,
  BorrowBalance: 0.01e8,
  InterestBalance: 321,
  RepayFeeRate: 0.2,
  MinTradeValue: 10,
  MaxTradeValue: 600,
};
const prices = { collateral: 1, borrow: 50_000 };
const coins = (amount: number) => new BigNumber(amount);
const values = (amount: string) => ({ amount, stopPrice: '60000', profitPrice: '' });

test('the most is all that is owed, and that leaves nothing', () => {
  const most = mostOf(pair, fundsOf(pair, prices, undefined));
  expect(most).toBe('0.01002321');
  expect(splitOf(pair, most).isAll).toBe(true);
  const { StopPrice, ...amounts } = requestOf(values(most), pair);
  expect(StopPrice).toBe(0);
  expect(amounts).toMatchObject({ InterestAmount: 321, BorrowAmount: 1_000_000, BorrowFeeAmount: 2000 });
});

test('an odd fee is paid to the unit that is shown', () => {
  const odd = { ...pair, BorrowBalance: 648_612, InterestBalance: 2559 };
  const most = mostOf(odd, coins(0.02));
  expect([most, splitOf(odd, most).total.toFixed()]).toEqual(['0.00652468', '0.00652468']);
  expect(splitOf(odd, most).isAll).toBe(true);
});

test.each([
  ['a part of it', 0.004, '0.004'],
  // The principal is covered, its fee is not.
  ['nearly all of it', 0.01001, '0.01000321'],
])('whoever has %s pays no more than that', (_, funds, most) => {
  expect(mostOf(pair, coins(funds))).toBe(most);
  const { total, left } = splitOf(pair, most);
  expect(total.lte(funds)).toBe(true);
  expect(left).toBeGreaterThan(0);
  expect(amountError(most, pair, prices, coins(funds), SOURCE.COLLATERAL_BALANCE)).toBeUndefined();
});

test.each([
  ['', 0.02, 'Required'],
  ['0.0001', 0.02, 'Must greater than 0.0002 BTC'],
  ['0.0101', 0.02, 'Must less than 0.01002321 BTC'],
  ['0.005', 0.004, 'Must less than 0.004 BTC'],
])('%j of the collateral, which buys %d, is refused', (typed, funds, message) => {
  expect(amountError(typed, pair, prices, coins(funds), SOURCE.PAIR_BALANCE)).toBe(message);
});

test('new prices are judged by what will be left', () => {
  expect(pairAfter(pair, '0.00500321', coins(250))).toMatchObject({
    InterestBalance: 0,
    BorrowBalance: 1_000_000 - 499_002,
    CollateralBalance: 750e8,
  });
});
