/*
 * Draws a round gradient button from two pulsing layers inside one pressable. The halo fills the
 * whole area behind, and the smaller disc with the icon lies over it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pulse } from '../../display/motion/Pulse';

interface AnimatedButtonProps {
  onPress: () => void;
  /** What stands in its centre. */
  Icon: ReactNode;
  /** What a screen reader calls it. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `as const` makes this a tuple, which the gradient's `colors` type asks for.
 */
const blue = ['#002FC7', '#005AC8'] as const;
const fromLeft = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** A round button that breathes, with a halo around it. */
export const AnimatedButton = ({ onPress, Icon, label, style }: AnimatedButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.place, style, pressed && styles.pressed]}
  >
    <Pulse style={styles.halo}>
      <LinearGradient colors={blue} {...fromLeft} style={styles.fill} />
    </Pulse>
    <Pulse>
      <LinearGradient colors={blue} {...fromLeft} style={styles.button}>
        {Icon}
      </LinearGradient>
    </Pulse>
  </Pressable>
);

/**
 * Each radius is half its side: 35 for the halo's 70 and 31 for the disc's 62, so 4 units of halo
 * show all round. Another size passed through `style` needs new radii here.
 */
const styles = StyleSheet.create({
  place: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  halo: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  fill: { flex: 1, borderRadius: 35 },
  button: { width: 62, height: 62, borderRadius: 31, alignItems: 'center', justifyContent: 'center' },
});
