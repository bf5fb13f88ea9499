/*
 * Turns a plus by an eighth of a circle whenever its question opens or closes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Images } from '../../../assets/images';
import { Colors } from '../../../theme';
import { nativeDriver } from '../../display/motion';

/** Beside a question: a plus, and a cross while the answer is open. */
export function TurningPlus({ isOpen, color = Colors.manatee1 }: { isOpen: boolean; color?: string }) {
  // Held in state so that one value lasts through all renders.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    const way = Animated.timing(turn, { toValue, duration: 200, easing: Easing.linear, useNativeDriver: nativeDriver });
    way.start();
    // A press within the 200 ms stops the running turn, and the next one sets out from the angle
    // reached.
    return () => way.stop();
  }, [turn, isOpen]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Images.icChatPlus width={20} height={20} fill={color} />
    </Animated.View>
  );
}
