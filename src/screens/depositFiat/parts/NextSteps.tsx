/*
 * Draws a heading and a numbered list from text keys. One set of values is handed to each step, so
 * a placeholder means the same in all of them. The numbers come from the position, starting at 1.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import type { TextKey, TextValues } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

interface NextStepsProps {
  title: TextKey;
  /**
   * A step's text key is also its React key, so it may stand in the list only once.
   */
  steps: TextKey[];
  /** What the steps name. */
  values?: TextValues;
}

/** What the customer does next, and what comes of it. */
export const NextSteps = ({ title, steps, values }: NextStepsProps) => (
  <View style={styles.box}>
    <Text value={title} role="heading" style={styles.title} />
    {steps.map((step, at) => (
      <View key={step} style={styles.step}>
        <View style={styles.number}>
          <Text originalValue={at + 1} maxFontSizeMultiplier={1.3} style={styles.numberText} />
        </View>
        <Text value={step} i18nParams={values} style={styles.text} />
      </View>
    ))}
  </View>
);

/**
 * The number grows with the system font by 1.3 at most: its line of 16 becomes 20.8 and still fits
 * the circle of 24.
 */
const styles = StyleSheet.create({
  box: { rowGap: 10, marginTop: 16 },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20 },
  step: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
  number: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#E6EEFC',
  },
  numberText: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, lineHeight: 16, color: Colors.mariner },
  text: { flex: 1, paddingTop: 2, fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
});
