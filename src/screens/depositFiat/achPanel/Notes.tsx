import { View } from 'react-native';
import { ParsedText, Text } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import { DepositFiatPlaidStyle as styles } from './DepositFiatPlaidStyle';

/** A text whose lines begin with a dot or a number: the mark stands in the margin. */
const Points = ({ of, isStrong = false }: { of: TextKey; isStrong?: boolean }) =>
  t(of)
    .split('\n')
    .map((line) => {
      const [, mark = '', text = line] = /^(⋅|\d+\.) (.*)$/.exec(line) ?? [];
      return (
        <View key={line} style={styles.point}>
          <Text originalValue={mark === '⋅' ? '•' : mark} style={[styles.text, styles.mark]} />
          <Text originalValue={text} style={[styles.text, styles.pointText, isStrong && styles.strong]} />
        </View>
      );
    });

/** The rules of transfers from banks, and what it costs to break them. */
export const Notes = () => (
  <>
    <View style={styles.notes}>
      <Text value="deposit_fiat.plaid_note_label" style={styles.label} />
      <Points of="deposit_fiat.plaid_note_desc" />
    </View>
    <View style={[styles.notes, styles.attention]}>
      <Text value="deposit_fiat.plaid_attention_label" style={[styles.label, styles.attentionLabel]} />
      <ParsedText
        parse={[{ pattern: 'sufficient funds within at least the next 48 hours', style: styles.strong }]}
        style={styles.text}
      >
        {t('deposit_fiat.plaid_attention_desc')}
      </ParsedText>
      <Points of="deposit_fiat.plaid_attention_range" isStrong />
    </View>
  </>
);

/** What a customer agrees to. */
export const Terms = () => (
  <View style={styles.terms}>
    <Text value="invest.linked_bank.note_right_label_1" style={styles.label} />
    <Points of="invest.linked_bank.note_right_value_1" />
  </View>
);
