/*
 * Checks which parts of an investment can be sold, by comparing the whole message that
 * `sellAmountError` returns with texts built here.
 */
import { Utils } from '.';

const least = 'Must greater than $50';
const max = (most: string) => `Must less than ${most}`;
/**
 * `valid` comes as a bare figure, so the "$" is added here; `most` brings its own.
 */
const rest = (valid: string, most: string) => `Please enter a number smaller than $${valid} or equal ${most}`;

// 450.01 of 500 would leave 49.99, less than the 50 an order needs. "." is no number, so it fails
// the `gte` of the minimum.
test.each<[string | undefined, number | string, string | undefined]>([
  [undefined, 500, 'Required'],
  [' ', 500, 'Required'],
  ['500', '500.00', undefined],
  ['450', 500, undefined],
  ['450.01', 500, rest('450', '$500')],
  ['49.99', 500, least],
  ['500.01', '500.00', max('$500')],
  ['50', 100, undefined],
  ['60', 100, rest('50', '$100')],
  ['70.5', 120.5, undefined],
  ['70.51', 120.5, rest('70.5', '$120.5')],
  ['120.5', '120.50', undefined],
  // Too small to be divided: whole, or not at all.
  ['75', 75, undefined],
  // Sums that computers' fractions get wrong.
  ['100.3', 150.3, undefined],
  ['1234567.89', '1234567.89', undefined],
  ['.', 500, least],
])('selling %s of %s: %s', (text, investment, message) => {
  expect(Utils.sellAmountError(text, investment)).toBe(message);
});

test('the whole investment is written as it would be typed', () => {
  expect(['500.00', 120.5, '1234567.80'].map(Utils.sellAmountOf)).toEqual(['500', '120.5', '1234567.8']);
});
