import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  Keyboard,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { joinButton, submitForm } from '../../../store';
import { useNarrow } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { showFirstError } from '../../pages/wrapper/firstError';
import { useSight } from './buttonsInSight';

export interface GradientButtonProps extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  /** Called after the keyboard has been sent away. */
  onPress?: () => void;
  /** The form that it sends, in place of `onPress`. The Enter key of its fields does so only while the button is there. */
  submits?: string;
  /** A gradient from top to bottom; without it the button shows its style alone. */
  colors?: readonly ColorValue[];
  /** No gradient, whatever the colours. */
  useGesture?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** What every button of the kit stands on. */
export function GradientButton(props: GradientButtonProps) {
  const { submits, onPress, colors, useGesture = false, activeOpacity = 0.7, style, children, ref, ...rest } = props;
  const [isDown, setDown] = useState(false);
  const [scale] = useState(() => new Animated.Value(1));
  const isNarrow = useNarrow();
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current as View);
  useSight(view);
  const canSubmit = submits !== undefined && !rest.disabled;
  useEffect(() => (canSubmit ? joinButton(submits) : undefined), [canSubmit, submits]);
  const hasGradient = !useGesture && colors !== undefined && colors.length > 0;
  const press = (down: boolean) => {
    setDown(down);
    const toValue = down ? 0.98 : 1;
    Animated.spring(scale, { toValue, speed: 40, bounciness: 6, useNativeDriver: nativeDriver }).start();
  };

  return (
    <AnimatedPressable
      role="button"
      {...rest}
      ref={view}
      onPressIn={(event) => {
        press(true);
        rest.onPressIn?.(event);
      }}
      onPressOut={(event) => {
        press(false);
        rest.onPressOut?.(event);
      }}
      onPress={() => {
        Keyboard.dismiss();
        if (submits === undefined) {
          onPress?.();
          return;
        }
        submitForm(submits);
        showFirstError(submits);
      }}
      style={[
        hasGradient && GradientButtonStyle.container,
        style,
        hasGradient && GradientButtonStyle.bare,
        isDown && { opacity: hasGradient ? 0.9 : activeOpacity },
        { transform: [{ scale }] },
      ]}
    >
      {hasGradient ? (
        <LinearGradient
          colors={(colors.length > 1 ? colors : [colors[0], colors[0]]) as [ColorValue, ColorValue]}
          start={{ x: 0, y: 0 }}
          end={{ x: 0, y: 1 }}
          style={[GradientButtonStyle.gradient, isNarrow && GradientButtonStyle.tight]}
        >
          {children}
        </LinearGradient>
      ) : (
        children
      )}
    </AnimatedPressable>
  );
}

export const GradientButtonStyle = StyleSheet.create({
  container: { overflow: 'hidden' },
  bare: { backgroundColor: 'transparent', paddingVertical: 0 },
  gradient: {
    flexGrow: 1,
    flexShrink: 1,
    alignSelf: 'stretch',
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  /** Large letters need the room. */
  tight: { paddingHorizontal: 4 },
});
