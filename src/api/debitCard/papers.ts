import { own, withoutNulls } from '../auth/session';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useLoad } from '../useLoad';

export const cards = 'spending-api/debit/cards/';

export interface CardMonth {
  year?: number;
  /** 1 to 12 */
  month?: number;
}

/** The months of which there can be statements. */
export interface StatementPeriod {
  start?: CardMonth;
  end?: CardMonth;
}

export interface CardStatement {
  /** These three name the file. */
  type?: string;
  month?: number | string;
  year?: number | string;
  /** Where its document is, for whoever has the address. */
  download_url: string;
}

const statementPeriodUrl = `${cards}statement-period/`;
const getStatementPeriod = async () =>
  withoutNulls((await own(statementPeriodUrl, () => fetchTool.get(statementPeriodUrl))) ?? {}) as StatementPeriod;

/** Since when there are statements, and until when. */
export const useStatementPeriod = () => useLoad(statementPeriodUrl, getStatementPeriod);

/** Gives null when there is no statement of this month, and rejects when nobody can tell. */
async function getStatement(params: Required<CardMonth>): Promise<CardStatement | null> {
  const url = `${cards}statement/`;
  try {
    const answer = (await own(url, () => fetchTool.post(url, {}, { params }))) as CardStatement | null;
    return answer?.download_url ? answer : null;
  } catch (failure) {
    const { status = 0 } = failure as { status?: number };
    if (status >= 400 && status < 500) return null;
    throw failure;
  }
}

const info = (id: number | string) => [`${cards}${id}/info/`];

/** What comes with a card: its plastic, and its monthly statements. The changes are orders, to be sent by `useOrder`. */
export const CardPaperServices = {
  orderPhysical: (id: number | string): Order => ({ url: `${cards}${id}/order-physical/`, changes: info(id) }),
  activatePhysical: (id: number | string, secret: string): Order => ({
    url: `${cards}${id}/activate-physical/`,
    data: { secret },
    changes: info(id),
  }),
  getStatement,
};

export const cardTransactionsUrl = (id: number | string) => `${cards}${id}/transactions/`;
export const fundRequestsUrl = 'spending-api/debit/fund-requests/';
