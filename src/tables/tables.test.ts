/*
 * Checks labels and order on the real table of countries.
 */
import { COUNTRIES } from '.';

test('countries are labelled by what follows their last hyphen', () => {
  // A code without a row gives undefined, as expected of 'IE'.
  const label = (code: string) => COUNTRIES.find((country) => country.value === code)?.label;
  expect(['US', 'USAL', 'KN', 'UM', 'IE'].map(label)).toEqual([
    'United States',
    'Alaska',
    'Nevis',
    'United States Minor Outlying Islands',
    undefined,
  ]);
  expect(COUNTRIES.slice(0, 4).map((country) => country.value)).toEqual(['VN', 'US', 'MX', 'AD']);
});
