import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { tText } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { Text } from '../../display/text';

interface SwipeButtonProps {
  /** A text key, or the text itself. */
  title?: string;
  /** The thumb has reached the end. */
  onSwipe?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const thumb = 48;

/** Confirms with a swipe what a stray touch must not. The keyboard and a screen reader press it instead. */
export function SwipeButton({ title, onSwipe, disabled = false, containerStyle }: SwipeButtonProps) {
  const [place] = useState(() => new Animated.Value(0));
  const latest = useRef({ way: 0, onSwipe, disabled });
  const [width, setWidth] = useState(0);
  useEffect(() => {
    latest.current = { way: Math.max(width - thumb - 8, 1), onSwipe, disabled };
  });
  const [drag] = useState(() => {
    const home = () => Animated.spring(place, { toValue: 0, useNativeDriver: nativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx }) => !latest.current.disabled && dx > 4,
      onPanResponderMove: (_event, { dx }) => place.setValue(Math.min(Math.max(dx, 0), latest.current.way)),
      onPanResponderRelease: (_event, { dx }) => {
        if (dx >= latest.current.way * 0.9) latest.current.onSwipe?.();
        home();
      },
      onPanResponderTerminate: home,
    });
  });
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, disabled && styles.disabled, containerStyle]}
    >
      <Text value={title} numberOfLines={2} maxFontSizeMultiplier={1.3} style={styles.title} />
      <Animated.View {...drag.panHandlers} style={[styles.thumb, { transform: [{ translateX: place }] }]}>
        <Pressable
          role="button"
          aria-label={tText(title)}
          disabled={disabled}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={() => !disabled && onSwipe?.()}
          // A touch has to swipe; only what can't, presses.
          onPress={({ nativeEvent }) => {
            if (!('pageX' in nativeEvent) || !nativeEvent.pageX) onSwipe?.();
          }}
          style={styles.arrow}
        >
          <Images.icArrowRight width={20} height={20} stroke={Colors.mariner} />
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: thumb + 8, borderRadius: 28, justifyContent: 'center', backgroundColor: Colors.mariner },
  disabled: { opacity: 0.6 },
  title: {
    marginHorizontal: thumb + 16,
    textAlign: 'center',
    color: Colors.white,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 15,
    lineHeight: 18,
  },
  thumb: {
    position: 'absolute',
    left: 4,
    width: thumb,
    height: thumb,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  arrow: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
