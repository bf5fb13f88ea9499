import BigNumber from 'bignumber.js';
import type { Promotion, RefereeFirstBorrow } from '../../../api';

/** Several in one text, between commas. An empty text is an answer of its own: all of them. */
const has = (list: unknown, one: string) => typeof list === 'string' && list.split(',').includes(one);

/** Whether it runs at this moment. */
export function checkPromotionDate(promotion: Promotion | undefined, now = Date.now()): boolean {
  const [from, to] = [Date.parse(promotion?.FromDate ?? ''), Date.parse(promotion?.ToDate ?? '')];
  return from <= now && to > now && to > from;
}

interface Choice {
  /** Months. */
  terms?: number;
  symbol?: string;
  isIsolated: boolean;
}

/** The promotion on a loan: one on its coin when that secures it alone, a general one on the credit line. */
export const getPromotionItem = (promotions: Promotion[], { terms, symbol = '', isIsolated }: Choice) =>
  promotions.find(
    ({ Terms, CollateralSymbols }) =>
      (Terms === '' || has(Terms, String(terms))) &&
      (isIsolated ? symbol !== '' && has(CollateralSymbols, symbol) : CollateralSymbols === ''),
  );

/** Whether a promotion on this coin runs: only isolated loans have it. */
export const isPromoted = (promotions: Promotion[], symbol: string): boolean =>
  checkPromotionDate(promotions.find(({ CollateralSymbols }) => has(CollateralSymbols, symbol)));

/** Whether the first loan is free of interest for this term. */
export const checkBorrowReferralPromotion = (reward: RefereeFirstBorrow | undefined, terms?: number): boolean =>
  reward?.FreeRate?.Valid === true && terms !== undefined && (reward.FreeRate.Terms ?? []).includes(terms);

/** Percent a year, less what the promotion takes off. */
export const loweredRate = (rate: number, { DiscountRate }: Promotion): number =>
  BigNumber.max(new BigNumber(rate).minus(new BigNumber(DiscountRate || 0).div(100)), 0).toNumber();
