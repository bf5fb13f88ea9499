import { useMemo, useState } from 'react';
import {
  isSettled,
  type OfferedPromotion,
  useInvestPromotions,
  usePatience,
  useProfileInterest,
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

/** Each part comes by itself: whatever fails leaves the others, and nobody waits for long for the promotions. */
export function useOffer() {
  const terms = useTermSettings();
  const promotions = useInvestPromotions();
  // It lands in the store.
  const balance = useProfileInterest();
  const isPatient = usePatience();

  // What is shown stays while a part is asked for again.
  const [isReady, setReady] = useState(false);
  if (!isReady && [terms, balance].every(isSettled) && (!isPatient || isSettled(promotions))) setReady(true);
  const { data: settings } = terms;
  const { all = [], welcomeBack } = promotions.data ?? {};
  const promotion = getValidPromotion(all);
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
