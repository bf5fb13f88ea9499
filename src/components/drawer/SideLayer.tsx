/*
 * One animated value, 0 for out and 1 for in, drives both the place of the panel and the darkness
 * of the backdrop. `visible` says which way it goes. A second state keeps the layer mounted until
 * the way out has ended; only then is `onHidden` called.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { WindowLayer } from '../../platform/windowLayer';
import { Colors } from '../../theme';
import { nativeDriver } from '../motion';

interface SideLayerProps {
  visible: boolean;
  width: number;
  onClose: () => void;
  onHidden?: () => void;
  children: ReactNode;
}

/** Stands at the right edge, over everything. */
export function SideLayer({ visible, width, onClose, onHidden, children }: SideLayerProps) {
  const [isThere, setThere] = useState(visible);
  const [shown] = useState(() => new Animated.Value(0));
  // Set while rendering, so the layer is there as soon as `visible` turns true; the check of
  // `isThere` keeps this from going round forever.
  if (visible && !isThere) setThere(true);
  const hidden = useEffectEvent(() => {
    setThere(false);
    onHidden?.();
  });
  useEffect(() => {
    if (!isThere) return undefined;
    const way = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      duration: visible ? 280 : 200,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    // A way that is stopped ends with `finished` false: a layer opened again while it slides out
    // is therefore not taken away.
    way.start(({ finished }) => finished && !visible && hidden());
    return () => way.stop();
  }, [shown, visible, isThere]);

  if (!isThere) return null;
  // A quarter of the way in, a panel 300 wide still stands 225 to the right of its place.
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <WindowLayer onRequestClose={onClose}>
      <View style={styles.frame} pointerEvents={visible ? 'auto' : 'none'}>
        <Animated.View style={[styles.backdrop, { opacity: Animated.multiply(shown, 0.5) }]} />
        <Pressable accessible={false} focusable={false} style={styles.rest} onPress={onClose} testID="backdrop" />
        <Animated.View style={[styles.panel, { width, transform: [{ translateX }] }]}>{children}</Animated.View>
      </View>
    </WindowLayer>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
  rest: { flex: 1 },
  panel: { backgroundColor: Colors.white, boxShadow: '-6px 0 24px #00000033' },
});
