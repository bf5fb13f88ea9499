import { useEffect, useState } from 'react';
import { useTimer } from './useTimer';

/** Nobody waits longer for what only decorates a page, or changes the order in which it stands. */
const patience = 1000;

/**
 * What decides where the parts of a page stand, as it was when it became known or when the patience had run out: what
 * somebody is about to press doesn't move for an answer that comes later. Nothing until then.
 */
export function useArrangement<Value>(value: Value, isKnown: boolean): Value | undefined {
  const [decided, setDecided] = useState<{ value: Value }>();
  const [isLate, setLate] = useState(false);
  const timer = useTimer();
  useEffect(() => timer.start(() => setLate(true), patience), [timer]);
  if (!decided && (isKnown || isLate)) setDecided({ value });
  return decided?.value;
}
