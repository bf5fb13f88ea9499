import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { tText } from '../../../i18n';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';
import type { ToastItem } from '../../../store';
import { Colors, readable } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { Text, useSpoken } from '../../display/text';
import { ToastMessageStyle } from './ToastMessageStyle';

export interface ToastMessageProps extends ToastItem {
  deleteToast: (timestamp: number | undefined) => void;
}

const fade = 500;
/** For a letter, where somebody reads enlarged or slowly. */
const reading = 80;
const shortest = 2000;
/** Why something didn't work is read to its end. */
const shortestRefusal = 5000;
const colorOf = (status: ToastItem['status']) =>
  readable(status === 'SUCCESS' ? Colors.caribbeanGreen : status === 'WARN' ? Colors.tanHide : Colors.persianRed);

/** A short message near the bottom of the screen, which goes by itself. */
export function ToastMessage(props: ToastMessageProps) {
  const { message, message_props, status, timestamp, deleteToast } = props;
  const text = tText(message || 'common.error', message_props);
  const least = status === 'SUCCESS' ? shortest : shortestRefusal;
  const { duration = Math.max(least, text.length * reading) } = props;
  useSpoken(text);
  const [shown] = useState(() => new Animated.Value(0));
  const gone = useEffectEvent(() => deleteToast(timestamp));
  const stay = useEffectEvent(() => Number(duration) - fade);

  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(shown, {
        toValue,
        duration: fade,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: nativeDriver,
      });
    let timer: ReturnType<typeof setTimeout> | undefined;
    const leave = () => move(0).start(({ finished }) => finished && gone());
    move(1).start(({ finished }) => {
      if (finished) timer = setTimeout(leave, stay());
    });
    return () => {
      clearTimeout(timer);
      shown.stopAnimation();
    };
  }, [shown]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [useReducedMotion() ? 0 : 40, 0] });
  return (
    <Animated.View
      role="alert"
      aria-live="polite"
      pointerEvents="none"
      style={[
        ToastMessageStyle.container,
        { backgroundColor: colorOf(status), opacity: shown, transform: [{ translateY }] },
      ]}
    >
      <Text originalValue={text} style={ToastMessageStyle.text} />
    </Animated.View>
  );
}
