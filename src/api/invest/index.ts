import { type ErrorRecord, Utils } from '../../utils';
import { sum, UNKNOWN } from '../../utils/decimal';
import { isRecord, knownRecords, recordsOf, withAmounts } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { MatchedTermDeposit, RewardUser, TermDeposit, TermSetting } from './types';

export type * from './types';

const amounts = ['amount', 'rate', 'term'];
/** Nothing is told of these while there is none. */
const earned = [
  'extra_rate',
  'interest_amount',
  'interest_amount_today',
  'paid_interest_amount',
  'extra_interest_amount',
];
const ownParts = ['matched_amount', 'hold_amount', 'fiat_amount', 'received_amount'];

/** A deposit as the server sent it, made safe to compute with. */
export function readTermDeposit(answer: unknown): TermDeposit {
  if (!isRecord(answer) || !answer.id) throw { url: termDepositUrl('') } satisfies ErrorRecord;
  return {
    ...withAmounts(answer, amounts, [...earned, ...ownParts]),
    matched_term_deposits: recordsOf(answer.matched_term_deposits).map((part) => withAmounts(part, amounts, earned)),
  } as unknown as TermDeposit;
}

const group = 'saving-api/saving';
/** Where one deposit, or one part of it, is asked for and changed. */
const termDepositUrl = (id: number | string) => `${group}/term-deposits/${id}/`;

export const getTermDeposit = async (id: number | string) => readTermDeposit(await fetchTool.get(termDepositUrl(id)));

/** One deposit: whoever changes it is shown what became of it. */
export const useTermDeposit = (id: number | string) => useShared(termDepositUrl(id), () => getTermDeposit(id));

const change = (id: number | string, action: string, data?: object): Order => ({
  url: `${termDepositUrl(id)}${action}/`,
  data,
});
/** What makes a deposit, and what is done to it, or to one part of it. */
export const TermDepositOrders = {
  create: (data: object): Order => ({ url: `${group}/app-term-deposits/`, data }),
  /** Takes back what isn't matched yet, or a sale. */
  cancel: (id: number | string) => change(id, 'cancel'),
  /** Offers so many dollars of it to other investors. */
  sell: (id: number | string, amount: string) => change(id, 'cancel', { amount }),
  remove: (id: number | string): Order => ({ url: termDepositUrl(id), method: 'DELETE' }),
  /** What is lent again when it ends; null for nothing. */
  reinvest: (id: number | string, auto_renew_option: string | null) =>
    change(id, 'toggle-auto-renew', { auto_renew_option }),
  /** STAR raises the rate. */
  redeem: (id: number | string, amount: number) => change(id, 'apply-referral', { amount }),
};

export const termSettingsUrl = `${group}/term-deposit-settings/`;
export async function getTermSettings(): Promise<TermSetting[]> {
  const terms = knownRecords<TermSetting>(await fetchTool.get(termSettingsUrl), termSettingsUrl);
  return terms.filter((term) => Number(term.terms) > 0 && term.rate !== null);
}

/** The terms that dollars can be lent for. */
export const useTermSettings = () => useShared(termSettingsUrl, getTermSettings);

const rewardUrl = 'saving-api/reward/reward-user/';
/** The customer's STAR, and what it can be used for. */
export const getRewardUser = () => fetchTool.get<RewardUser>(rewardUrl);
export const useRewardUser = () => useShared(rewardUrl, getRewardUser);

/** The status that is shown: a cancelled deposit of which a part was lent says so. */
export const shownStatus = ({ amount, matched_amount, status }: TermDeposit): string =>
  Utils.isPartiallyCancelled(amount, matched_amount, status) ?? status;

const promotedRates = [18, 10];

/** The part that earns the rate of a promotion, where another part earns the usual one. */
export function findPromotionMatch(deposit: Partial<TermDeposit>): MatchedTermDeposit | undefined {
  const parts = deposit.matched_term_deposits ?? [];
  if (!deposit.promotion_type || parts.length < 2) return undefined;
  return parts.find(({ rate }) => promotedRates.includes(Math.trunc(Number(rate))));
}

/** "6.50" is written 6.5. */
export function plainRate(...rates: (number | string | null | undefined)[]): string {
  const rate = sum(...rates);
  return rate.isNaN() ? UNKNOWN : rate.toFixed();
}
