import { useEffect, useEffectEvent, useState } from 'react';
import { useIsScreenOpen } from '../../../components/pages/hooks';
import { tList } from '../../../i18n';
import { Utils } from '../../../utils';

/** What the number is called that falls after so many; once all seven have fallen there is none. */
export const nextNumberOf = (fallen = -1): string | undefined => tList('lottery.result_current.numbers')[fallen];

/** Whole seconds until a moment, by the phone's clock; nothing when there is none. */
function secondsTo(time: string | undefined, now = Date.now()): number | undefined {
  const at = Utils.timeOf(time);
  return Number.isNaN(at) ? undefined : Math.ceil((at - now) / 1000);
}

/** A draw whose time has passed is asked for again and again, as its number may not have fallen yet. */
const patience = 60_000;

/**
 * Counts down to a draw, by the clock and not by its own steps: phones hold them up. `onDue` runs when it is time, and
 * each minute after until there is another time. Only the screen in front counts.
 */
export function useSecondsTo(time: string | undefined, onDue?: () => unknown): number | undefined {
  const isOpen = useIsScreenOpen();
  const [left, setLeft] = useState(() => secondsTo(time));
  const due = useEffectEvent(() => void onDue?.());
  useEffect(() => {
    let asked = 0;
    const tick = () => {
      const now = secondsTo(time);
      setLeft(now);
      if (now === undefined || now > 0 || Date.now() - asked < patience) return;
      asked = Date.now();
      due();
    };
    if (!isOpen) {
      setLeft(secondsTo(time));
      return undefined;
    }
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [time, isOpen]);
  return left;
}
