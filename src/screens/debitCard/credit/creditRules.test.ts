import { forgetCardRecords, keepCardRecord } from '../../../api';
import { getPaidCredit, getTotalCredit, startOfPayment, validateMaxAmount } from './creditRules';

const summary = (amount: number | string, interest: number | string, paid: number | string, paidInterest: number) => ({
  amount,
  interest_amount: interest,
  paid_amount: paid,
  paid_interest_amount: paidInterest,
});

test.each([
  ['numbers that computers can’t add', summary(60.3, 1.1, 10, 0.2), 51.2],
  ['texts', summary('100.00', '2.00', '50.00', 1), 51],
  ['seven digits', summary('2345678.90', '12345.68', 0, 0), 2_358_024.58],
  ['an amount that nobody tells', { amount: undefined, interest_amount: null as never }, Number.NaN],
])('what is owed, from %s', (_case, given, total) => {
  expect(getTotalCredit(given)).toBe(total);
});

test('what was paid back counts with its interest', () => {
  expect(getPaidCredit(summary(100, 2, 50.1, 1.2))).toBe(51.3);
});

test.each([
  ['less can be paid today', 20, 51.2, ['20', '20.01', '0', '-1'], [undefined, 'less_than_equal', 'min', 'min']],
  ['all of it can be paid', '900.00', 51.2, ['51.2', '51.21'], [undefined, 'less_than_equal']],
  ['nobody has told what can be paid', undefined, 51.2, ['51.2', '51.21'], [undefined, 'less_than_equal']],
])('a payment when %s', (_case, today, total, amounts, errors) => {
  forgetCardRecords('available_balance');
  if (today !== undefined) keepCardRecord('available_balance', { amount: today });
  const start = startOfPayment(summary(60.3, 1.1, 10, 0.2));
  expect(start.amount).toBe(String(total));
  expect(amounts.map((amount) => validateMaxAmount(amount, start))).toEqual(
    errors.map((error) => error && `validator.${error}`),
  );
});
