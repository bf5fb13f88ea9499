import type { ErrorRecord } from '../../utils';
import { isRecord, numberOf, recordsOf } from '../answers';
import { fetchTool } from '../fetchTool';
import { errorRecordOf, type Order } from '../sendOrder';
import type { MatchStats, OrderPool, VoidOrder } from './types';

export type * from './types';

const group = 'saving-api/saving';
const offersUrl = 'saving-api/saving-p2p/public-single-borrow-bookings/?type=void';
const statsUrl = 'saving-api/saving-p2p/match-stats/';

const failure = (url: string): ErrorRecord => ({ url });

async function getOffers(): Promise<VoidOrder[]> {
  const offers = await fetchTool.get<unknown>(offersUrl);
  if (!Array.isArray(offers)) throw failure(offersUrl);
  // Nobody can order what has no price, no rate or no end.
  const isWhole = ({ amount, balance, rate, days }: VoidOrder) =>
    [amount || balance, rate, days].every((value) => numberOf(value) !== undefined);
  return (recordsOf(offers) as unknown as VoidOrder[]).filter((offer) => offer.id && isWhole(offer));
}

async function getStats(): Promise<MatchStats> {
  const stats = await fetchTool.get<unknown>(statsUrl);
  if (!isRecord(stats)) throw failure(statsUrl);
  return stats;
}

async function getPool(url: string): Promise<OrderPool> {
  const pool = await fetchTool.get<unknown>(url);
  if (!isRecord(pool)) throw failure(url);
  return { ...pool, summary: recordsOf(pool.summary), detail: recordsOf(pool.detail) } as unknown as OrderPool;
}

/** Where the pool of a term deposit is asked for. What else is sold has its pools elsewhere. */
export const termPoolUrl = (borrowID: string | number) =>
  `${group}/purchasing-void-term-deposit/${encodeURIComponent(borrowID)}/`;

/** What one investor buys of another before its end. */
export const ResaleServices = {
  offersUrl,
  statsUrl,
  getOffers,
  getStats,
  getPool,
  /** Whether nobody has taken it yet. The id can come from outside. */
  async isAvailable(borrowID: string): Promise<boolean> {
    try {
      await fetchTool.get(`${group}/term-deposit-voiding-available/${encodeURIComponent(borrowID)}/`);
      return true;
    } catch (failure) {
      const { status = 0 } = errorRecordOf(failure);
      if (status >= 400 && status < 500) return false;
      throw failure;
    }
  },
  /** Joins the pool of an offer, as it was shown. */
  purchaseOf: ({ id, amount, balance, days, rate }: VoidOrder, country?: string): Order => ({
    url: `${group}/app-term-deposits/`,
    params: { borrow_pool_id: id },
    data: {
      borrow_pool_id: id,
      amount: Number(amount || balance),
      country: country || undefined,
      term_days: Number(days),
      term_rate: Number(rate),
      type: 'void',
    },
  }),
};
