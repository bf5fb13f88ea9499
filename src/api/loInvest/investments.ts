import type { ErrorRecord } from '../../utils';
import { isRecord, knownAmount, knownRecords, numberOf, recordOf, textOf, withAmounts } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { askShared, useShared } from '../useShared';

const group = 'lo-api/lo-investment';
const summaryUrl = `${group}/investment-account-summary/`;
export const loOverviewUrl = `${group}/investment-overview/`;
/** Where investments are listed, and below it each of them. */
export const loInvestmentsUrl = `${group}/investments/`;

type ID = number | string;
/** A number, or a decimal text. */
type Sum = number | string;

/** What a customer has lent through a partner. Amounts are dollars, rates percent a year. */
export interface LoInvestment {
  id: ID;
  /** "original" was lent directly, "void" was bought from another investor. */
  type: string;
  status: string;
  amount: Sum;
  rate: Sum;
  created_at?: string | null;
  /** When the money leaves for the partner, while the status is "ready". */
  settlement_date?: string | null;
  received_total_amount: Sum;
  received_interest_amount: Sum;
  pending_total_amount: Sum;
  late_total_amount: Sum;
  next_payment_date?: string | null;
  next_payment_amount: Sum;
  next_payment_interest_amount: Sum;
  /** The order by which it was bought from another investor. */
  purchased_investment?: ID | null;
  loan: {
    id?: ID;
    /** The partner's own number of the loan. */
    original_id?: string | null;
    issued_country?: string | null;
    created_at?: string | null;
    /** Several have commas in between. */
    loan_type?: string | null;
    term_in_days: Sum;
    remaining_in_days: Sum;
  };
  loan_originator: { id?: ID; name?: string | null; rating?: string | null };
}

/** How many investments are in one group of states. */
export interface LoInvestmentSummaryEntry {
  status: string;
  count: number;
  last_updated_at: string | null;
}

/** Nothing is told of these while there is none. */
const payments = [
  'received_total_amount',
  'received_interest_amount',
  'pending_total_amount',
  'late_total_amount',
  'next_payment_amount',
  'next_payment_interest_amount',
];

/** An investment as the server sent it, made safe to show and to compute with. */
export function readLoInvestment(answer: unknown, url = group): LoInvestment {
  if (!isRecord(answer) || !answer.id) throw { url, data: answer } satisfies ErrorRecord;
  return {
    ...withAmounts(answer, ['rate'], payments),
    // All of it can be sold: nobody does that without knowing how much it is.
    amount: knownAmount(answer.amount, url),
    type: textOf(answer.type) ?? '',
    status: textOf(answer.status) ?? '',
    loan: withAmounts(recordOf(answer.loan), ['term_in_days', 'remaining_in_days']),
    loan_originator: recordOf(answer.loan_originator),
  } as unknown as LoInvestment;
}

/** Of one that waits in another investor's pool; its number goes where "{id}" stands. */
export const pendingLoPurchaseUrl = `${group}/investments/{id}/?status=pending&type=void`;
/** One investment: whoever changes it is shown what became of it. */
export const useLoInvestment = (url: string) =>
  useShared(url, async () => readLoInvestment(await fetchTool.get(url), url));

async function getLoSummary(): Promise<LoInvestmentSummaryEntry[]> {
  const answer = await fetchTool.get<unknown>(summaryUrl);
  return knownRecords(answer, summaryUrl).map(({ status, count, last_updated_at }) => ({
    status: textOf(status) ?? '',
    // No badge stands for none, and for a number that nobody knows.
    count: numberOf(count) ?? 0,
    last_updated_at: typeof last_updated_at === 'string' ? last_updated_at : null,
  }));
}
/** All investments by their states, also those that are bought and sold. */
export const askLoSummary = () => askShared(summaryUrl, getLoSummary);
export const useLoSummary = () => useShared(summaryUrl, getLoSummary);

/** Whether the customer lends through loan originators: the first group tells. */
export function useOriginatorLoans() {
  const summary = useLoSummary();
  return { ...summary, data: summary.data && (summary.data[0]?.count ?? 0) > 0 };
}

/** The dollars that are lent through partners now. */
async function getLoOverview(): Promise<{ invest_amount: number }> {
  const { invest_amount } = recordOf(await fetchTool.get(loOverviewUrl));
  return { invest_amount: knownAmount(invest_amount, loOverviewUrl) };
}
export const useLoOverview = () => useShared(loOverviewUrl, getLoOverview);

/** What the borrower of an investment repays. */
export const repaymentsUrl = (id: ID) => `${group}/payment-schedule/?investment_id=${encodeURIComponent(id)}`;
/** The pool in which a purchase from another investor waits. */
export const loPoolUrl = (purchase: ID | null | undefined) => `${group}/purchasing-void-investments/${purchase}/`;

const orderOf = (id: ID, action: string, data?: object): Order => ({
  url: `${loInvestmentsUrl}${id}/${action}/`,
  data,
});

export const LoInvestmentOrders = {
  /** Offers an investment, or a part of it, to other investors. */
  sell: (id: ID, amount: string) => orderOf(id, 'void', { amount }),
  cancelSale: (id: ID) => orderOf(id, 'cancel-void'),
  /** Leaves the pool in which a purchase waits. */
  cancelPurchase: (id: ID) => orderOf(id, 'cancel-purchase-void'),
};
