/*
 * Pins down how amounts turn into text for the screen, into text for an input field, and into
 * whole numbers for the server. Most of the rules concern rounding and absent values: some writers
 * cut digits off, others round half up, and null can mean zero in one function and an unknown
 * amount in another. Check the tables before swapping one formatter for another.
 */
import { Utils } from '.';

const {
  collateralAmount,
  convertStringNumber,
  formatAmount,
  formatAmountToServer,
  formatCollateralAmountDisplay,
  formatCoins,
  formatCollateralToServer,
  formatCurrency,
  formatCurrencyByLocale,
  formatDollars,
  formatMoneyByLocale,
  formatNumber,
  getAvailableBalance,
} = Utils;

test.each([
  [-5, {}, '-$5'],
  ['-123.45', { isFull: true }, '-$123.45'],
  [-0.009, {}, '$0'],
  [1234.567, {}, '$1,234.56'],
  [1234.5, { isFull: true }, '$1,234.50'],
  [0, { decimals: 5, isFull: true }, '$0.00000'],
  [-1234, { sign: '$ ' }, '-$ 1,234'],
  [-1500, { isShort: true }, '-$1.5k'],
  [null, {}, '--'],
  [undefined, { isShort: true }, '--'],
])('%p dollars', (amount, style, text) => {
  expect(formatDollars(amount, style)).toBe(text);
});

test.each([
  ['0.012345678', 'BTC', '0.01234567 BTC'],
  [1234.567, 'USD', '1,234.56 USD'],
  [-5, 'USD', '-5 USD'],
])('%p of %s', (amount, symbol, text) => {
  expect(formatCoins(amount, symbol)).toBe(text);
});

// Digits past the limit are cut towards zero, so 999.999 stays 999.99 and a balance never looks
// larger than it is. A text with grouping commas isn't a number here and reads "--".
test.each([
  [1234.5, 2, '1,234.5'],
  [999.999, 2, '999.99'],
  ['-999.999', 2, '-999.99'],
  [-0.009, 2, '0'],
  [1.2345e-7, 8, '0.00000012'],
  [0.1 + 0.2, 2, '0.3'],
  [1e21, 2, '1,000,000,000,000,000,000,000'],
  [undefined, 2, '--'],
  [null, 2, '--'],
  ['1,234', 2, '--'],
])('money text never rounds up: %p with %p decimals', (value, decimals, text) => {
  expect(formatMoneyByLocale(value, 'USD', decimals)).toBe(text);
  expect(formatMoneyByLocale(value, 'VND', decimals)).toBe(text);
});

// Rounding works on the decimal digits as written: 1.005 gives 1.01, though its double lies
// slightly below. Ties go away from zero, as -2.5 to -3. The number 0 stays short, while the text
// "0" gets its decimals.
test.each([
  [2.675, 2, '2.68'],
  [1.005, 2, '1.01'],
  [999.995, 2, '1,000.00'],
  [5, 2, '5.00'],
  [-2.5, 0, '-3'],
  [0, 2, '0'],
  ['0', 2, '0.00'],
  [0.004, 2, '0.00'],
  [-0.004, 2, '0.00'],
  [undefined, 2, '--'],
  [null, 2, '--'],
])('money text with fixed decimals rounds half up: %p with %p decimals', (value, decimals, text) => {
  expect(formatCurrencyByLocale(value, decimals)).toBe(text);
});

// Text in the middle of typing must survive: "12." keeps its point so that decimals can follow,
// and leading zeros stay. A second point ends the amount, and nothing typed gives an empty text
// instead of "--".
test.each([
  ['1234.5', 2, true, '1,234.5'],
  ['1234.5', 2, false, '1234.5'],
  ['1,234,567.891', 2, true, '1,234,567.89'],
  ['999.999', 2, true, '999.99'],
  ['12.', 2, true, '12.'],
  ['12.5', 0, true, '12.'],
  ['0012', 2, true, '0012'],
  ['.5', 2, true, ''],
  ['1.2.3', 2, true, '1.2'],
  ['-5 USD', 2, true, '5'],
  [5e-7, 8, true, '0.0000005'],
  ['5E-7', 8, true, '0.0000005'],
  [1e21, 2, false, '1000000000000000000000'],
  [null, 2, true, ''],
  [undefined, 2, true, ''],
])('the text of an amount that is typed: %p', (input, decimals, group, text) => {
  expect(formatCurrency(input, decimals, group)).toBe(text);
});

// A coin has 100,000,000 units: 123,456,789 of them are 1.23456789 coins, cut to 1.2345 at four
// decimals. Five units are too few to show and read 0.
test.each([
  [123_456_789, 4, '1.2345'],
  [123_456_789, 8, '1.23456789'],
  [-123_456_789, 4, '-1.2345'],
  [100_000_000_000, 4, '1,000'],
  [5, 4, '0'],
  [null, 4, '--'],
  [undefined, 4, '--'],
  ['abc', 4, '--'],
])('coins of %p units', (units, decimals, text) => {
  expect(formatCollateralAmountDisplay(units, decimals)).toBe(text);
});

test('units become coins, dollars and percents', () => {
  expect(collateralAmount(29_000_000)).toBe(0.29);
  expect(collateralAmount(null)).toBe(0);
  // Null counts as zero, but a missing field becomes NaN, so that it can't pass for an empty
  // balance.
  expect(collateralAmount(undefined)).toBeNaN();
  expect([12345, 100, 5, -5].map(formatNumber)).toEqual(['123.45', '1', '0.05', '-0.05']);
  expect([12345, 10, null].map(formatAmount)).toEqual(['123.45', '0.1', '0']);
  // The balance comes in cents: 123,456.789 of them are 1234.56789 dollars. The text is cut to two
  // decimals; with false the number comes back whole.
  expect(getAvailableBalance(123_456.789)).toBe('1,234.56');
  expect(getAvailableBalance(123_456.789, false)).toBe(1234.56789);
  expect(getAvailableBalance(undefined)).toBe('--');
});

// In doubles 0.29 × 100 is 28.999999999999996, which would be cut to 28, so the product has to be
// exact. Parts of a cent are dropped towards zero, and "vnd" isn't multiplied: 2300.7 becomes
// 2300.
test.each([
  [12.34, 'USD', 1234],
  [0.29, 'USD', 29],
  ['1.15', undefined, 115],
  [1.239, 'USD', 123],
  [-1.235, 'USD', -123],
  [2300.7, 'vnd', 2300],
  [null, 'USD', 0],
  ['', 'USD', 0],
  [undefined, 'USD', Number.NaN],
  ['abc', 'USD', Number.NaN],
])('the server gets whole cents of %p %p', (amount, currency, cents) => {
  expect(formatAmountToServer(amount, currency)).toBe(cents);
});

// Unlike cents, units are rounded: 0.000000005 coins are half a unit and become 1, or -1 below
// zero.
test.each([
  [0.29, 29_000_000],
  ['0.5', 50_000_000],
  [1.5, 150_000_000],
  [0.000000005, 1],
  [-0.000000005, -1],
  [null, 0],
  [undefined, Number.NaN],
])('the server gets whole units of %p coins', (coins, units) => {
  expect(formatCollateralToServer(coins)).toBe(units);
});

test('numbers in texts', () => {
  // Commas are removed before reading and an empty text is 0, while a second point makes the text
  // NaN.
  const texts = ['1,234.50', '', '-3', '1E-8', '1.2.3'];
  expect(texts.map((text) => convertStringNumber(text))).toEqual([1234.5, 0, 3, 1e-8, Number.NaN]);
  // What isn't a text passes through unchanged, undefined included.
  expect(convertStringNumber(12)).toBe(12);
  expect(convertStringNumber(undefined)).toBeUndefined();
});
