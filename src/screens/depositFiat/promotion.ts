import { type OfferedPromotion, PromotionService } from '../../api';

type Offer = OfferedPromotion | undefined;

/** The offer to those who come back goes before the one for a first deposit. */
export const getValidPromotion = (first: Offer, back: Offer): Offer =>
  [back, first].find((promotion) => promotion?.has_promotion);

/** What runs for this customer's deposits now, if anything does. */
export async function loadPromotion(): Promise<{ promotion: Offer }> {
  const [first, back] = await Promise.all([
    PromotionService.getFirstDepositLotteryPromotion(),
    PromotionService.getBackDepositPromotion(),
  ]);
  return { promotion: getValidPromotion(first, back) };
}
