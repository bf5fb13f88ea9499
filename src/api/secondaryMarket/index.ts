import { knownRecord, knownRecords, numberOf, recordsOf } from '../answers';
import { fetchTool } from '../fetchTool';
import { errorRecordOf, type Order } from '../sendOrder';
import type { MatchStats, OrderPool, VoidOrder } from './types';

export type * from './types';

const group = 'saving-api/saving';
const offersUrl = 'saving-api/saving-p2p/public-single-borrow-bookings/?type=void';
const statsUrl = 'saving-api/saving-p2p/match-stats/';

async function getOffers(): Promise<VoidOrder[]> {
  const offers = knownRecords<VoidOrder>(await fetchTool.get(offersUrl), offersUrl);
  // Nobody can order what has no price, no rate or no end.
  const isWhole = ({ amount, balance, rate, days }: VoidOrder) =>
    [amount || balance, rate, days].every((value) => numberOf(value) !== undefined);
  return offers.filter((offer) => offer.id && isWhole(offer));
}

const getStats = async (): Promise<MatchStats> => knownRecord(await fetchTool.get(statsUrl), statsUrl);

async function getPool(url: string): Promise<OrderPool> {
  const pool = knownRecord(await fetchTool.get(url), url);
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
