import type BigNumber from 'bignumber.js';
import dayjs from 'dayjs';
import { CRYPTO_CURRENCY, CRYPTO_LOAN_STATUS, INST_DEP_LIMIT, INVEST_STATUS, ONE_YEAR_SECONDS } from '../tables';
import { timeOf } from './dates';
import { type Amount, COIN, DOWN, decimal, decimalOrZero, sum, sumOrZero, UNKNOWN } from './decimal';
import { formatCoins } from './money';

interface InterestBearing {
  /** Percent a year. */
  CurrentInterestRate?: Amount;
  /** Since when interest is not yet credited. */
  LastInterestTime?: string | null;
}

/** A dollar balance: whole cents, but for the interest below one cent, which is in dollars. */
export interface DollarBalance extends InterestBearing {
  BrenmoorBalance?: Amount;
  SmallInterestAmount?: Amount;
  TrialBalance?: Amount;
  InstantCredit?: Amount;
  InstantCreditInterest?: Amount;
}

/** A coin balance under the names of the dollar balance: units of 10^-8 coin, the interest remainder of 10^-16. */
export interface CoinBalance extends InterestBearing {
  BrenmoorBalance?: Amount;
  SmallInterestAmount?: Amount;
}

/** By how much a balance has grown since its last interest: it compounds every second. */
function growth({ CurrentInterestRate, LastInterestTime }: InterestBearing, now = Date.now()): number {
  // A phone's clock can be behind: no balance shrinks by that.
  const seconds = Math.max(Math.trunc((now - timeOf(LastInterestTime)) / 1000) || 0, 0);
  const perSecond = decimal(CurrentInterestRate).div(100).div(ONE_YEAR_SECONDS);
  return perSecond.plus(1).toNumber() ** seconds;
}

/** The dollars that can be spent now. */
export function calculateAvailableBalance(balance: DollarBalance): number {
  const { BrenmoorBalance, TrialBalance, SmallInterestAmount } = balance;
  return sum(BrenmoorBalance, TrialBalance).div(100).plus(decimal(SmallInterestAmount)).dp(6, DOWN).toNumber();
}

/**
 * The dollar balance at a moment. Outside the flexible programme it lies with the custodian, and only the trial
 * balance earns interest.
 */
export function calculateBalanceInterest(balance: DollarBalance = {}, flexible?: boolean, now?: number): number {
  const { BrenmoorBalance, InstantCredit, InstantCreditInterest, SmallInterestAmount, TrialBalance } = balance;
  const own = sum(BrenmoorBalance, InstantCredit, InstantCreditInterest).div(100).plus(decimal(SmallInterestAmount));
  const trial = decimal(TrialBalance).div(100);
  const factor = growth(balance, now);
  return (flexible ? own.plus(trial).times(factor) : own.plus(trial.times(factor))).toNumber();
}

const coins = ({ BrenmoorBalance, SmallInterestAmount }: CoinBalance) =>
  decimal(BrenmoorBalance)
    .div(COIN)
    .plus(decimalOrZero(SmallInterestAmount).div(COIN * COIN));

export const calculateCollateralBalance = (balance: CoinBalance = {}): number => coins(balance).dp(8, DOWN).toNumber();

/** The coin balance at this moment. */
export const calculateCollateralInterest = (balance: CoinBalance = {}): BigNumber =>
  coins(balance).times(growth(balance));

/** The principal of a term deposit, with how much of it has found a borrower. */
export function calculateAmount(amount: Amount, matched: Amount = 0, status?: string): string {
  const money = (dollars: Amount) => formatCoins(dollars, CRYPTO_CURRENCY.DRELT);
  const part = ['matching', 'matched', 'cancelled'].includes(status ?? '') && Number(matched) > 0;
  const shown = status === 'created' ? amount : part && matched;
  return `${money(amount)} ${shown === false ? '' : `(${money(shown)} matched)`}`;
}

/** A lender's part in a term deposit: dollars as decimal texts. */
export interface MatchedDeposit {
  interest_amount?: Amount;
  interest_amount_today?: Amount;
  extra_interest_amount?: Amount;
  paid_interest_amount?: Amount;
}

function interestOf(deposit: MatchedDeposit): BigNumber {
  const interest = decimalOrZero(deposit.interest_amount);
  const today = decimalOrZero(deposit.interest_amount_today);
  const extra = decimalOrZero(deposit.extra_interest_amount);
  const paid = decimalOrZero(deposit.paid_interest_amount);
  if (today.gt(interest)) return today;
  if (extra.gt(0)) return paid.gt(0) ? paid : interest.plus(extra);
  return interest;
}

/** A server's empty list can be null. */
type List<Item> = Item[] | null;

export const calculateTotalMatchedTermDeposit = (deposits?: List<MatchedDeposit>): number =>
  sum(0, ...(deposits ?? []).map(interestOf)).toNumber();

/** The interest of a whole term deposit. Before it is matched, its own two figures count. */
export function calculateTotalInterest(deposits?: List<MatchedDeposit>, interest: Amount = 0, extra: Amount = 0) {
  const total = deposits?.length ? decimal(calculateTotalMatchedTermDeposit(deposits)) : sumOrZero(interest, extra);
  return `${total.toFixed(4)} USD`;
}

/** The interest earned until today. */
export function calculateInterest(deposits?: List<MatchedDeposit>, today: Amount = 0): string {
  return sumOrZero(...(deposits?.length ? deposits.map((deposit) => deposit.interest_amount_today) : [today])).toFixed(
    4,
  );
}

/** "8% (6% + 2% bonus) " */
export function calculateRate(rate: Amount, bonus: Amount = 0): string {
  if (decimal(rate).isNaN()) return UNKNOWN;
  const split = decimal(bonus).gt(0) ? `(${decimalOrZero(rate).toFixed()}% + ${decimal(bonus).toFixed()}% bonus) ` : '';
  return `${sumOrZero(rate, bonus).toFixed()}% ${split}`;
}

/** A month of a term has 30 days. */
export function calculateTerm(months: Amount, unit = 'days'): string {
  const days = decimal(months).times(30);
  return `${days.isNaN() ? UNKNOWN : days.toFixed(0)} ${unit}`;
}

/** "Up 7%", "6% - 7%", "From  6%" */
export function getInterestRate(min?: Amount, max?: Amount): string {
  if (!min) return `Up ${max}%`;
  return max ? `${min}% - ${max}%` : `From  ${min}%`;
}

interface MatchedOrder {
  status?: string;
  matched_term_deposits?: List<{ status?: string }>;
}

/** The orders that still mean something: without those that are over in all their parts. */
export const getAllDone = <Order extends MatchedOrder>(orders: Order[]): Order[] =>
  orders.filter(({ status = '', matched_term_deposits: parts }) => {
    const isOver = (parts ?? []).every((part) => ['closed', 'voided'].includes(part.status ?? ''));
    return !(['matched', 'cancelled'].includes(status) && isOver);
  });

/** The dollars that can still be advanced to a customer. */
export const getInstantAmount = (
  { InstantCredit = 0 }: { InstantCredit?: Amount } = {},
  { USER_MAX_INSTANT_CREDIT: most }: { USER_MAX_INSTANT_CREDIT?: Amount } = {},
): number =>
  decimal(most || INST_DEP_LIMIT)
    .minus(decimalOrZero(InstantCredit).div(100))
    .toNumber();

/** What is left of a loan, for a narrow column: months over days. */
export const convertRemainingTerm = (months: number, days: number): string =>
  `${months > 0 ? `${months}M\n` : ''}${days > 0 ? `${days}D` : ''}`;

/** "2 months 1 day" */
export const convertRemainingTermDetail = (months: number, days: number): string =>
  (months > 0 ? `${months} ${months > 1 ? 'months' : 'month'} ` : '') +
  (days > 0 ? `${days} ${days > 1 ? 'days' : 'day'}` : '');

/** So many days from today by the calendar. */
function spanOf(days: number) {
  const today = dayjs().startOf('day');
  const end = today.add(days, 'day');
  const years = end.diff(today, 'year');
  const months = end.diff(today.add(years, 'year'), 'month');
  return { years, months, days: end.diff(today.add(years, 'year').add(months, 'month'), 'day') };
}

/** "1 year 2 months 1 day" */
export function convertDayToMonths(count: number): string {
  const { years, months, days } = spanOf(count);
  return (years > 0 ? `${years} ${years > 1 ? 'years' : 'year'} ` : '') + convertRemainingTermDetail(months, days);
}

/** The same for a narrow column: years over months over days. */
export function convertDayToMonthsCompacts(count: number): string {
  const { years, months, days } = spanOf(count);
  return (years > 0 ? `${years}Y\n` : '') + convertRemainingTerm(months, days);
}

const isPart = (matched: Amount, amount: Amount) => Number(matched) > 0 && Number(amount) > Number(matched);

/** The status of a cancelled term deposit of which a part runs on. */
export const isPartiallyCancelled = (amount: Amount = 0, matched: Amount = 0, status?: string) =>
  status === INVEST_STATUS.CANCELLED && isPart(matched, amount) ? 'partially_cancelled' : undefined;

/** The same for a loan, as the name of its status. */
export const isPartiallyCancelledLoan = (Amount: Amount = 0, MatchedAmount: Amount = 0, Status?: number) =>
  Status === CRYPTO_LOAN_STATUS.cancelled && isPart(MatchedAmount, Amount) ? 'partiallyCancelled' : undefined;

interface MatchedLoan {
  Collateral?: Amount;
  LiquidateCollateral?: Amount;
  ReturnCollateral?: Amount;
}

/** All collateral of a loan, in units of 10^-8 coin; what was sold or returned counts where nothing is held any more. */
export function getMatchedLoanCollateral(loans?: List<MatchedLoan>): number {
  const collateralOf = ({ Collateral, LiquidateCollateral, ReturnCollateral }: MatchedLoan) =>
    decimal(Collateral).gt(0) ? decimal(Collateral) : sum(LiquidateCollateral, ReturnCollateral);
  return sum(0, ...(loans ?? []).map(collateralOf)).toNumber();
}
