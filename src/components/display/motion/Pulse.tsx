import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';
import type { PulseProps } from './types';

/** Swells a little and returns, for ever. The browser moves it by itself: no script runs for a frame. */
export function Pulse({ style, children }: PulseProps) {
  const isStill = useReducedMotion();
  return <View style={[style, !isStill && (styles.pulse as object)]}>{children}</View>;
}

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: {
      '0%': { transform: 'scale(1)' },
      '50%': { transform: 'scale(1.05)' },
      '100%': { transform: 'scale(1)' },
    },
    animationDuration: '1s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as object,
});
