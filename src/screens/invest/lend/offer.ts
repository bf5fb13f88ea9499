import { AuthServices, getTermSettings, type OfferedPromotion, PromotionService, useShared } from '../../../api';
import { getValidPromotion, type Term, termsOf } from '../terms';

/** What can be lent for how long, at which rate. */
export interface Offer {
  terms: Term[];
  promotion?: OfferedPromotion;
  /** The fixed terms could not be had. */
  isIncomplete: boolean;
}

/** Each part comes by itself: whatever fails leaves the others. */
async function loadOffer(): Promise<Offer> {
  const [settings, firstDeposit, firstInvest, halfYear, welcomeBack, newMoney] = await Promise.all([
    getTermSettings().catch(() => undefined),
    PromotionService.getFirstDepositLotteryPromotion(),
    PromotionService.getFirstInvestPromotion(),
    PromotionService.getHighTermInvestLotteryPromotion(),
    PromotionService.getBackDepositPromotion(),
    PromotionService.getHighTermDepositPromotion(),
    // It lands in the store.
    AuthServices.getProfileInterest().catch(() => undefined),
  ]);
  const promotion = getValidPromotion([firstDeposit, firstInvest, halfYear, welcomeBack, newMoney]);
  return { terms: termsOf(settings ?? [], promotion, welcomeBack), promotion, isIncomplete: !settings };
}

export const useOffer = () => useShared('saving-api/saving/ exchange-api/exchange/lottery-promotion/', loadOffer);
