import { MARKET_GROUP_STATUS } from '../../tables';
import { knownRecord, knownRecords, numberOf, recordsOf } from '../answers';
import { fetchTool } from '../fetchTool';
import { errorRecordOf, type Order } from '../sendOrder';
import { reload, useShared } from '../useShared';
import type { MatchStats, OrderPool, VoidOrder } from './types';

export type * from './types';

const group = 'saving-api/saving';
const market = 'saving-api/saving-p2p/';
const offersUrl = `${market}public-single-borrow-bookings/?type=void`;
const statsUrl = `${market}match-stats/`;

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

export const useSecondaryMarketOffers = (isWanted: boolean) => useShared(isWanted ? offersUrl : undefined, getOffers);
export const useSecondaryMarketStats = (isWanted: boolean) => useShared(isWanted ? statsUrl : undefined, getStats);
export const reloadSecondaryMarket = () => reload(market);

/** The term deposits that were bought of others. */
export const boughtTermsUrls = {
  active: `${group}/paged-all-term-deposits/?ordering=-created_at&type=void&status=active`,
  ended: `${group}/paged-term-deposits/?ordering=-created_at&parent=true&type=void&status=${MARKET_GROUP_STATUS.DONE.join('&status=')}`,
};

/** What one investor buys of another before its end. */
export const SecondaryMarketServices = {
  getOffers,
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
