import { View } from 'react-native';
import { ParsedText, Text } from '../../../components';
import { t } from '../../../i18n';
import { DepositFiatPlaidStyle as look } from './DepositFiatPlaidStyle';

/** The rules of transfers from banks, and what it costs to break them. */
export const Notes = () => (
  <View style={look.notes}>
    <Text value="deposit_fiat.plaid_note_label" style={look.label} />
    <Text value="deposit_fiat.plaid_note_desc" style={look.text} />
    <Text value="deposit_fiat.plaid_attention_label" style={[look.label, look.attention, look.next]} />
    <ParsedText
      parse={[{ pattern: 'sufficient funds within at least the next 48 hours', style: look.strong }]}
      style={look.text}
    >
      {t('deposit_fiat.plaid_attention_desc')}
    </ParsedText>
    <Text value="deposit_fiat.plaid_attention_range" style={[look.text, look.strong]} />
  </View>
);

/** What a customer agrees to. */
export const Terms = () => (
  <View style={look.notes}>
    <Text value="invest.linked_bank.note_right_label_1" style={look.label} />
    <Text value="invest.linked_bank.note_right_value_1" style={look.text} />
  </View>
);
