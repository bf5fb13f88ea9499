/*
 * Moves an element sideways while it is marked and calls back once the movement has run to its
 * end. The caller spreads the returned style on an animated view; taking the mark away early stops
 * the movement and puts the element back in place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../../../components';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';

const length = 1400;
const turns = 10;

/** Shakes something once, to catch the eye, and tells when it has come to rest. */
export function useShake(isMarked: boolean, onRest: () => void) {
  const isStill = useReducedMotion();
  const [offset] = useState(() => new Animated.Value(0));
  // Reads the latest callback without being a dependency, so a new function from the caller
  // doesn't restart the shaking.
  const rest = useEffectEvent(onRest);
  useEffect(() => {
    if (!isMarked) return;
    const to = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: length / turns, useNativeDriver: nativeDriver });
    // Ten moves of 140 ms each: nine go to 8, -8, 8 and so on, the last of them to 8, and the
    // tenth returns to 0.
    const ways = Array.from({ length: turns - 1 }, (_, turn) => to(turn % 2 ? -8 : 8));
    // Under reduced motion the same 1400 ms pass without movement, so `onRest` still comes.
    const way = isStill ? Animated.delay(length) : Animated.sequence([...ways, to(0)]);
    // A stopped animation reports `finished` as false, so the cleanup below never counts as coming
    // to rest.
    way.start(({ finished }) => finished && rest());
    return () => {
      way.stop();
      offset.setValue(0);
    };
  }, [isMarked, isStill, offset]);
  return { transform: [{ translateX: offset }] };
}
