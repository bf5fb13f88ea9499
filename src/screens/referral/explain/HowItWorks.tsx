/*
 * Lists the steps of a programme as numbered cards, with a note beneath. The caller gives text
 * keys and the values for them, and the numbers follow from the order of the keys.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { type TextKey, type TextValues, t } from '../../../i18n';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';

/**
 * The keys in data also tell the cards apart for React, so none may occur twice.
 */
interface HowItWorksProps {
  /** A text for each step. */
  data: TextKey[];
  /**
   * One set for all steps; the note gets noteValues instead.
   */
  values?: TextValues;
  note: TextKey;
  noteValues?: TextValues;
}

/** A programme in numbered steps. */
export function HowItWorks({ data, values, note, noteValues }: HowItWorksProps) {
  // On a narrow screen the number stands above its text. The text then does without flex, which in
  // a column would act on its height instead of its width.
  const isNarrow = useNarrow();
  return (
    <View>
      <View style={ReferralStyle.bar} />
      <Text role="heading" value="referral.how_it_work.title" style={ReferralStyle.sectionTitle} />
      <View style={styles.steps}>
        {data.map((key, index) => (
          <View key={key} style={[ReferralStyle.card, styles.step, isNarrow && styles.stacked]}>
            <View style={styles.disc}>
              <Text originalValue={index + 1} maxFontSizeMultiplier={1.4} style={styles.number} />
            </View>
            <Text originalValue={t(key, values)} style={[styles.text, !isNarrow && styles.beside]} />
          </View>
        ))}
      </View>
      <Text originalValue={t(note, noteValues)} style={styles.note} />
    </View>
  );
}

/**
 * A radius of half the width makes the disc round. The number grows with the system's font size by
 * 1.4 at most, from 22 to 30.8, and so stays within the 50 of the disc.
 */
const styles = StyleSheet.create({
  steps: { marginTop: 18, gap: 10 },
  step: { minHeight: 100, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  disc: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.mariner,
  },
  number: { fontFamily: fontFamily.primary.bold, fontSize: 22, lineHeight: 28, color: Colors.white },
  stacked: { flexDirection: 'column', gap: 10 },
  beside: { flex: 1 },
  text: { fontSize: 15, lineHeight: 21 },
  note: {
    marginTop: 16,
    fontFamily: fontFamily.primary.italic,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: Colors.doveGray2,
  },
});
