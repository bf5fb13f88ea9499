import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { tText } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

interface FilterPillProps {
  /** A text key, or the text itself. */
  label: string;
  isChosen: boolean;
  /** A checkbox stands for itself, of radio buttons one is chosen. */
  role: 'checkbox' | 'radio';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const [blue, grey] = [['#0466D7', '#0344E6'] as const, ['#F8FAFB', '#F8FAFB'] as const];

/** One choice of a filter. */
export const FilterPill = ({ label, isChosen, role, onPress, style }: FilterPillProps) => (
  <Pressable
    role={role}
    aria-checked={isChosen}
    aria-label={tText(label)}
    hitSlop={{ top: 2, bottom: 2 }}
    onPress={onPress}
    style={({ pressed }) => [styles.frame, style, pressed && styles.pressed]}
  >
    <LinearGradient colors={isChosen ? blue : grey} style={styles.pill}>
      <Text value={label} numberOfLines={2} style={[styles.label, isChosen && styles.chosen]} />
    </LinearGradient>
  </Pressable>
);

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden' },
  pressed: { opacity: 0.7 },
  pill: { minHeight: 40, paddingHorizontal: 8, paddingVertical: 4, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: fontFamily.primary.medium, fontSize: 13, textAlign: 'center', color: Colors.black },
  chosen: { color: Colors.white },
});
