import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';

interface CalendarHeaderProps {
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
export const CalendarHeader = ({ monthText, onPrev, onNext }: CalendarHeaderProps) => (
  <View style={styles.row}>
    <Step text="common.previous" onPress={onPrev} />
    <Text role="status" originalValue={monthText} style={styles.month} />
    <Step text="common.next" onPress={onNext} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  step: { minWidth: 70, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  stepText: { fontFamily: fontFamily.primary.bold, fontSize: 15, color: '#BFBFBF' },
  month: { flex: 1, textAlign: 'center', fontFamily: fontFamily.primary.bold, fontSize: 17, color: Colors.white },
});
