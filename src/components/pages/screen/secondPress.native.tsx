import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsScreenOpen } from '../hooks/useIsScreenOpen';
import { Awaited } from './place';

/** Nobody has seen by then what has come. */
const soon = 400;

/**
 * What comes in, a screen or a layer. Whoever presses twice means the button that they see: what it opens, or gives back,
 * may have the next one at the same place, such as the one that confirms an order. So it takes no touch at first.
 */
export function Newcomer({ children }: { children: ReactNode }) {
  const cameAt = useRef(0);
  const isOpen = useIsScreenOpen();
  const come = () => {
    cameAt.current = performance.now();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that it comes
  useLayoutEffect(come, [isOpen]);
  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={() => performance.now() - cameAt.current < soon}>
      {/* Its script may come after it. */}
      <Awaited value={come}>{children}</Awaited>
    </View>
  );
}

/** Each newcomer knows by itself when it came. */
export const screenCame = () => undefined;

const styles = StyleSheet.create({ fill: { flex: 1 } });
