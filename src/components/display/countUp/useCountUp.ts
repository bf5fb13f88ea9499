import { BigNumber } from 'bignumber.js';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';

/** Milliseconds between two looks at a balance that grows. Counting to the new one takes as long: it never stands still. */
export const TIME_INTERVAL = 3000;

/** Milliseconds between two steps at least: the eye sees no more of a figure that runs. */
const pace = 40;
/** And of one whose last digits grow. Somebody may look at it for long, and all such figures of a screen move together. */
const calmPace = 750;

const steady = (part: number) => part;

/**
 * The number on its way to `value`, cut to `decimals`; the first one is there at once. The component that calls it is
 * drawn again with every step that can be seen: let it draw the number and nothing else.
 */
export function useCountUp(value: number, decimals: number, easing: (part: number) => number = steady): number {
  const [shown, setShown] = useState(value);
  const at = useRef(value);
  /** The way that was begun last, and when. */
  const way = useRef({ from: value, to: value, begin: Number.NEGATIVE_INFINITY });
  const isStill = useReducedMotion();
  const ease = useEffectEvent(easing);
  const step = useEffectEvent((next: number) => {
    at.current = next;
    setShown(new BigNumber(next).dp(decimals, BigNumber.ROUND_DOWN).toNumber());
  });

  useEffect(() => {
    const now = Date.now();
    const last = way.current;
    const isOver = now - last.begin >= TIME_INTERVAL;
    // A balance grows while it is being counted to: by so little, it is reached in the time that was given.
    const goesOn = !isOver && Math.abs(value - last.to) < value / 1000;
    // The next value often comes just before the last step to this one.
    const from = isOver ? last.to : goesOn ? last.from : at.current;
    const begin = goesOn ? last.begin : now;
    way.current = { from, to: value, begin };
    if (isStill || from === value) return step(value);
    // As often as the last digit changes, and no more: whoever looks at a balance keeps the phone awake with it.
    const length = Math.abs(value - from);
    const digits = length * 10 ** decimals;
    const timer = setInterval(
      () => {
        const part = Math.min((Date.now() - begin) / TIME_INTERVAL, 1);
        if (part === 1) clearInterval(timer);
        step(part === 1 ? value : from + (value - from) * ease(part));
      },
      Math.max(length < value / 1000 ? calmPace : pace, TIME_INTERVAL / Math.max(digits, 1)),
    );
    return () => clearInterval(timer);
  }, [value, isStill, decimals]);
  return shown;
}
