import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ToastStyle } from '../../../components';
import { boxOf, buttonsInSight } from '../../../components/buttons/gradientButton';
import { clearOf } from './clearOf';

/** By then a screen that came or went with the message stands still. */
const arrival = 400;

/** The place of a message: near the bottom, and above the buttons that stand there. */
export function AboveButtons({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const view = useRef<View>(null);
  const [rise, setRise] = useState(0);
  useLayoutEffect(() => {
    const look = () => {
      const box = boxOf(view.current);
      if (box) setRise((now) => clearOf({ top: box.top + now, bottom: box.bottom + now }, buttonsInSight()));
    };
    look();
    const timer = setTimeout(look, arrival);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View ref={view} style={[ToastStyle.container, { marginBottom: rise }, style]}>
      {children}
    </View>
  );
}
