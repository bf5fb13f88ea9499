/*
 * Shows the time left until one moment in a coloured box. The shared hook supplies the current
 * time and is handed onComplete; this component only subtracts and passes the rest to the units,
 * with smaller labels and no spacing in a narrow window.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { Units, useNowUntil } from '../../../components/cards/promotionCountDown';
import type { TextKey } from '../../../i18n';
import { Colors, useNarrow } from '../../../theme';

interface PromotionCountDown2Props {
  title?: TextKey;
  /** In milliseconds. */
  endDate: number;
  /** Once, when it has come. */
  onComplete?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Counts down to one moment. */
export function PromotionCountDown2(props: PromotionCountDown2Props) {
  const { title = 'gift_box.ends', endDate, onComplete, containerStyle } = props;
  const isNarrow = useNarrow();
  // Held at 0 once the moment has passed: with an end at 10,000 and a clock at 12,000 the
  // difference is -2,000, and the units get 0.
  const left = Math.max(0, endDate - useNowUntil(endDate, onComplete));
  return (
    <LinearGradient
      colors={['#491688', '#3C1178']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.box, containerStyle, isNarrow && styles.narrow]}
    >
      <Text value={title} style={styles.title} />
      <Units left={left} labelSize={isNarrow ? 7 : 9} spacing={isNarrow ? 0 : 5} labelColor="#D9C9F2" />
    </LinearGradient>
  );
}

/**
 * In a narrow window the last style in the list wins, so its margin of 6 replaces the one that
 * containerStyle brings.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 65,
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 10,
  },
  narrow: { marginHorizontal: 6, paddingHorizontal: 6 },
  title: { fontSize: 10, lineHeight: 14, letterSpacing: 0.8, textTransform: 'uppercase', color: Colors.white },
});
