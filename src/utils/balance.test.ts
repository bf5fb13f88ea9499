/*
 * Checks the arithmetic of balances, deposits, loans and terms with figures worked out by hand.
 * Interest runs from its last credit up to the present, so the clock is stopped at one moment
 * before each test and released after it. The tests of the dollar balance share one set of figures
 * and change single fields in a copy.
 */
import { Utils } from '.';

const now = new Date('2022-06-01T00:00:00Z').getTime();
/**
 * In milliseconds, 360 days of 86,400 seconds: the year by which a yearly rate is divided.
 */
const year = 31_104_000_000;
const ago = (milliseconds: number) => new Date(now - milliseconds).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * Cents, except for the small interest, which is in dollars: 1000 + 500 + 200 + 1 + 0.005 gives
 * the 1701.005 expected below.
 */
const balance = {
  BrenmoorBalance: 100_000,
  TrialBalance: 50_000,
  InstantCredit: 20_000,
  InstantCreditInterest: 100,
  SmallInterestAmount: 0.005,
  CurrentInterestRate: 4,
};

test('what can be spent leaves instant credit out and never rounds up', () => {
  // Rounding to six decimals would give 1500.006, more than there is.
  expect(Utils.calculateAvailableBalance({ ...balance, SmallInterestAmount: 0.0059999 })).toBe(1500.005999);
  // Missing parts make the sum NaN, not a smaller balance that looks real.
  expect(Utils.calculateAvailableBalance({ BrenmoorBalance: 100_000 })).toBeNaN();
});

// Compounding each second for a whole year comes so close to continuous growth that Math.exp(0.04)
// serves as the expected factor. Outside the programme only the 500 of the trial balance grows,
// and the other 1201.005 stay as they are. Wherever no whole second can be counted, the factor is
// 1.
test.each([
  ['all of it in the flexible programme', true, ago(year), 1701.005 * Math.exp(0.04)],
  ['only the trial balance outside', false, ago(year), 1201.005 + 500 * Math.exp(0.04)],
  ['no interest on a part of a second', true, ago(999), 1701.005],
  ['no interest since an unknown time', true, undefined, 1701.005],
  ['none yet, as some servers write it', true, '0001-01-01T00:00:00Z', 1701.005],
  ['nothing is lost where the phone’s clock is behind', true, ago(-2000), 1701.005],
])('the dollar balance compounds every second: %s', (_, flexible, LastInterestTime, dollars) => {
  expect(Utils.calculateBalanceInterest({ ...balance, LastInterestTime }, flexible)).toBeCloseTo(dollars, 4);
});

// All four texts name the same moment, 23:00 UTC on 31 May, an hour before the stopped clock:
// hence 3600 steps of interest. Read as local time, the first two would give another count on a
// machine outside UTC.
test.each(['2022-05-31T23:00:00', '2022-05-31 23:00:00', '2022-06-01T06:00:00+07:00', '2022-05-31T23:00:00.000000Z'])(
  'the time of the last interest is UTC where it names no zone: %s',
  (LastInterestTime) => {
    const perSecond = 0.04 / 31_104_000;
    expect(Utils.calculateBalanceInterest({ ...balance, LastInterestTime }, true)).toBeCloseTo(
      1701.005 * (1 + perSecond) ** 3600,
      6,
    );
  },
);

test('coins and their interest remainder', () => {
  // The remainder is just under one unit of 10^-8 coin. The balance cuts it off, while the live
  // figure keeps it and so starts from almost 1.2345679.
  const coin = { BrenmoorBalance: 123_456_789, SmallInterestAmount: 99_999_999 };
  expect(Utils.calculateCollateralBalance(coin)).toBe(1.23456789);
  const live = Utils.calculateCollateralInterest({ ...coin, CurrentInterestRate: 10, LastInterestTime: ago(year) });
  expect(live.toNumber()).toBeCloseTo(1.2345679 * Math.exp(0.1), 7);
});

// A created order shows its whole amount as matched, whatever the matched figure says. Without a
// matched part the text still ends in a space.
test.each([
  ['created', '0', '1,500.5 USD (1,500.5 USD matched)'],
  ['matching', '500', '1,500.5 USD (500 USD matched)'],
  ['matching', '0', '1,500.5 USD '],
  ['pending', '500', '1,500.5 USD '],
])('the principal of a %s order, %s of it matched', (status, matched, text) => {
  expect(Utils.calculateAmount('1500.50', matched, status)).toBe(text);
});

test('the interest of matched deposits: each counts once, by what is known of it', () => {
  // These count as 12.5, 11.1, 13 and 0.1, together 36.7. Today's figure wins where it exceeds the
  // interest; otherwise, where there is extra interest, what was paid counts, or interest plus
  // extra if nothing was.
  const deposits = [
    { interest_amount: '10', interest_amount_today: '12.5', extra_interest_amount: '3' },
    { interest_amount: '10', interest_amount_today: '2', extra_interest_amount: '3', paid_interest_amount: '11.1' },
    { interest_amount: '10', interest_amount_today: '2', extra_interest_amount: '3', paid_interest_amount: null },
    { interest_amount: '0.1', interest_amount_today: null, extra_interest_amount: '0' },
  ];
  expect(Utils.calculateTotalMatchedTermDeposit(deposits)).toBe(36.7);
  // The 1 and 2 are left out, because the deposits' own figures take their place once there are
  // some.
  expect(Utils.calculateTotalInterest(deposits, 1, 2)).toBe('36.7000 USD');
  expect(Utils.calculateTotalInterest([], '1.00005', '0.2')).toBe('1.2001 USD');
  expect(Utils.calculateInterest([{ interest_amount_today: '1.5' }, { interest_amount_today: '2.25' }])).toBe('3.7500');
  expect(Utils.calculateInterest([], '7')).toBe('7.0000');
  // Only today's figures are added here, null as nothing: 12.5 + 2 + 2.
  expect(Utils.calculateInterest(deposits)).toBe('16.5000');
});

test('an answer that leaves things empty is counted as nothing', () => {
  expect(Utils.calculateInterest(null, null)).toBe('0.0000');
  expect(Utils.calculateTotalInterest(null, '1.5', null)).toBe('1.5000 USD');
  expect(Utils.getMatchedLoanCollateral(null)).toBe(0);
  expect(Utils.calculateRate('6.5', null)).toBe('6.5% ');
  expect(Utils.calculateCollateralBalance({ BrenmoorBalance: 5, SmallInterestAmount: null })).toBe(0.00000005);
});

test('rates and terms', () => {
  expect(Utils.calculateRate(6, '2.0')).toBe('8% (6% + 2% bonus) ');
  expect(Utils.calculateRate('6.50')).toBe('6.5% ');
  // A month counts as 30 days, so half of one is 15.
  expect([3, 0.5, 'x'].map((months) => Utils.calculateTerm(months))).toEqual(['90 days', '15 days', '-- days']);
  expect(Utils.convertRemainingTerm(5, 12)).toBe('5M\n12D');
  expect(Utils.convertRemainingTermDetail(2, 1)).toBe('2 months 1 day');
  expect(Utils.convertRemainingTermDetail(1, 0)).toBe('1 month ');
});

// A part runs on only if the matched amount is above zero and below the whole, and only under the
// cancelled status, which is 7 for loans.
test('a cancelled order of which a part runs on', () => {
  expect(Utils.isPartiallyCancelled('1000', '400', 'cancelled')).toBe('partially_cancelled');
  expect(Utils.isPartiallyCancelled('1000', '1000', 'cancelled')).toBeUndefined();
  expect(Utils.isPartiallyCancelled('1000', '400', 'matched')).toBeUndefined();
  expect(Utils.isPartiallyCancelledLoan(1000, 400, 7)).toBe('partiallyCancelled');
  expect(Utils.isPartiallyCancelledLoan(1000, 0, 7)).toBeUndefined();
});

// The first loan still holds 5, so its two hundreds are ignored; the second holds nothing and
// counts 20 + 3.
test('the collateral of a loan counts what was sold or returned only where nothing is held', () => {
  const loans = [
    { Collateral: 5, LiquidateCollateral: 100, ReturnCollateral: 100 },
    { Collateral: 0, LiquidateCollateral: 20, ReturnCollateral: 3 },
  ];
  expect(Utils.getMatchedLoanCollateral(loans)).toBe(28);
});

test('spans by the calendar', () => {
  // The time names no zone and is therefore local, as spans are counted from the device's own
  // midnight. From 31 January, 59 days reach 31 March, two full months; 430 days pass the leap day
  // of 2028 and end on 5 April.
  jest.useFakeTimers({ now: new Date('2027-01-31T12:00:00') });
  const spans = [0, 1, 59, 365, 430].map((days) => [
    Utils.convertDayToMonths(days),
    Utils.convertDayToMonthsCompacts(days),
  ]);
  jest.useRealTimers();
  expect(spans).toEqual([
    ['', ''],
    ['1 day', '1D'],
    ['2 months ', '2M\n'],
    ['1 year ', '1Y\n'],
    ['1 year 2 months 5 days', '1Y\n2M\n5D'],
  ]);
});

test('what an order and a customer have left', () => {
  const over = [{ status: 'closed' }, { status: 'voided' }];
  const orders = [
    { id: 1, status: 'matched', matched_term_deposits: over },
    { id: 2, status: 'matched', matched_term_deposits: [...over, { status: 'matched' }] },
    { id: 3, status: 'cancelled' },
    { id: 4, status: 'matching' },
  ];
  // Order 1 is over in both parts, and order 3 has no parts, which counts as over too. Order 2
  // stays for its one running part, order 4 for its status.
  expect(Utils.getAllDone(orders).map(({ id }) => id)).toEqual([2, 4]);
  // The credit is in cents and the limit in dollars, so 123,456 takes away 1234.56.
  expect(Utils.getInstantAmount({ InstantCredit: 123_456 }, { USER_MAX_INSTANT_CREDIT: '' })).toBe(3765.44);
  const rates = [
    [undefined, 7],
    [6, 7],
    [6, undefined],
  ].map(([min, max]) => Utils.getInterestRate(min, max));
  expect(rates).toEqual(['Up 7%', '6% - 7%', 'From  6%']);
});
