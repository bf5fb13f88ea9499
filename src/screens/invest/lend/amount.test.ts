import BigNumber from 'bignumber.js';
import { flexible, type Term } from '../terms';
import { amountError, balanceOf } from './amount';

const half: Term = { terms: 6, term_days: 180, rate: 6.5 };
const capped = { ...half, terms_code: 'six', available_balance: 500 };
const deposit = (missing: string) => `Please deposit $${missing} and then return to this page to complete your order.`;

test.each<[string, Term, number | undefined, string | undefined]>([
  ['50', half, 1000, undefined],
  ['49.99', half, 1000, 'Please enter an amount larger than 50 USD'],
  ['10', flexible, 0, undefined],
  ['9.99', flexible, 0, 'Please enter an amount larger than 10 USD'],
  ['130', half, 120.5, deposit('9.5')],
  ['120.5', half, 120.5, undefined],
  ['130', flexible, 120.5, undefined],
  ['130', half, undefined, undefined],
  // A reversed deposit can leave less than nothing.
  ['60', half, -60, deposit('120')],
  ['600', capped, 1000, deposit('100')],
  ['600', capped, 200, deposit('400')],
  ['60', { ...capped, available_balance: 0 }, 1000, deposit('60')],
  ['600', { ...half, referralReward: { condition: { amount: 500 } } }, 1000, 'The maximum you can lend is $500'],
  ['', half, 0, undefined],
])('%s dollars for %j out of %s: %s', (amount, term, balance, message) => {
  expect(amountError(amount, term, balance === undefined ? undefined : new BigNumber(balance))).toBe(message);
});

test('cents are dollars, to the last one', () => {
  expect(balanceOf({ BrenmoorBalance: 12_345 })?.toFixed()).toBe('123.45');
  expect(balanceOf({})).toBeUndefined();
  expect(balanceOf(undefined)).toBeUndefined();
});
