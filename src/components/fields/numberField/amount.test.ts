import { storedAmount, typedAmount } from './amount';

test.each([
  ['12,345', 2, '12.34'],
  ['1,234.56', 2, '1.23'],
  ['1.2.3', undefined, '1.2'],
  ['.5', 2, ''],
  ['abc', 2, ''],
  ['007', 2, '007'],
  ['12.', 2, '12.'],
  ['$ 12.50', 2, '12.50'],
  ['0.123456789', 8, '0.12345678'],
])('typed %s with %s decimals is %s', (typed, decimal, amount) => {
  expect(typedAmount(typed, decimal)).toBe(amount);
});

// What is shown has to be what is sent: a grouped maximum once read as a thousandth of itself.
test.each([
  ['1,234.5', 8, false, '1234.5'],
  ['1,234,567.891', 2, false, '1234567.89'],
  [0.0000001, 8, false, '0.0000001'],
  [0.00000015, 8, false, '0.00000015'],
  [0, 2, false, '0'],
  [1000000, 2, true, '1,000,000'],
  ['1234.5', 2, true, '1,234.5'],
  [null, 2, false, ''],
  [undefined, 2, true, ''],
])('stored %s is shown as it counts', (stored, decimal, isGrouped, shown) => {
  expect(storedAmount(stored, decimal, isGrouped)).toBe(shown);
});
