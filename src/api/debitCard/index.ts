import type { ErrorRecord } from '../../utils';
import { isRecord, knownAmount, recordsOf } from '../answers';
import { AuthServices, ownUrls } from '../auth';
import { own, withoutNulls } from '../auth/session';
import { fetchTool } from '../fetchTool';
import type { Order, OtpHeaders } from '../sendOrder';
import { askShared, useShared } from '../useShared';
import { cards } from './papers';
import { type CardRecordName, type CardRecords, keepCardRecord } from './records';
import { getRewards } from './rewards';
import type { CardCreditPaymentItem, CardCreditSummary, DebitCard } from './types';

export { type Applicant, CardApplicationServices } from './application';
export {
  CardPaperServices,
  type CardStatement,
  cardTransactionsUrl,
  fundRequestsUrl,
  type StatementPeriod,
  useStatementPeriod,
} from './papers';
export {
  type CardRecordName,
  type CardRecords,
  forgetCardRecords,
  keepCardRecord,
  readCardRecord,
  useCardRecord,
} from './records';
export { useCardRewards } from './rewards';
export type * from './types';

type ID = number | string;

const credits = 'spending-api/credit/credits/';

/** Rejects when it fails, and when the answer is not understood. */
async function ask<Answer>(url: string, isAnswer: (answer: unknown) => boolean): Promise<Answer> {
  const answer = await own(url, () => fetchTool.get(url));
  if (!isAnswer(answer)) throw { url, data: answer } satisfies ErrorRecord;
  return withoutNulls(answer) as Answer;
}
const askRecord = <Answer>(url: string) => ask<Answer>(url, isRecord);
const askList = async <Item>(url: string) => recordsOf(await ask(url, Array.isArray)) as Item[];

/** The answer is kept for all the card's screens, too. */
async function askAndKeep<Name extends CardRecordName>(name: Name, url: string): Promise<CardRecords[Name]> {
  const record = await askRecord<CardRecords[Name]>(url);
  keepCardRecord(name, record);
  return record;
}

/** The cards that were issued to the customer. */
const getCards = () => askList<DebitCard>(cards);
const getCardInfo = (id: ID) => askAndKeep('card_products', `${cards}${id}/info/`);
const getCardBalance = (id: ID) => askAndKeep('balance', `${cards}${id}/balance/`);
const availableBalanceUrl = 'spending-api/debit/available-balance/';
const getAvailableBalance = () => askAndKeep('available_balance', availableBalanceUrl);

/** Proves a phone again, once the card programme has asked for it. */
const verifyPhone = (id: ID, secret: string): Order => ({
  url: `${cards}${id}/verify-phone/`,
  data: { secret },
  changes: [],
});

interface Codes {
  otpHeaders: OtpHeaders;
  captcha: string;
}
/** As one attempt: another captcha token would need another code. */
const protectedBy = ({ otpHeaders, captcha }: Codes) => ({ headers: { 'x-recaptcha': captcha }, otpHeaders });

const addFund = (id: ID, data: { amount: string; use_credit: boolean }, codes: Codes): Order => ({
  url: `${cards}${id}/add-fund/`,
  data,
  ...protectedBy(codes),
});

/** Pays one credit back, or without an `id` all of them. */
const payCredit = (id: ID | undefined, amount: string, codes: Codes): Order => ({
  url: id === undefined ? `${credits}pay/` : `${credits}${id}/pay-item/`,
  data: { amount },
  ...protectedBy(codes),
});

const creditSummaryUrl = `${credits}summary/`;
const getCreditSummary = () => askRecord<CardCreditSummary>(creditSummaryUrl);

export const unpaidCreditsUrl = `${credits}?source=debit_fund&pay_status=unpaid`;
export const paidCreditsUrl = `${credits}?source=debit_fund&pay_status=paid`;
/** All that tells what is owed, and what can be paid back today. */
const creditSubject = [
  creditSummaryUrl,
  unpaidCreditsUrl,
  availableBalanceUrl,
  ownUrls.availableCredit,
  ownUrls.profileInterest,
].join(' ');
export const creditPaymentsUrl = 'spending-api/credit/payments/';

/** How many credits are still to be paid back. */
async function countUnpaidCredits(): Promise<number> {
  return knownAmount((await askRecord<{ count?: number }>(unpaidCreditsUrl)).count, unpaidCreditsUrl);
}

async function getCredit() {
  const [summary, unpaid] = await Promise.all([
    getCreditSummary(),
    countUnpaidCredits(),
    AuthServices.getAvailableCredit(),
    AuthServices.getProfileInterest(),
    getAvailableBalance(),
  ]);
  // A single one is paid from its own row.
  return { summary, canPayAll: unpaid > 1 };
}
/** What is owed in all, with the records that a payment looks at. */
export const useCardCredit = () => useShared(creditSubject, getCredit);
export const askCardCredit = () => askShared(creditSubject, getCredit);

/** What a payment went to. `onAnswer` is called before it is drawn. */
export function useCardPaymentItems(id: ID, onAnswer: () => void) {
  const url = `${creditPaymentsUrl}${id}/details/`;
  return useShared(url, () => askList<CardCreditPaymentItem>(url).finally(onAnswer));
}

const claimRewards = (): Order => ({
  url: 'spending-api/reward/rewards/claim-all/',
  changes: ['saving-lottery-api/auth/'],
});

/** The debit card and its credit. What changes something is an order, to be sent by `useOrder` or `sendOrder`. */
export const DebitCardServices = {
  getCards,
  getCardInfo,
  getCardBalance,
  getAvailableBalance,
  verifyPhone,
  addFund,
  payCredit,
  claimRewards,
  getRewards,
};
