import { View } from 'react-native';
import { ParsedText, Text, Tooltips } from '../../../components';
import { t } from '../../../i18n';
import { openLink, writeToSupport } from '../../../platform/openLink';
import { EMAIL_SUPPORT } from '../../../tables';
import { Utils } from '../../../utils';
import { DepositFiatPlaidStyle as look } from './DepositFiatPlaidStyle';

const openGuide = () => void openLink(Utils.getArticleLink('how-to-avoid-ach-reversals'));

const steps = ['0', '5', '10', '15'] as const;

/** How deposits raise what may be deposited, and what takes it away again. */
const CreditScoreDesc = () => (
  <View style={look.explanation}>
    <Text value="deposit_fiat.credit_score.label_1" role="heading" style={look.heading} />
    <Text value="deposit_fiat.credit_score.desc_1" style={look.text} />
    <ParsedText
      parse={[{ pattern: 'a deposit limit of 30% of your available bank balance.', style: look.strong }]}
      style={[look.text, look.next]}
    >
      {t('deposit_fiat.credit_score.desc_1_2')}
    </ParsedText>
    <Text value="deposit_fiat.credit_score.desc_1_3" style={[look.text, look.next]} />
    <View style={look.table}>
      <View style={look.tableRow}>
        <Text value="deposit_fiat.credit_score.desc_1_4" style={[look.cell, look.tableHead]} />
        <Text value="deposit_fiat.credit_score.desc_1_5" style={[look.wideCell, look.tableHead]} />
      </View>
      {steps.map((step) => (
        <View key={step} style={look.tableRow}>
          <Text value={`deposit_fiat.credit_score.point_${step}`} style={[look.cell, look.strong]} />
          <Text value={`deposit_fiat.credit_score.point_${step}_desc`} style={look.wideCell} />
        </View>
      ))}
    </View>
    <Text value="deposit_fiat.credit_score.label_2" role="heading" style={look.heading} />
    <ParsedText
      parse={[
        { pattern: 'ACH reversal,', style: look.link, onPress: openGuide },
        { pattern: EMAIL_SUPPORT, style: look.link, onPress: writeToSupport },
        { pattern: 'Your account will also be suspended', style: look.strong },
      ]}
      style={look.text}
    >
      {t('deposit_fiat.credit_score.desc_2')}
    </ParsedText>
  </View>
);

/** The customer's points for transfers that went well. */
export const CreditScore = ({ score }: { score: number }) => (
  <Tooltips
    label="deposit_fiat.your_credit_score"
    labelValues={{ score }}
    labelStyle={look.score}
    des={<CreditScoreDesc />}
  />
);
