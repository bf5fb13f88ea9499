import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, useWrapping } from '../../../theme';
import { DateTimePicker, type DateTimePickerProps } from '../dateTimePicker';

interface DateRangeProps {
  from: DateTimePickerProps;
  to: DateTimePickerProps;
  style?: StyleProp<ViewStyle>;
}

/** The first and the last day, side by side, or one below the other where letters are large. */
export function DateRange({ from, to, style }: DateRangeProps) {
  const wrapping = useWrapping();
  const half = [styles.half, wrapping && styles.whole];
  return (
    <View style={[styles.row, wrapping, style]}>
      <View style={half}>
        <DateTimePicker label="lo_manual_invest.filter_from_date" containerStyle={styles.box} {...from} />
      </View>
      {!wrapping && <View style={styles.dash} />}
      <View style={half}>
        <DateTimePicker label="lo_manual_invest.filter_to_date" containerStyle={styles.box} {...to} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  half: { flex: 1 },
  whole: { flexBasis: '100%' },
  /** A day stays on one line of a small phone. */
  box: { paddingHorizontal: 10 },
  dash: { width: 10, height: 1, backgroundColor: Colors.silver3 },
});
