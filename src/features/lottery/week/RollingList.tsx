import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { nativeDriver } from '../../../components/display/motion';
import { useIsScreenOpen } from '../../../components/pages/hooks';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';

interface RollingListProps {
  rows: ReactNode[];
  rowHeight: number;
  style?: StyleProp<ViewStyle>;
}

/** How long each row can be read. */
const rest = 3000;

/** Shows one row after the other, and begins anew after the last. It stands still where nobody looks. */
export function RollingList({ rows, rowHeight, style }: RollingListProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const isOpen = useIsScreenOpen();
  const isStill = useReducedMotion();
  const rolls = rows.length > 1 && isOpen;
  const count = rows.length;
  useEffect(() => {
    if (!rolls) return undefined;
    let at = 0;
    offset.setValue(0);
    const timer = setInterval(() => {
      // Behind the last row the first one stands once more: from there it begins anew, unseen.
      if (at === count) at = 0;
      offset.setValue(at * -rowHeight);
      at += 1;
      const toValue = at * -rowHeight;
      Animated.timing(offset, { toValue, duration: isStill ? 0 : 400, useNativeDriver: nativeDriver }).start();
    }, rest);
    return () => clearInterval(timer);
  }, [rolls, count, rowHeight, isStill, offset]);

  const row = (content: ReactNode, key: string) => (
    <View key={key} aria-hidden={key === 'again'} style={[styles.row, { height: rowHeight }]}>
      {content}
    </View>
  );
  return (
    <View style={[styles.window, style]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {rows.map((content, index) => row(content, String(index)))}
        {count > 1 && row(rows[0], 'again')}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' }, row: { justifyContent: 'center' } });
