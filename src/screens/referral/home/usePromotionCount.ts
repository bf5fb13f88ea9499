import { useNowUntil } from '../../../components/cards/promotionCountDown';
import type { ReferralPromotion } from '../../../store';
import { Utils } from '../../../utils';

/** The time until an offer begins, and then until it ends. */
export function usePromotionCount({ from_date, to_date }: ReferralPromotion, onEnd: () => void) {
  const [begin, end] = [Utils.timeOf(from_date), Utils.timeOf(to_date)];
  const now = useNowUntil(end, onEnd);
  const isComing = now <= begin;
  return { isComing, left: Math.max((isComing ? begin : end) - now, 0) };
}
