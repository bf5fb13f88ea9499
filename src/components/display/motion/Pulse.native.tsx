/*
 * Runs a loop between scale 1 and 1.05, one second a round, unless reduced motion is asked for.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';
import type { PulseProps } from './types';

/** Swells a little and returns, for ever. */
export function Pulse({ style, children }: PulseProps) {
  const isStill = useReducedMotion();
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isStill) return;
    // Not counted as an interaction, since an endless one would hold up work that waits for
    // interactions to end.
    const to = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: 500,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      });
    const way = Animated.loop(Animated.sequence([to(1.05), to(1)]));
    way.start();
    // Goes back to 1 as well, so nothing stays swollen when reduced motion is switched on halfway.
    return () => way.reset();
  }, [isStill, scale]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
