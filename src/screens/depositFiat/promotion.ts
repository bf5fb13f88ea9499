import BigNumber from 'bignumber.js';
import { type OfferedPromotion, useDepositPromotions } from '../../api';

type Offer = OfferedPromotion | undefined;

/** The offer to those who come back goes before the one for a first deposit. */
export const getValidPromotion = (first: Offer, back: Offer): Offer =>
  [back, first].find((promotion) => promotion?.has_promotion);

/** What runs for this customer's deposits now, if anything does. */
export function usePromotion() {
  const { data, ...rest } = useDepositPromotions();
  return { ...rest, data: data && { promotion: getValidPromotion(data.firstDeposit, data.welcomeBack) } };
}

/** Whole lottery tickets for a deposit of so many dollars. */
export function ticketsFor(amount: number | string, promotion: Offer): number {
  const price = new BigNumber(promotion?.amount_per_ticket ?? 0);
  if (!promotion?.has_promotion || !price.gt(0)) return 0;
  const tickets = new BigNumber(amount).div(price).integerValue(BigNumber.ROUND_DOWN);
  return tickets.gt(0) ? tickets.toNumber() : 0;
}
