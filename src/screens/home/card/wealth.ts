import { BigNumber } from 'bignumber.js';
import type { RunningDeposit } from '../../../api';
import type { ProfileInterest } from '../../../store';
import { ONE_YEAR_SECONDS } from '../../../tables';
import { type Amount, Utils } from '../../../utils';

export interface LoOverview {
  /** Dollars. */
  invest_amount?: number;
}

/** What lies beside the dollar balance; absent while it isn't known. */
export interface Invested {
  matchedTermDeposits?: RunningDeposit[];
  loSummary?: LoOverview;
  totalLotteryInvest?: number;
  /** Some of it is on its way: without that there is no total yet. */
  isComing?: boolean;
}

const number = (value: Amount) => {
  const found = new BigNumber(value ?? 0);
  return found.isFinite() ? found : new BigNumber(0);
};

/** What a deposit is worth at a moment. It earns simple interest, by the second, until it is due. */
export function calculateMatchedBalance(deposit: RunningDeposit, now: number): BigNumber {
  const principal = deposit.trial ? new BigNumber(0) : number(deposit.amount);
  const end = Math.min(now, Utils.timeOf(deposit.due_date ?? ''));
  // Where the phone's clock is behind, a deposit that has just begun is worth what was paid in.
  const seconds = Math.max(Math.trunc((end - Utils.timeOf(deposit.created_at ?? '')) / 1000) || 0, 0);
  const interest = principal
    .times(number(deposit.rate))
    .times(seconds)
    .div(100 * ONE_YEAR_SECONDS);
  return principal.plus(number(deposit.extra_interest_amount)).plus(interest);
}

/** Everything that the customer has, in dollars; a part that isn't known is absent. */
export function wealthOf(record: ProfileInterest, isFlexible: boolean, invested: Invested, now: number) {
  const { matchedTermDeposits: deposits, loSummary, totalLotteryInvest } = invested;
  return {
    available: new BigNumber(Utils.calculateBalanceInterest(record, isFlexible, now)),
    holding: number(record.BrenmoorBalanceHolding).div(100),
    matched: deposits && BigNumber.sum(0, ...deposits.map((deposit) => calculateMatchedBalance(deposit, now))),
    originators: loSummary && number(loSummary.invest_amount),
    lottery: totalLotteryInvest === undefined ? undefined : number(totalLotteryInvest),
  };
}
export type Wealth = ReturnType<typeof wealthOf>;

export const totalOf = (wealth: Wealth): BigNumber => BigNumber.sum(...Object.values(wealth).map((part) => part ?? 0));

const cut = (dollars: BigNumber) => dollars.dp(2, BigNumber.ROUND_DOWN);

/** The parts in whole cents, which add up to the total in whole cents: those that were cut most get what is missing. */
export function inCents(wealth: Wealth): Wealth {
  const parts = Object.entries(wealth).flatMap(([name, part]) => (part ? { name, part, cents: cut(part) } : []));
  const missing = cut(totalOf(wealth)).minus(BigNumber.sum(0, ...parts.map(({ cents }) => cents)));
  const cutMost = [...parts].sort(
    (one, other) => other.part.minus(other.cents).comparedTo(one.part.minus(one.cents)) ?? 0,
  );
  for (const one of cutMost.slice(0, missing.times(100).toNumber())) one.cents = one.cents.plus(0.01);
  return { ...wealth, ...Object.fromEntries(parts.map(({ name, cents }) => [name, cents])) };
}

/** Always with cents, and never more than there is. */
export const calculateTotalBalance = (wealth: Wealth): string => totalOf(wealth).toFormat(2, BigNumber.ROUND_DOWN);

/** The balance that is counted up. Where nothing earns interest by the second, what was advanced is no part of it. */
export function balanceAt(record: ProfileInterest, isFlexible: boolean, now: number): number {
  const dollars = grows(record, isFlexible)
    ? Utils.calculateBalanceInterest(record, isFlexible, now)
    : Utils.calculateAvailableBalance(record);
  return new BigNumber(dollars).dp(6, BigNumber.ROUND_DOWN).toNumber();
}

const grows = ({ TrialBalance }: ProfileInterest, isFlexible: boolean) => isFlexible || Number(TrialBalance) > 0;

/** What the counted balance is made of. */
export function partsOfBalance(record: ProfileInterest, isFlexible: boolean, now: number) {
  const { TrialBalance, InstantCredit, InstantCreditInterest, Debt } = record;
  const trial = number(TrialBalance).div(100);
  const advanced = number(InstantCredit).plus(number(InstantCreditInterest)).div(100);
  const rest = new BigNumber(balanceAt(record, isFlexible, now)).minus(trial);
  return {
    available: grows(record, isFlexible) ? rest.minus(advanced) : rest,
    instantCredit: advanced.plus(number(Debt).div(100)),
    trial,
  };
}

/** Whether an answer of the platform is a balance that can be shown. */
export const isReadable = (record: ProfileInterest | undefined): record is ProfileInterest =>
  record !== undefined && Number.isFinite(Utils.calculateBalanceInterest(record));

export const isComplete = (wealth: Wealth): boolean => Object.values(wealth).every((part) => part !== undefined);
