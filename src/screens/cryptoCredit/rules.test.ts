/*
 * Pins the arithmetic and wording of the credit form and the tabs of its history, without drawing
 * a screen. One loan, `values`, runs through most cases, and its variants change one condition at
 * a time: isolated, longer than a year, or without a percentage. The expected amounts follow from
 * its numbers, so a change to `values` means working them out again.
 */
import { factorOf, fromCoins, fromCollateral } from './form/amounts';
import type { CreditValues } from './form/form';
import { createCredit, questionOf, validateMinAmount } from './form/rules';
import { orderByName } from './form/useCredit';
import { indexOf, initialRoutes, withCounts } from './history/tabs';

/**
 * 0.5 ETH at 2,000 is 1,000 USD, and 150 percent of that is 1,500 USD, or 0.075 BTC at 20,000. The
 * 0.0525 here is what remains to be secured after 300 USD of credit.
 */
const values: CreditValues = {
  exchangeMaxAmount: '0.5',
  fiatCurrency: { Symbol: 'ETH', Collateral: { ID: 2, Symbol: 'ETH', Value: 2000 } },
  collateralType: { ID: 1, Symbol: 'BTC', Value: 20_000, LvtPer: 150 },
  collateralAmount: '0.0525',
  brenmoorAmount: '1000',
  termRate: { terms: 12, term_days: 360, rate: 7.5 },
};
const isolated = { ...values, isIsolated: true };
/**
 * The interest is 1,000 × 9% × 540/360 = 135 USD, so 1,135 × 1.5 / 20,000 = 0.085125 BTC are
 * needed.
 */
const long = { ...isolated, termRate: { terms: 18, term_days: 540, rate: 9 } };
/**
 * Takes the percentage out of a copy, so that `factorOf` has to use its default of 1.5.
 */
const { LvtPer: _none, ...unrated } = values.collateralType;

// The last argument is the credit line in cents: 30,000 is 300 USD, which leaves (1,000 − 300) ×
// 1.5 / 20,000 = 0.0525 BTC, or buys 300 / 2,000 = 0.15 ETH without collateral.
test.each([
  ['an isolated loan is secured whole', fromCoins('0.5', isolated, 30_000).collateralAmount, '0.075'],
  ['the credit line takes its part', fromCoins('0.5', values, 30_000).collateralAmount, '0.0525'],
  ['there is credit enough', fromCoins('0.5', values, 100_000).collateralAmount, '0'],
  ['beyond a year the interest is secured', fromCoins('0.5', long, 0).collateralAmount, '0.085125'],
  ['the dollars are the same in any case', fromCoins('0.5', values, 30_000).brenmoorAmount, '1000'],
  ['collateral buys a coin', fromCollateral('0.075', isolated, 30_000).exchangeMaxAmount, '0.5'],
  ['and the credit line does', fromCollateral('', values, 30_000).exchangeMaxAmount, '0.15'],
  ['but not for an isolated loan', fromCollateral('', isolated, 30_000).exchangeMaxAmount, '0'],
  ['a coin without a percentage', factorOf({ collateralType: unrated }).toNumber(), 1.5],
])('%s', (_case, found, expected) => expect(found).toBe(expected));

// Coins are sent in hundred-millionths (0.0525 becomes 5,250,000), dollars in cents and the rate
// in hundredths of a percent (7.5 becomes 750). A missing `isIsolated` is sent as false.
test('a loan is ordered in whole units', () => {
  expect(createCredit(values)).toEqual({
    IsStaking: false,
    Collateral: 5_250_000,
    Amount: 100_000,
    CollateralID: 1,
    FiatCurrency: 'USD',
    Period: 12,
    ExchangeCollateralID: 2,
    ExchangeMaxAmount: 50_000_000,
    InterestRate: 750,
    IsIsolated: false,
    Type: 1,
  });
  // The limit itself is allowed: 50 passes, and one cent less does not.
  expect([validateMinAmount('49.99'), validateMinAmount('50')]).toEqual([
    'The minimum amount that you can borrow is 50 USD',
    undefined,
  ]);
});

test('the question tells every condition, and no percentage that nobody knows', () => {
  expect(questionOf(isolated, 200)).toMatch(/borrow 1,000\.00 USD for 360 days at 7\.5% APR .* maximum of 0\.5000 ETH/);
  expect(questionOf(values, 256.4)).toMatch(/ with 256\.4% collateralization\./);
  // The end date depends on the day of the run, so its form is checked. The line must stop right
  // after it when the percentage is undefined.
  expect(questionOf(values, undefined)).toMatch(/ending \w+ \d+, \d{4}\.\n/);
});

test('the two large coins come first, then the others by name', () => {
  const coins = ['Solana SOL', 'Bitcoin BTC', 'Aave AAVE', 'Ethereum ETH'].map((text, ID) => {
    const [Name, symbol = ''] = text.split(' ');
    return { ID, Name, Symbol: symbol };
  });
  // Bitcoin and Ethereum lead although Aave comes before them in the alphabet.
  expect(orderByName(coins).map((coin) => coin.Symbol)).toEqual(['BTC', 'ETH', 'AAVE', 'SOL']);
});

test('tabs ask for their loans, and are found by their names', () => {
  const [overview, pending] = withCounts({ Pending: { Count: 2 } });
  // A status missing from the answer counts as 0 and not as undefined.
  expect([overview?.count, pending?.count, withCounts({})[1]?.count]).toEqual([0, 2, 0]);
  // A tab without a `url` gives an empty text here, so the positions in the array still match
  // those of the tabs.
  const decoded = initialRoutes.map(({ url }) => decodeURIComponent(url?.split('status=')[1] ?? ''));
  expect([decoded[1], decoded[5]]).toEqual(['0, 10, 11, 17, 19', '7, 12, 13, 14, 15, 16, 18']);
  // An unknown or missing name falls back to the first tab.
  expect(['crypto_credit_matched', 'elsewhere', undefined].map(indexOf)).toEqual([2, 0, 0]);
});
