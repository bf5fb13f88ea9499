import { View } from 'react-native';
import { ParsedText, Text } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import { DepositFiatPlaidStyle as look } from './DepositFiatPlaidStyle';

/** A text whose lines begin with a dot or a number: the mark stands in the margin. */
const Points = ({ of, isStrong = false }: { of: TextKey; isStrong?: boolean }) =>
  t(of)
    .split('\n')
    .map((line) => {
      const [, mark = '', text = line] = /^(⋅|\d+\.) (.*)$/.exec(line) ?? [];
      return (
        <View key={line} style={look.point}>
          <Text originalValue={mark === '⋅' ? '•' : mark} style={[look.text, look.mark]} />
          <Text originalValue={text} style={[look.text, look.pointText, isStrong && look.strong]} />
        </View>
      );
    });

/** The rules of transfers from banks, and what it costs to break them. */
export const Notes = () => (
  <>
    <View style={look.notes}>
      <Text value="deposit_fiat.plaid_note_label" style={look.label} />
      <Points of="deposit_fiat.plaid_note_desc" />
    </View>
    <View style={[look.notes, look.attention]}>
      <Text value="deposit_fiat.plaid_attention_label" style={[look.label, look.attentionLabel]} />
      <ParsedText
        parse={[{ pattern: 'sufficient funds within at least the next 48 hours', style: look.strong }]}
        style={look.text}
      >
        {t('deposit_fiat.plaid_attention_desc')}
      </ParsedText>
      <Points of="deposit_fiat.plaid_attention_range" isStrong />
    </View>
  </>
);

/** What a customer agrees to. */
export const Terms = () => (
  <View style={look.terms}>
    <Text value="invest.linked_bank.note_right_label_1" style={look.label} />
    <Points of="invest.linked_bank.note_right_value_1" />
  </View>
);
