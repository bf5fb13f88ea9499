/*
 * Shows the customer's score in a label, with a longer explanation handed to Tooltips. The
 * explanation is put together from translated texts, among them a table built from steps. Some
 * phrases are made bold or tappable by patterns that repeat the English wording, so a text that is
 * worded differently loses that style or link: text and pattern must change together.
 */
import { View } from 'react-native';
import { ParsedText, Text, Tooltips } from '../../../components';
import { t } from '../../../i18n';
import { openLink, writeToSupport } from '../../../platform/openLink';
import { EMAIL_SUPPORT } from '../../../tables';
import { Utils } from '../../../utils';
import { DepositFiatPlaidStyle as styles } from './DepositFiatPlaidStyle';

/**
 * Drops the result of openLink, so that the press handler returns nothing.
 */
const openGuide = () => void openLink(Utils.getArticleLink('how-to-avoid-ach-reversals'));

/**
 * Each step makes two text keys: '5' becomes point_5 for the left cell and point_5_desc for the
 * right one. A new step therefore needs both texts. The order here is the order of the rows, and
 * as const keeps the steps as exact values instead of plain strings.
 */
const steps = ['0', '5', '10', '15'] as const;

/** How deposits raise what may be deposited, and what takes it away again. */
const CreditScoreDesc = () => (
  <View style={styles.explanation}>
    <Text value="deposit_fiat.credit_score.label_1" role="heading" style={styles.heading} />
    <Text value="deposit_fiat.credit_score.desc_1" style={styles.text} />
    <ParsedText
      parse={[{ pattern: 'a deposit limit of 30% of your available bank balance.', style: styles.strong }]}
      style={[styles.text, styles.next]}
    >
      {t('deposit_fiat.credit_score.desc_1_2')}
    </ParsedText>
    <Text value="deposit_fiat.credit_score.desc_1_3" style={[styles.text, styles.next]} />
    <View style={styles.table}>
      <View style={styles.tableRow}>
        <Text value="deposit_fiat.credit_score.desc_1_4" style={[styles.cell, styles.tableHead]} />
        <Text value="deposit_fiat.credit_score.desc_1_5" style={[styles.wideCell, styles.tableHead]} />
      </View>
      {steps.map((step) => (
        <View key={step} style={styles.tableRow}>
          <Text value={`deposit_fiat.credit_score.point_${step}`} style={[styles.cell, styles.strong]} />
          <Text value={`deposit_fiat.credit_score.point_${step}_desc`} style={styles.wideCell} />
        </View>
      ))}
    </View>
    <Text value="deposit_fiat.credit_score.label_2" role="heading" style={styles.heading} />
    <ParsedText
      parse={[
        { pattern: 'ACH reversal,', style: styles.link, onPress: openGuide },
        { pattern: EMAIL_SUPPORT, style: styles.link, onPress: writeToSupport },
        { pattern: 'Your account will also be suspended', style: styles.strong },
      ]}
      style={styles.text}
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
    labelStyle={styles.score}
    des={<CreditScoreDesc />}
  />
);
