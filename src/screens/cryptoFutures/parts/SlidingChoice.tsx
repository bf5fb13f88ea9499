/*
 * Shows a radio group whose highlight slides to the chosen item. The parent owns the choice: a
 * press just calls onSelect, and the highlight moves once the new value comes back through the
 * props. The value gives an index, the index drives the animation, and the measured width turns it
 * into points.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { nativeDriver } from '../../../components/display/motion';
import { Colors, fontFamily } from '../../../theme';

interface SlidingChoiceProps<Value> {
  /** Names the choice for those who can't see it. */
  label: string;
  items: { value: Value; label: string }[];
  /**
   * Undefined, or a value that none of the items has, leaves the group without a highlight.
   */
  value: Value | undefined;
  onSelect: (value: Value) => void;
  /** From the top to the bottom of what lies under the chosen item. */
  colors: readonly [string, string];
  disabled?: boolean;
}

/**
 * Used by both the styles and the width calculation, which have to agree for the highlight to
 * cover an item exactly.
 */
const inset = 3;

/** A few choices side by side. What lies under the chosen one slides to the next. */
export function SlidingChoice<Value extends string | number>(props: SlidingChoiceProps<Value>) {
  const { label, items, value, onSelect, colors, disabled = false } = props;
  // Stays 0 until the first layout, and the highlight waits for it.
  const [width, setWidth] = useState(0);
  const index = items.findIndex((item) => item.value === value);
  // A track 306 wide with three items gives (306 - 6) / 3 = 100 for each. An empty list gives 0
  // instead of a division by zero.
  const share = items.length ? (width - 2 * inset) / items.length : 0;
  // Counts in items, not points, so a new width needs no new animation. It starts at the chosen
  // item, which keeps the first drawing from sliding.
  const [place] = useState(() => new Animated.Value(Math.max(index, 0)));
  useEffect(() => {
    // Without a chosen item the place is kept, and the next choice slides on from there.
    if (index < 0) return;
    Animated.timing(place, { toValue: index, duration: 250, useNativeDriver: nativeDriver }).start();
  }, [index, place]);

  return (
    <View
      role="radiogroup"
      aria-label={label}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      {index >= 0 && width > 0 && (
        <Animated.View
          pointerEvents="none"
          style={[styles.highlight, { width: share, transform: [{ translateX: Animated.multiply(place, share) }] }]}
        >
          <LinearGradient colors={colors} style={styles.ground} />
        </Animated.View>
      )}
      {items.map((item, at) => (
        <Pressable
          key={item.value}
          role="radio"
          aria-checked={at === index}
          disabled={disabled}
          onPress={() => onSelect(item.value)}
          style={({ pressed }) => [styles.item, pressed && styles.pressed]}
        >
          <Text
            originalValue={item.label}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.text, at === index && styles.chosen]}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', paddingHorizontal: inset, borderRadius: 10, backgroundColor: '#F0F2F5' },
  highlight: { position: 'absolute', top: inset, bottom: inset, left: inset },
  ground: { flex: 1, borderRadius: 8 },
  item: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 3 },
  pressed: { opacity: 0.6 },
  text: { fontFamily: fontFamily.primary.bold, fontSize: 13, lineHeight: 18, color: '#666A73' },
  chosen: { color: Colors.white },
});
