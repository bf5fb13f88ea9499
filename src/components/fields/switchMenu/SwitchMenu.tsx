import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { tText } from '../../../i18n';
import { Colors, fontFamily, Spacing, useDimensions, useNarrow } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { Text } from '../../display/text';

export interface SwitchMenuEntry {
  key: string;
  /** A text key, or the text itself. */
  title: string;
}

interface SwitchMenuProps {
  menus?: readonly SwitchMenuEntry[];
  /** The position of the active entry; below 0 none is. */
  activeMenu?: number;
  /** Told at the press: nothing is done any more with what was chosen before. The highlight follows `activeMenu`. */
  onSelectType?: (position: number) => void;
  disabled?: boolean;
  MenuWidth?: number;
  MenuHeight?: number;
  theme?: 'light' | 'dark';
  containerStyle?: StyleProp<ViewStyle>;
  menuContainerStyle?: StyleProp<ViewStyle>;
  tabTitleStyle?: StyleProp<TextStyle>;
  btnContainerActive?: StyleProp<ViewStyle>;
}

const looks = {
  dark: { bar: 'rgba(239,242,245, 0.1)', highlight: ['#1A6FD3', '#2A50D7'], title: Colors.cadetBlue },
  light: { bar: '#efefef', highlight: ['#004FE8', '#0021A7'], title: Colors.fuscousGray },
} as const;

const oneLine = { numberOfLines: 1, adjustsFontSizeToFit: true };
const edge = 3;
const smallestTarget = 44;

/** A few choices side by side, with a highlight that slides to the chosen one. */
export function SwitchMenu(props: SwitchMenuProps) {
  const { menus = [], activeMenu = 0, onSelectType, disabled = false, theme = 'dark', MenuHeight = 42 } = props;
  const half = (useDimensions().width - 2 * Spacing.MainHorizontal) / 2;
  // Large letters need the whole line, and long names two of them.
  const isNarrow = useNarrow();
  const MenuWidth = isNarrow ? 2 * half : (props.MenuWidth ?? half);
  const [position] = useState(() => new Animated.Value(activeMenu));
  const width = (MenuWidth - edge * menus.length) / (menus.length || 1);
  const look = looks[theme];

  useEffect(() => {
    if (activeMenu < 0) return undefined;
    const way = Animated.timing(position, { toValue: activeMenu, duration: 250, useNativeDriver: nativeDriver });
    way.start();
    return () => way.stop();
  }, [activeMenu, position]);

  const offset = position.interpolate({
    inputRange: [0, Math.max(menus.length - 1, 1)],
    outputRange: [0, Math.max(menus.length - 1, 0) * width],
    extrapolate: 'clamp',
  });
  const target = Math.max(MenuHeight, smallestTarget);

  return (
    <View style={[styles.frame, props.containerStyle]}>
      <View
        role="tablist"
        style={[
          styles.bar,
          { width: MenuWidth, [isNarrow ? 'minHeight' : 'height']: MenuHeight, backgroundColor: look.bar },
          props.menuContainerStyle,
        ]}
      >
        {activeMenu >= 0 && (
          <Animated.View style={[styles.highlight, { width, transform: [{ translateX: offset }] }]}>
            <LinearGradient colors={look.highlight} style={[styles.fill, props.btnContainerActive]} />
          </Animated.View>
        )}
        {menus.map((menu, index) => {
          const isActive = index === activeMenu;
          return (
            <Pressable
              key={menu.key}
              role="tab"
              aria-selected={isActive}
              disabled={disabled}
              onPress={() => !isActive && onSelectType?.(index)}
              style={({ pressed }) => [
                styles.entry,
                { width, [isNarrow ? 'minHeight' : 'height']: target },
                pressed && !isActive && styles.pressed,
              ]}
            >
              <Text
                value={menu.title}
                {...(!(isNarrow && /\s/.test(tText(menu.title))) && oneLine)}
                style={[styles.title, { color: isActive ? Colors.white : look.title }, props.tabTitleStyle]}
              />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  bar: { flexDirection: 'row', alignItems: 'center', padding: edge, borderRadius: 8 },
  highlight: { position: 'absolute', top: edge, bottom: edge, left: edge },
  fill: { flex: 1, borderRadius: 8 },
  entry: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  pressed: { opacity: 0.6 },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, textAlign: 'center' },
});
