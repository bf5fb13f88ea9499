/*
 * Checks the arithmetic of wealth.ts at one fixed moment: single deposits, the counted balance and
 * its parts, and the total in cents. One test runs the backend's own interest payment against the
 * figure the card would show, so the two formulas can't drift apart unnoticed.
 */
import { BigNumber } from 'bignumber.js';
import { interestRate, payInterest } from '../../../../backend/areas/history';
import { startBackend } from '../../../../backend/server';
import type { RunningDeposit } from '../../../api';
import {
  balanceAt,
  calculateMatchedBalance,
  calculateTotalBalance,
  inCents,
  isReadable,
  partsOfBalance,
  totalOf,
  type Wealth,
  wealthOf,
} from './wealth';

const now = Date.parse('2027-06-30T00:00:00Z');
/** A tenth of a year of 360 days ago. */
const then = '2027-05-25T00:00:00';
/**
 * Without a due date no seconds are counted, so as it stands it is worth 1000.10 + 5 = 1005.10.
 * The rate is in percent a year.
 */
const deposit: RunningDeposit = { amount: '1000.10', extra_interest_amount: '5', rate: 10, created_at: then };

// Each case changes some fields of the deposit. The first runs 36 of 360 days: 1000.10 × 10 % ×
// 0.1 = 10.001 of interest. The second stops after 18 days, at 5.0005. The times without a zone
// must be read as UTC for these to come out.
test.each<[string, Partial<RunningDeposit>, string]>([
  ['runs', { due_date: '2027-12-01T00:00:00' }, '1015.10100'],
  ['was due half way', { due_date: '2027-06-12T00:00:00Z' }, '1010.10050'],
  ['was a gift: its interest stays', { trial: true, due_date: '2027-12-01T00:00:00' }, '5.00000'],
  ['begins, as a slow clock sees it, in two seconds', { created_at: '2027-06-30T00:00:02Z' }, '1005.10000'],
  ['has no times', { created_at: undefined, due_date: undefined }, '1005.10000'],
  ['has no amount', { amount: null, due_date: '2027-12-01' }, '5.00000'],
])('a deposit that %s (%j) is worth %s', (_what, is, worth) => {
  expect(calculateMatchedBalance({ ...deposit, ...is }, now).toFixed(5)).toBe(worth);
});

test('what ran to its end has earned all of its interest', () => {
  // A month at 12 %.
  const month = { amount: 1000, rate: 12, created_at: '2027-05-31T00:00:00Z', due_date: '2027-06-30T00:00:00Z' };
  // Thirty of 360 days at 12 % are 1 % of 1000.
  expect(calculateMatchedBalance(month, now).toFixed()).toBe('1010');
});

/**
 * Balances are in cents, but SmallInterestAmount is in dollars: this is 1000.0099 dollars, with 50
 * advanced and 123.45 held.
 */
const record = {
  BrenmoorBalance: 100_000,
  SmallInterestAmount: 0.0099,
  InstantCredit: 5000,
  InstantCreditInterest: 0,
  TrialBalance: 0,
  BrenmoorBalanceHolding: 12_345,
  CurrentInterestRate: 36,
  // One day ago: a thousandth of the balance.
  LastInterestTime: '2027-06-29T00:00:00',
};

// In the first case 1050.0099 grows by a little more than a thousandth, as interest compounds
// within the day. In the last, only the gift's 10 dollars grow, by 0.010005, though the 50
// advanced are counted too.
test.each([
  ['all earns interest', true, record, 1051.060435],
  ['nothing does: what was advanced is left out', false, record, 1000.0099],
  ['only a gift does', false, { ...record, TrialBalance: 1000 }, 1060.019905],
])('%s', (_what, isFlexible, balance, dollars) => {
  expect(balanceAt(balance, isFlexible, now)).toBeCloseTo(dollars, 5);
});

// The gift makes the balance grow in both cases, so the 50 advanced are taken out of `available`
// each time. The parts are exact decimals, which allows `toBe`.
test.each([true, false])('its parts make up the counted balance (all earns interest: %s)', (isFlexible) => {
  const balance = { ...record, TrialBalance: 1000 };
  const { available, instantCredit, trial } = partsOfBalance(balance, isFlexible, now);
  expect(available.plus(instantCredit).plus(trial).toNumber()).toBe(balanceAt(balance, isFlexible, now));
});

test.each([
  ['a balance', true, 0],
  ['a balance with a bonus', true, 5000],
  ['a bonus outside of the flexible programme', false, 5000],
])('at midnight %s is paid what it has been shown, and doesn’t fall', async (_what, isFlexible, bonus) => {
  const { world, close } = await startBackend();
  const customer = world.customerByEmail('new@example.com')!;
  world.clock.stop(Date.parse('2027-03-01T00:00:00Z'));
  customer.profile.FlexOrPrimetrust = isFlexible;
  const entry = { customerID: customer.ID, asset: 'USD', kind: 'deposit' };
  world.ledger.post({ ...entry, account: 'available', amount: 1_000_000 });
  if (bonus) world.ledger.post({ ...entry, account: 'trial', amount: bonus });
  payInterest(world, customer);
  const known = { BrenmoorBalance: 100_000_000, SmallInterestAmount: 0, InstantCredit: 0, TrialBalance: bonus * 100 };
  const shown = { ...record, ...known };
  // Must be built before the clock moves: its time is the start of the day that is then counted.
  const all = { ...shown, CurrentInterestRate: interestRate, LastInterestTime: world.clock.iso() };
  world.clock.move(86_400_000);
  payInterest(world, customer);
  // Closed before the expectations, so that a failing one doesn't leave the backend running.
  await close();
  // The ledger's balance comes without the bonus, which is added in dollars.
  const paid = world.ledger.balance(customer.ID).plus(bonus).toNumber();
  expect(balanceAt(all, isFlexible, world.clock.now())).toBeCloseTo(paid, 5);
  // Makes sure that interest was paid at all.
  expect(paid).toBeGreaterThan(1_000_000 + bonus);
});

test('the total is everything, cut to cents; what is not known is left out', () => {
  const invested = {
    matchedTermDeposits: [deposit, deposit],
    loSummary: { invest_amount: 0.1 },
    totalLotteryInvest: 0.2,
  };
  // The first sum is 1050.0099 + 123.45 = 1173.4599: rounding would tell a cent too much. The
  // deposits add 1005.10 each.
  const total = (some: object) => calculateTotalBalance(wealthOf(record, false, some, now));
  expect(total({})).toBe('1,173.45');
  expect(total(invested)).toBe('3,183.95');
});

// The sum 18.023 is cut to 18.02, but the cut parts make 18.00. The two missing cents go to the
// largest remainders, 0.009 and 0.008; 0.006 gets none.
test('the parts that are told add up to the total that is told', () => {
  const [available, holding, matched, lottery] = [10.009, 0.006, 5.008, 3].map((dollars) => new BigNumber(dollars));
  const told = inCents({ available, holding, matched, originators: undefined, lottery } as Wealth);
  expect(Object.values(told).map((part) => part?.toFixed())).toEqual(['10.01', '0', '5.01', undefined, '3']);
  expect(totalOf(told).toFixed()).toBe('18.02');
});

// CardMember shows its retry state for such answers.
test.each([[undefined], [{}], [{ BrenmoorBalance: 'much' }]])('%j is no balance', (answer) => {
  expect(isReadable(answer as typeof record)).toBe(false);
});
