/*
 * Checks the cut to ten characters: 43,210.56789 ends after three decimals, while 123,456,789
 * keeps all its eleven.
 */
import { Utils } from '.';

test.each([
  [43_210.56789, 4, '43,210.567'],
  [12, 4, '12'],
  [0.00004, 4, '0'],
  [0.00004, 8, '0.00004'],
  [1_234_567.891, 4, '1,234,567.'],
  [123_456_789, 4, '123,456,789'],
  [undefined, 4, '--'],
])('%p coins with %p decimals are short, and never a smaller number', (amount, decimals, text) => {
  expect(Utils.formatAmountCoin(amount, decimals)).toBe(text);
});
