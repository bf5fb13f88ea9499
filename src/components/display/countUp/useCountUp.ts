import { BigNumber } from 'bignumber.js';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';

/** Milliseconds between two looks at a balance that grows. Counting to the new one takes as long: it never stands still. */
export const TIME_INTERVAL = 3000;

/** Milliseconds between two steps: the eye sees no more of a figure, and drawing it costs the battery. */
const pace = 40;

const steady = (part: number) => part;

/**
 * The number on its way to `value`, cut to `decimals`; the first one is there at once. The component that calls it is
 * drawn again with every step that can be seen: let it draw the number and nothing else.
 */
export function useCountUp(value: number, decimals: number, easing: (part: number) => number = steady): number {
  const [shown, setShown] = useState(value);
  const at = useRef(value);
  const isStill = useReducedMotion();
  const ease = useEffectEvent(easing);
  const step = useEffectEvent((next: number) => {
    at.current = next;
    setShown(new BigNumber(next).dp(decimals, BigNumber.ROUND_DOWN).toNumber());
  });

  useEffect(() => {
    const from = at.current;
    if (isStill || from === value) return step(value);
    const begin = Date.now();
    let last = begin;
    const move = () => {
      const now = Date.now();
      const part = Math.min((now - begin) / TIME_INTERVAL, 1);
      if (part === 1) return step(value);
      if (now - last >= pace) {
        last = now;
        step(from + (value - from) * ease(part));
      }
      frame = requestAnimationFrame(move);
    };
    let frame = requestAnimationFrame(move);
    return () => cancelAnimationFrame(frame);
  }, [value, isStill]);
  return shown;
}
