/*
 * Checks the sentences of coinTexts against amounts given in units of a hundred-millionth of a
 * coin. The base coin can be borrowed against but has no CollateralFlex, so it earns nothing until
 * a case adds one.
 */
import type { DepositedCoin } from '../../../api';
import { capWarningOf, interestCapOf, requestOf } from './coinTexts';

const coin = (more: DepositedCoin = {}): DepositedCoin => ({ Symbol: 'BTC', Name: 'Bitcoin', IsBorrow: true, ...more });
const CollateralFlex = { CollateralID: 1, PayCollateralID: 1, ApyRate: 5 };

test.each([
  [12345678, /minimum of 0\.1234 BTC/],
  // Never "a minimum of 0".
  [5000, /minimum of 0\.00005 BTC/],
  [0, /^Please transfer BTC to/],
])('a minimum of %p units', (DepositMinAmount, text) => {
  // 12345678 units are 0.12345678 coins, cut to 0.1234 and not rounded up. 5000 units would show
  // as 0 with four decimals, so all eight are used: 0.00005.
  expect(requestOf(coin({ DepositMinAmount, CollateralFlex }))).toMatch(text);
  expect(requestOf(coin({ DepositMinAmount }))).toBeUndefined();
});

test.each([
  ['some room', 12e8, {}, /cap for Bitcoin is 12 Bitcoin/],
  ['no room', 0, {}, /reached the collateral cap for Bitcoin/],
  ['an unknown cap', undefined, {}, undefined],
  ['a coin that secures no loan', 0, { IsBorrow: false }, undefined],
  ['a coin that earns', 0, { CollateralFlex }, undefined],
])('%s', (_case, cap, more, text) => {
  const warning = capWarningOf(coin(more), cap);
  if (text) expect(warning).toMatch(text);
  else expect(warning).toBeUndefined();
});

test('only what earns has a limit to it', () => {
  expect(interestCapOf(coin({ FlexMaxAmount: 10e8, CollateralFlex }))).toMatch(/first 10 BTC/);
  expect(interestCapOf(coin({ FlexMaxAmount: 10e8 }))).toBeUndefined();
});
