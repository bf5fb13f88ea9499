import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { appState } from '../../../platform/appState';
import { Colors, getDimensions } from '../../../theme';
import { nativeDriver } from '../../display/motion';

/** Covers the screen while the application is not in front: nobody reads balances in the list of applications. */
export function OverlapScreen() {
  const [isCovered, setCovered] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver });
    const subscription = appState.subscribe((state) => {
      if (state === 'active') {
        move(opacity, 0, 200).start(({ finished }) => finished && setCovered(false));
        return;
      }
      // The phone takes its picture of the application at once: the cover must not fade in.
      opacity.setValue(1);
      scale.setValue(1.1);
      setCovered(true);
      move(scale, 1, 400).start();
    });
    return () => subscription.remove();
  }, [opacity, scale]);

  const { width, height } = getDimensions();
  return (
    <Animated.Image
      aria-hidden
      source={Images.bgStarting}
      resizeMode="cover"
      style={[
        styles.cover,
        { width, height: isCovered ? height : 0, zIndex: isCovered ? 990 : -1 },
        { opacity, transform: [{ scale }] },
      ]}
    />
  );
}

const styles = StyleSheet.create({ cover: { position: 'absolute', top: 0, left: 0, backgroundColor: Colors.white } });
