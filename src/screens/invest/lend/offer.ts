import { useMemo, useState } from 'react';
import {
  isSettled,
  type OfferedPromotion,
  PromotionService,
  usePatience,
  useProfileInterest,
  useShared,
  useTermSettings,
} from '../../../api';
import { getValidPromotion, type Term, termsOf } from '../terms';

/** What can be lent for how long, at which rate. */
export interface Offer {
  terms: Term[];
  promotion?: OfferedPromotion;
  /** The fixed terms could not be had. */
  isIncomplete: boolean;
}

async function loadPromotions() {
  const [firstDeposit, firstInvest, halfYear, welcomeBack, newMoney] = await Promise.all([
    PromotionService.getFirstDepositLotteryPromotion(),
    PromotionService.getFirstInvestPromotion(),
    PromotionService.getHighTermInvestLotteryPromotion(),
    PromotionService.getBackDepositPromotion(),
    PromotionService.getHighTermDepositPromotion(),
  ]);
  const promotion = getValidPromotion([firstDeposit, firstInvest, halfYear, welcomeBack, newMoney]);
  return { promotion, welcomeBack };
}

const promotionUrls = 'saving-api/saving/ exchange-api/exchange/lottery-promotion/';

/** Each part comes by itself: whatever fails leaves the others, and nobody waits for long for the promotions. */
export function useOffer() {
  const terms = useTermSettings();
  const promotions = useShared(promotionUrls, loadPromotions);
  // It lands in the store.
  const balance = useProfileInterest();
  const isPatient = usePatience();

  // What is shown stays while a part is asked for again.
  const [isReady, setReady] = useState(false);
  if (!isReady && [terms, balance].every(isSettled) && (!isPatient || isSettled(promotions))) setReady(true);
  const { data: settings } = terms;
  const { promotion, welcomeBack } = promotions.data ?? {};
  const data = useMemo(
    (): Offer | undefined =>
      isReady
        ? { terms: termsOf(settings ?? [], promotion, welcomeBack), promotion, isIncomplete: !settings }
        : undefined,
    [isReady, settings, promotion, welcomeBack],
  );
  return {
    data,
    loading: terms.loading || balance.loading || (isPatient && promotions.loading),
    reload: terms.reload,
  };
}
