/*
 * Puts a reset and a calculate button side by side at equal width. Reset calls back to the owner
 * and is disabled while nothing has changed. Calculate has no handler of its own: it names the
 * form that it submits, so form must match the name that the calculator's form uses.
 */
import { StyleSheet, View } from 'react-native';
import { FilledButton } from '../../../../components';
import { getHeightBottomSpace, MainHorizontal, MainVertical } from '../../../../theme';

interface CalculatorButtonsProps {
  /** What is calculated with. */
  form: string;
  /** There is nothing to take back. */
  isUntouched: boolean;
  onReset: () => void;
}

/** What a calculator can do. */
export const CalculatorButtons = ({ form, isUntouched, onReset }: CalculatorButtonsProps) => (
  <View style={styles.buttons}>
    <View style={styles.button}>
      <FilledButton title="extension.reset" btnType="secondary" disabled={isUntouched} onPress={onReset} />
    </View>
    <View style={styles.button}>
      <FilledButton title="extension.calculate" submits={form} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    columnGap: 12,
    paddingHorizontal: MainHorizontal,
    paddingTop: MainVertical,
    paddingBottom: getHeightBottomSpace(),
  },
  button: { flex: 1 },
});
