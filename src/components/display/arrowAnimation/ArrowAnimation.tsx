/*
 * Turns a chevron about its horizontal axis when `isExpand` changes. One animated value between 0
 * and 1 lives as long as the component: the effect moves it, and the render maps it to degrees.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Images } from '../../../assets/images';
import { Colors } from '../../../theme';
import { nativeDriver } from '../motion';

interface ArrowAnimationProps {
  isExpand?: boolean;
  iconFill?: string;
  iconWidth?: number;
  iconHeight?: number;
}

/** The chevron of a section: it points down, where the section opens, and up while it can be closed. */
export function ArrowAnimation(props: ArrowAnimationProps) {
  const { isExpand = false, iconFill = Colors.black, iconWidth = 12, iconHeight = 12 } = props;
  // Starts at the end that fits the first render, so a section that mounts open shows no turn.
  const [turn] = useState(() => new Animated.Value(isExpand ? 1 : 0));

  useEffect(() => {
    const way = Animated.timing(turn, {
      toValue: isExpand ? 1 : 0,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    way.start();
    // A change halfway stops the running turn, and the next one starts from the angle reached.
    return () => way.stop();
  }, [turn, isExpand]);

  const rotateX = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View aria-hidden style={{ transform: [{ rotateX }] }}>
      <Images.icArrowDown2 width={iconWidth} height={iconHeight} fill={iconFill} />
    </Animated.View>
  );
}
