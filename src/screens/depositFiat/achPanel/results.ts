import BigNumber from 'bignumber.js';
import type { AchOrderResult, BuyOrder } from '../../../api';
import { type TextKey, t } from '../../../i18n';
import type { ProfileInterest, SystemConfig } from '../../../store';
import { Utils } from '../../../utils';

type Dollars = number | string;

/** What was to be paid: `term` 0 is a deposit, anything above an investment of so many months. */
export interface PaidOrder {
  amount?: Dollars;
  term?: number;
  term_rate?: Dollars;
}

/** What the customer has already been advanced, and what they may be. */
export interface CreditFacts {
  profileInterest?: ProfileInterest;
  systemConfig?: SystemConfig;
}

export const isSuccess = ({ status }: AchOrderResult) => status === 'success';
export const sumOf = (results: AchOrderResult[]) => BigNumber.sum(0, ...results.map(({ amount }) => amount ?? 0));

/** An order of one transfer, with what became of it. */
export type AchOrder = BuyOrder & { plaid_detail: AchOrderResult };

/** One order for each transfer; nothing when the answer doesn't tell of all what became of them. */
export function readOrders(answer: unknown): AchOrder[] | undefined {
  const orders = Array.isArray(answer) ? answer : [answer];
  const isTold = orders.every((order) => typeof order?.plaid_detail === 'object' && order.plaid_detail !== null);
  return isTold && orders.length > 0 ? orders : undefined;
}

/** The first one that waits for a bank statement, if one does. */
export const riskyOf = (orders: AchOrder[]) =>
  orders.find(({ plaid_detail: { code, detail } }) => code === 'plaid_high_risk' && detail?.LogID !== undefined);

/** The part of a sum that is advanced. */
export const advanceOn = (sum: BigNumber.Value, { profileInterest, systemConfig }: CreditFacts): BigNumber =>
  BigNumber.max(BigNumber.min(sum, Utils.getInstantAmount(profileInterest, systemConfig)), 0);

/** What was advanced on these transfers: the server's word where it gives it. */
export function creditOf(results: AchOrderResult[], facts: CreditFacts): BigNumber {
  const good = results.filter(isSuccess);
  const told = good.map(({ instant_credit }) => new BigNumber(instant_credit ?? Number.NaN));
  return told.length > 0 && told.every((credit) => credit.isFinite())
    ? BigNumber.sum(0, ...told)
    : advanceOn(sumOf(good), facts);
}

const reasons: Partial<Record<string, TextKey>> = {
  unexpected_error: 'invest.linked_bank.error_code.unexpected_error',
  insufficient_bank_account: 'invest.linked_bank.error_code.insufficient_bank_account',
  plaid_reach_limit: 'invest.linked_bank.error_code.reach_limit',
  plaid_rule_not_found: 'invest.linked_bank.error_code.plaid_rule_not_found',
  plaid_bank_black_list: 'invest.linked_bank.error_code.plaid_bank_black_list',
  plaid_high_risk: 'deposit_fiat.needs_statement',
  plaid_unable_to_access_linked_bank: 'invest.linked_bank.error_code.plaid_unable_to_access_linked_bank',
};

function outcomeOf(result: AchOrderResult, at: number, results: AchOrderResult[]): string {
  const { code = '', detail } = result;
  const reason = Object.hasOwn(reasons, code) ? reasons[code] : undefined;
  if (!reason) return isSuccess(result) ? t('common.message.success') : '';
  const text = t(reason, {
    available_balance: Utils.formatMoneyByLocale(detail?.AvailableBalance),
    limit_balance: Utils.formatMoneyByLocale(detail?.LimitBalance),
    limit_balance_per: Utils.formatMoneyByLocale(detail?.LimitBalancePer),
    account_mark: detail?.AccountMask,
    bank_name: detail?.InstitutionName,
  });
  // The limit is explained once.
  if (code !== 'plaid_reach_limit' || results.findIndex((one) => one.code === code) !== at) return text;
  const remaining = Number(detail?.RemainTx) || 0;
  const max_tx = Number(detail?.MaxPendingTx) || 0;
  const values = { max_tx, number_of_tx: results.length, already_tx: max_tx - remaining };
  return `${text} - ${t(remaining === 0 ? 'deposit_fiat.max_txn' : 'deposit_fiat.excess_txn', values)}`;
}

function lineOf(amount: Dollars | undefined, at: number, { term, term_rate }: PaidOrder): string {
  const money = Utils.formatDollars(amount);
  if (!term) return t('deposit_fiat.transfer_line', { number: at + 1, amount: money });
  const values = { number: at + 1, amount: money, rate: Number(term_rate) || 0, days: term * 30 };
  return t('deposit_fiat.investment_line', values);
}

/** A line for each transfer, with what became of it. */
export const getContentError = (results: AchOrderResult[], order: PaidOrder): string[] =>
  results.map((result, at) => `${lineOf(result.amount, at, order)} (${outcomeOf(result, at, results)})`);

/** A line for each amount. */
export const getSplitAmountStr = (amounts: (Dollars | undefined)[], order: PaidOrder): string[] =>
  amounts.map((amount, at) => lineOf(amount, at, order));
