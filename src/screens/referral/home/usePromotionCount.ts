import { useEffect, useEffectEvent, useState } from 'react';
import type { ReferralPromotion } from '../../../store';
import { Utils } from '../../../utils';

/**
 * The time until an offer begins, and then until it ends, worked out anew each second: a count of its own would be late
 * after the phone has slept.
 */
export function usePromotionCount({ from_date, to_date }: ReferralPromotion, onEnd: () => void) {
  const [begin, end] = [Utils.timeOf(from_date), Utils.timeOf(to_date)];
  const [now, setNow] = useState(() => Date.now());
  const ended = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() < end) return;
      clearInterval(timer);
      ended();
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  const isComing = now <= begin;
  return { isComing, left: Math.max((isComing ? begin : end) - now, 0) };
}
