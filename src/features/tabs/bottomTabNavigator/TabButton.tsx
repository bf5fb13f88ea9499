import { useState } from 'react';
import { Animated, Pressable, useWindowDimensions } from 'react-native';
import type { Drawing } from '../../../assets/images';
import { nativeDriver } from '../../../components/display/motion';
import { Text } from '../../../components/display/text';
import type { TextKey } from '../../../i18n';
import { BottomTabNavigatorStyle as styles } from './BottomTabNavigatorStyle';

interface TabButtonProps {
  label?: TextKey;
  Icon?: Drawing;
  size?: { width: number; height: number };
  isFocused: boolean;
  iconColor: string;
  textColor: string;
  accessibilityLabel?: string;
  onPress: () => void;
  onLongPress: () => void;
}

/** The narrowest window in which five names stand beside each other: below, only the name of the open tab is shown. */
const roomy = 270;

/** The tab that is open takes no press. */
export function TabButton(props: TabButtonProps) {
  const { label, Icon, size = { width: 25, height: 22 }, isFocused, iconColor, textColor } = props;
  const [depth] = useState(() => new Animated.Value(0));
  const press = (toValue: number) =>
    Animated.spring(depth, { toValue, speed: 40, bounciness: 10, useNativeDriver: nativeDriver }).start();
  const isTight = useWindowDimensions().width < roomy;
  const scale = depth.interpolate({ inputRange: [0, 1], outputRange: [1, 0.86] });

  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      aria-label={props.accessibilityLabel}
      onPressIn={isFocused ? undefined : () => press(1)}
      onPressOut={() => press(0)}
      onPress={isFocused ? undefined : props.onPress}
      onLongPress={isFocused ? undefined : props.onLongPress}
      style={styles.button}
    >
      <Animated.View style={[styles.halo, { opacity: depth }]} />
      <Animated.View style={[styles.icon, { transform: [{ scale }] }]}>
        {Icon && <Icon {...size} fill={iconColor} />}
      </Animated.View>
      {label && (
        <Text
          value={label}
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[styles.label, isTight && styles.alone, { color: textColor, opacity: isTight && !isFocused ? 0 : 1 }]}
        />
      )}
    </Pressable>
  );
}
