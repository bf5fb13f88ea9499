import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../../../components';
import { t } from '../../../../i18n';
import { Colors, fontFamily } from '../../../../theme';
import { SOURCE, type Source } from './rules';

const sources = [
  { source: SOURCE.PAIR_BALANCE, label: 'short_selling_repayment.repay_by_pair_balance' },
  { source: SOURCE.COLLATERAL_BALANCE, label: 'short_selling_repayment.repay_by_collateral_balance' },
] as const;

interface SourceChoiceProps {
  source: Source;
  /** Practice coins there are none. */
  isTrial: boolean;
  onChange: (source: Source) => void;
}

/** By what is repaid. */
export const SourceChoice = ({ source: chosen, isTrial, onChange }: SourceChoiceProps) => (
  <View role="radiogroup" aria-label={t('short_selling_repayment.title')} style={styles.row}>
    {sources
      .filter(({ source }) => !isTrial || source === SOURCE.PAIR_BALANCE)
      .map(({ source, label }) => {
        const isChosen = source === chosen;
        return (
          <Pressable
            key={source}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(source)}
            style={({ pressed }) => [styles.choice, isChosen && styles.chosen, pressed && styles.pressed]}
          >
            <Text value={label} style={[styles.label, isChosen && styles.chosenLabel]} />
          </Pressable>
        );
      })}
  </View>
);

const styles = StyleSheet.create({
  // One below the other where a word would break.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  choice: {
    flexGrow: 1,
    flexBasis: 110,
    minHeight: 60,
    justifyContent: 'center',
    padding: 10,
    borderWidth: 1,
    borderColor: '#85878D',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.mariner, backgroundColor: '#EAF1FD' },
  pressed: { opacity: 0.6 },
  label: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: Colors.fuscousGray },
  chosenLabel: { fontFamily: fontFamily.primary.semiBold, color: '#1B4FB5' },
});
