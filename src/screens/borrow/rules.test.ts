/*
 * Pins the arithmetic and the choices behind a loan: coins against dollars, which promotion
 * applies, the limits of an amount, the order of the lists and the fields that createLoan builds.
 * The fixtures at the top of each part are shared by the cases below them, so a changed number
 * moves several expected results at once. Money appears in more than one unit here: typed amounts
 * are dollars or coins as text, while credit, limits and finished orders count in cents or
 * smallest units.
 */
import type { Promotion, RefereeFirstBorrow } from '../../api';
import { ltvOf } from '../../features';
import { createLoan } from './confirm/order';
import { amountFor, amountOfReceived, collateralFor, receivedFor } from './form/amounts';
import type { BorrowValues } from './form/form';
import {
  checkBorrowReferralPromotion,
  checkPromotionDate,
  getPromotionItem,
  isPromoted,
  loweredRate,
} from './form/promotions';
import { checkAmount } from './form/rules';
import { orderCollaterals, orderCurrencies } from './form/useBorrow';

const coin = { Value: 40, LvtPer: 150 };
/**
 * The credit is in cents, so 20_000 covers 200 dollars. Of 800 dollars 600 are left, times 150 /
 * 100 is 900, and at 40 a coin that takes 22.5 coins; without the credit line it is 1200 / 40 =
 * 30.
 */
const line = { coin, credit: 20_000, isIsolated: false };
const alone = { ...line, isIsolated: true };
/** Leads to amounts without an end. */
const odd = { coin: { Value: 3180.5, LvtPer: 170 }, isIsolated: true };

test.each([
  ['the credit line takes its part', collateralFor('800', line), '22.5'],
  ['an isolated loan is secured whole', collateralFor('800', alone), '30'],
  ['there is credit enough', collateralFor('150', line), '0'],
  ['nobody knows the credit', collateralFor('800', { ...line, credit: undefined }), '30'],
  ['no coin is chosen', collateralFor('800', { isIsolated: true }), '0'],
  ['the coin secures nothing', collateralFor('800', { ...alone, coin: { Value: 40, LvtPer: 0 } }), '0'],
  ['coins lead back to the amount', amountFor('22.5', line), '800'],
  ['and the amount back to the same coins', collateralFor(amountFor('0.01', odd), odd), '0.01'],
  ['coins that secure nothing', amountFor('22.5', { ...line, coin: { Value: 40, LvtPer: 0 } }), ''],
  ['dollars are paid out as they are', receivedFor('800', {}), '800'],
  ['a coin by its price', receivedFor('800', { Collateral: { ID: 1, Symbol: 'X', Value: 4 } }), '200'],
  ['and back', amountOfReceived('200', { Collateral: { ID: 1, Symbol: 'X', Value: 4 } }), '800'],
  ['a tiny amount has no exponent', receivedFor('1', { Collateral: { ID: 1, Symbol: 'X', Value: 1e8 } }), '0.00000001'],
  ['nothing typed', amountOfReceived('', { Collateral: { ID: 1, Symbol: 'X', Value: 4 } }), ''],
  ['how much of it can be lent', ltvOf(coin), 66],
  ['the usual part', ltvOf({ LvtPer: 0 }), 66],
])('amounts: %s', (_case, found, expected) => expect(found).toBe(expected));

/**
 * Read once for all cases, while the checks below take the clock anew. The window reaches a second
 * back and a minute ahead, so a slow run still falls inside it.
 */
const now = Date.now();
const runs = { FromDate: new Date(now - 1000).toISOString(), ToDate: new Date(now + 60_000).toISOString() };
/**
 * DiscountRate counts hundredths of a percent: 150 takes 1.5 off the rate.
 */
const ofCoin: Promotion = { ID: 1, CollateralSymbols: 'BTC,ETH', Terms: '3,12', DiscountRate: 150, ...runs };
const general: Promotion = { ID: 2, CollateralSymbols: '', Terms: '', DiscountRate: 50, ...runs };
/**
 * Has no Terms, which is not the same as empty ones: undefined is neither '' nor a list, so it
 * must never be picked, though it stands first in the list and its empty CollateralSymbols would
 * suit the credit line.
 */
const unfinished: Promotion = { ID: 3, CollateralSymbols: '' };

// Lists are split at the commas and compared by whole entries, so 'BT' doesn't find 'BTC' and 1
// doesn't find 12. On the credit line the coin's own promotion is passed over, whatever the
// symbol.
test.each([
  ['isolated, its coin and term', { terms: 3, symbol: 'ETH', isIsolated: true }, 1],
  ['a part of its name is another coin', { terms: 3, symbol: 'BT', isIsolated: true }, undefined],
  ['a part of its term is another one', { terms: 1, symbol: 'ETH', isIsolated: true }, undefined],
  ['on the credit line', { terms: 1, symbol: 'ETH', isIsolated: false }, 2],
  ['a general one never helps an isolated loan', { terms: 1, symbol: 'SOL', isIsolated: true }, undefined],
])('promotions: %s', (_case, choice, ID) => {
  expect(getPromotionItem([unfinished, ofCoin, general], choice)?.ID).toBe(ID);
});

test('a promotion counts while it runs, and lowers the rate exactly', () => {
  const { FromDate, ToDate } = runs;
  // An end that isn't after its start never runs. Without a promotion both dates parse to NaN, and
  // every comparison with NaN is false.
  expect([
    checkPromotionDate(ofCoin),
    checkPromotionDate({ FromDate, ToDate: FromDate }),
    checkPromotionDate({ FromDate: ToDate, ToDate: FromDate }),
    checkPromotionDate(undefined),
    isPromoted([ofCoin], 'BTC'),
    isPromoted([{ ...ofCoin, ToDate: FromDate }], 'BTC'),
  ]).toEqual([true, false, false, false, true, false]);
  // 8.3 less 1.5 is 6.800000000000001 in plain floating point, which is why the rate is worked out
  // in decimals. A rate of 1 would fall to -0.5 and is held at 0.
  expect([loweredRate(8.3, ofCoin), loweredRate(1, ofCoin)]).toEqual([6.8, 0]);
  const reward: RefereeFirstBorrow = { FreeRate: { Valid: true, Terms: [1] } };
  expect([1, 12].map((months) => checkBorrowReferralPromotion(reward, months))).toEqual([true, false]);
});

test.each([
  ['', {}, 'borrow.amount_required'],
  ['49.99', {}, 'The minimum amount that you can borrow is 50 USD'],
  ['50', { API_BORROW_MAX_USD_LOAN: '100000' }, undefined],
  ['1000.01', { API_BORROW_MAX_USD_LOAN: '100000' }, /maximum you can borrow in one order is \$1,000\. /],
  ['2500.5', {}, /only borrow a maximum \$2,500\. /],
])('an amount of "%s" is judged', (amount, config, expected) => {
  const termRate = { terms: 1, term_days: 30, rate: 8, balance: 2500 };
  // An amount that passes may give any falsy value; this makes them all undefined for the
  // comparison.
  const found = checkAmount(amount, { termRate }, config) || undefined;
  if (expected instanceof RegExp) expect(found).toMatch(expected);
  else expect(found).toBe(expected);
});

test('what somebody holds comes first, and dollars before every coin', () => {
  // The position serves as the ID, so ETH has 0 and also proves that an ID of zero is matched.
  const coins = ['ETH', 'BTC', 'ADA', 'SOL'].map((symbol, ID) => ({ ID, Symbol: symbol, Value: 1 }));
  const balances = [
    { ID: 0, Symbol: 'ETH', Balance: 1e8, ExchangeRate: 10 },
    { ID: 3, Symbol: 'SOL', Balance: 2e8, ExchangeRate: 20 },
  ];
  // Balances are in units of 1e-8: one ETH at 10 is worth 10 and two SOL at 20 are worth 40. ADA
  // and BTC aren't held and follow by name.
  expect(orderCollaterals(coins, balances).map((one) => one.Symbol)).toEqual(['SOL', 'ETH', 'ADA', 'BTC']);
  const listed = ['SOL', 'USDC', 'BTC', 'USDT'].map((symbol) => ({ Symbol: symbol }));
  // The stablecoins keep the order in which they came; only the coins after them are sorted.
  expect(orderCurrencies(listed).map((one) => one.Symbol)).toEqual(['USD', 'USDC', 'USDT', 'BTC', 'SOL']);
});

test('a loan is ordered in whole units, and with one advantage only', () => {
  // Values with more digits than an order can hold: 5.129 dollars are cut to 512 cents, 12.5
  // smallest units of the coin become 13, and a rate of 7.5 becomes 750. A term of 0 is ordered as
  // a Period of 1.
  const values: BorrowValues = {
    amount: '5.129',
    collateralType: { ID: 7, Symbol: 'BTC' },
    collateralAmount: '0.000000125',
    receivedCurrency: { Symbol: 'USD' },
    receivedAmount: '5.129',
    termRate: { terms: 0, term_days: 0, rate: 7.5 },
  };
  const params = { values, isIsolated: false, refCaptchaV3Token: '', promotion: general };
  expect(createLoan(params)).toEqual({
    Amount: 512,
    Collateral: 13,
    CollateralID: 7,
    FiatCurrency: 'USD',
    InterestRate: 750,
    IsStaking: false,
    Period: 1,
    IsIsolated: false,
    PromotionID: 2,
  });
  // Paid out in a coin, the order also names that coin and the most of it, 0.5 as 5e7 units. The
  // promotion is still passed in, but the free first loan pushes its ID out.
  const inCoins = { ...values, receivedCurrency: { Symbol: 'ADA', CollateralID: 5 }, receivedAmount: '0.5' };
  expect(createLoan({ ...params, values: inCoins, IsRefereeFirstFeeRate: true })).toMatchObject({
    PromotionID: undefined,
    IsRefereeFirstFeeRate: true,
    Type: 1,
    ExchangeCollateralID: 5,
    ExchangeMaxAmount: 5e7,
  });
});
