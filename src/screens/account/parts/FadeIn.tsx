import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../../../components';

interface FadeInProps {
  /** Its place in a column: one comes after the other. */
  index?: number;
  children: ReactNode;
}

/** Appears softly. */
export function FadeIn({ index = 0, children }: FadeInProps) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const way = Animated.timing(shown, {
      toValue: 1,
      duration: 260,
      delay: index * 35,
      useNativeDriver: nativeDriver,
      isInteraction: false,
    });
    way.start();
    return () => way.stop();
  }, [shown, index]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [8, 0] });
  return <Animated.View style={{ opacity: shown, transform: [{ translateY }] }}>{children}</Animated.View>;
}
