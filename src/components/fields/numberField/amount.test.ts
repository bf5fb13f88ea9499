import { readAmount, storedAmount, typeAmount } from './amount';

const press = (keys: string, decimals?: number) => {
  let typed = { text: '', keys: '' };
  for (const key of keys) {
    // "<" takes the last sign away.
    typed = typeAmount(typed, key === '<' ? typed.text.slice(0, -1) : typed.text + key, decimals);
  }
  return typed.text;
};

test.each([
  ['15,000', 2, '15000'],
  ['15,00', 2, '15.00'],
  ['1,5', 2, '1.5'],
  ['1,234,567.89', 2, '1234567.89'],
  ['1.234,56', 2, '1234.56'],
  ['15,00<00', 2, '15000'],
  ['15,000<<', 2, '150'],
  ['15,0000', 2, '150000'],
  ['1500,005', 2, '1500.00'],
  ['0,123', 2, '0.12'],
  ['12.345', 2, '12.34'],
  ['1,500', 0, '1500'],
  ['1,500', 8, '1.500'],
  ['1,500.5', 8, '1500.5'],
  ['0.123456789', 8, '0.12345678'],
  ['.75', 2, '0.75'],
  ['1.2.3', undefined, '1.23'],
  ['12.', 2, '12.'],
  ['007', 2, '007'],
  ['1５00', 2, '1500'],
  ['1500．5', 2, '1500.5'],
  ['٣٫٥', 2, '3.5'],
  ['abc', 2, ''],
])('the keys %s with %s decimals make %s', (keys, decimals, amount) => {
  expect(press(keys, decimals)).toBe(amount);
});

test.each([
  ['15.000,50', 2, '15000.50'],
  ['14,999.99', 2, '14999.99'],
  ['1,500', 2, '1500'],
  ['1,234,567', 8, '1234567'],
  ['1.234.567', 2, '1234567'],
  ['1500．50', 2, '1500.50'],
  ['$ 12.50', 2, '12.50'],
  ['$1,500.00 USD', 2, '1500.00'],
  ['1\u00a0500,50 €', 2, '1500.50'],
  ['0.01234567 BTC', 8, '0.01234567'],
  ['1500.000', 2, '1500.00'],
  ['1.500', 8, '1.500'],
  [',75', 2, '0.75'],
  // Fifteen, or fifteen thousand?
  ['15.000', 2, undefined],
  // The field can't hold it.
  ['14.999', 2, undefined],
  ['1234.567', 2, undefined],
  ['2e2', 2, undefined],
  ['250 - 300', 2, undefined],
  ['-250', 2, undefined],
  ['Acct 4821: $1500.00', 2, undefined],
  ['REF 4821', 2, undefined],
  ['1,23.45', 2, undefined],
  ['12/15/2026', 2, undefined],
])('the text %s with %s decimals names %s', (text, decimals, amount) => {
  expect(readAmount(text, decimals)).toBe(amount);
});

test.each([
  ['what names no amount', '1500', '250 - 300', '1500'],
  ['a selection that is typed over', '1500.25', '153.25', '153.25'],
  ['a digit that would push another out', '12.34', '12.534', '12.34'],
  ['a digit in front', '500', '1500', '1500'],
  ['everything, taken away', '1500', '', ''],
])('%s', (_what, text, next, amount) => {
  expect(typeAmount({ text, keys: text }, next, 2).text).toBe(amount);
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
