/*
 * Lays out a month's name with a button on either side, and on narrow screens puts the name on a
 * line of its own above them. It keeps no state: the parent passes in the finished text and
 * changes the month in the two callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';

interface CalendarHeaderProps {
  /**
   * Already formatted and shown as it is, unlike the button texts, which are looked up by key.
   */
  monthText: string;
  onPrev: () => void;
  onNext: () => void;
}

const Step = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.step, pressed && BudgetingStyle.pressed]}>
    <Text value={text} style={styles.stepText} />
  </Pressable>
);

/** A month between the way to the one before and to the one after. */
export function CalendarHeader({ monthText, onPrev, onNext }: CalendarHeaderProps) {
  const isNarrow = useNarrow();
  // Built once and placed in one of two spots below. On a narrow screen it comes first, and the
  // full-width basis of `above` replaces the one `flex: 1` implies, so the wrapping row pushes
  // both buttons to the next line.
  const month = <Text role="status" originalValue={monthText} style={[styles.month, isNarrow && styles.above]} />;
  return (
    <View style={styles.row}>
      {isNarrow && month}
      <Step text="common.previous" onPress={onPrev} />
      {!isNarrow && month}
      <Step text="common.next" onPress={onNext} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  step: { minWidth: 70, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  stepText: { fontFamily: fontFamily.primary.bold, fontSize: 15, color: '#BFBFBF' },
  above: { flexBasis: '100%' },
  month: { flex: 1, textAlign: 'center', fontFamily: fontFamily.primary.bold, fontSize: 17, color: Colors.white },
});
