import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, getHeightBottomSpace, MainHorizontal, MainVertical } from '../../../theme';
import { nativeDriver } from '../../display/motion';

interface BottomSheetProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Closed, the panel is lower by the difference of the two; without one of them it stays where it is. */
  maxHeight?: number;
  minHeight?: number;
  isOpen?: boolean;
  /** When a drag begins, and when it ends. */
  onMove?: () => void;
}

/** A panel at the bottom of a screen that a drag opens and closes. */
export function BottomSheet({ children, style, maxHeight, minHeight, isOpen = true, onMove }: BottomSheetProps) {
  const closed = maxHeight !== undefined && minHeight !== undefined ? maxHeight - minHeight : 0;
  const [offset] = useState(() => new Animated.Value(isOpen ? 0 : closed));
  const settled = useRef(isOpen);

  const latest = useRef({ closed, onMove });
  useEffect(() => {
    latest.current = { closed, onMove };
  });
  const [{ move, drag }] = useState(() => {
    const spring = (open: boolean) =>
      Animated.spring(offset, { toValue: open ? 0 : latest.current.closed, useNativeDriver: nativeDriver }).start();
    // Buttons inside keep their taps: only a drag up or down is the panel's.
    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dy) > 6 && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant: () => latest.current.onMove?.(),
      onPanResponderRelease: (_event, { dy }) => {
        if (dy !== 0) spring(dy < 0);
        latest.current.onMove?.();
      },
    });
    return { move: spring, drag: responder };
  });
  useEffect(() => {
    if (settled.current === isOpen) return;
    settled.current = isOpen;
    move(isOpen);
  }, [isOpen, move]);

  return (
    <Animated.View {...drag.panHandlers} style={[styles.panel, { transform: [{ translateY: offset }] }]}>
      <View style={[styles.content, style]}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    zIndex: 99,
    marginHorizontal: -MainHorizontal,
    marginBottom: -MainVertical,
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.2,
    shadowRadius: 12,
  },
  content: { borderWidth: 1, borderColor: Colors.fuscousGray, paddingBottom: getHeightBottomSpace() + 20 },
});
