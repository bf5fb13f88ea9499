import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';
import type { PulseProps } from './types';

/** Swells a little and returns, for ever. The browser moves it by itself: no script runs for a frame. */
export function Pulse({ style, children }: PulseProps) {
  const isStill = useReducedMotion();
  return <View style={[style, !isStill && (styles.pulse as object)]}>{children}</View>;
}

/** Each round of an animation is told to the page, which wakes it up: a round holds many pulses. */
const pulses = 20;
const steps = Array.from({ length: 2 * pulses + 1 }, (_, step) => [
  `${(step * 50) / pulses}%`,
  { transform: step % 2 ? 'scale(1.05)' : 'scale(1)' },
]);

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: Object.fromEntries(steps),
    animationDuration: `${pulses}s`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as object,
});
