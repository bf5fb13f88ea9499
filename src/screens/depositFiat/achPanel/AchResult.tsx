import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AchOrderResult, OfferedPromotion } from '../../../api';
import { ParsedText, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import {
  type CreditFacts,
  creditOf,
  getContentError,
  getSplitAmountStr,
  isSuccess,
  type PaidOrder,
  sumOf,
} from './results';

interface AchResultProps extends CreditFacts {
  results: AchOrderResult[];
  order: PaidOrder;
  /** Percent a year of the best term. */
  maxTermRate: number | string;
  promotion?: OfferedPromotion;
}

const usualRate = 4;

/** What became of each transfer. */
export const Lines = ({ of }: { of: string[] }) => (
  <View style={styles.lines}>
    {of.map((line) => (
      <ParsedText key={line} parse={[{ pattern: /^[^(]+/, style: styles.transfer }]} style={styles.line}>
        {line}
      </ParsedText>
    ))}
  </View>
);

function DepositResult({ results, order, maxTermRate, promotion, ...facts }: AchResultProps) {
  const credit = creditOf(results, facts);
  const values = {
    amount: Utils.formatMoneyByLocale(order.amount),
    inst_cred_limit: Utils.formatMoneyByLocale(credit),
    max_interest_rate: maxTermRate,
    rate: promotion?.rate ?? usualRate,
  };
  const texts = 'invest.linked_bank.deposit_larger_5000';
  if (results.every(isSuccess)) {
    return (
      <>
        <Text
          value={credit.gt(0) ? `${texts}.confirm_success` : 'deposit_fiat.success_later'}
          i18nParams={values}
          style={styles.text}
        />
        <Text value={`${texts}.confirm_note_success`} style={styles.note} />
      </>
    );
  }
  const unsuccessful_amount = sumOf(results.filter((result) => !isSuccess(result))).toFixed();
  return (
    <>
      <Text value={`${texts}.confirm_error_1`} i18nParams={values} style={styles.text} />
      <Lines of={getContentError(results, order)} />
      {results.some(isSuccess) && (
        <>
          {credit.gt(0) && <Text value={`${texts}.confirm_error_2`} i18nParams={values} style={styles.text} />}
          <Text value={`${texts}.confirm_error_3`} style={styles.note} />
          <Text value={`${texts}.confirm_error_4`} i18nParams={{ unsuccessful_amount }} style={styles.text} />
        </>
      )}
    </>
  );
}

function InvestResult({ results, order }: AchResultProps) {
  const texts = 'invest.linked_bank.invest_larger_5000';
  const begun = results.filter(({ instant_credit }) => Number(instant_credit) > 0).map(({ amount }) => amount);
  const credit = begun.length > 0 && (
    <>
      <Text value={`${texts}.instant_credit_1`} style={styles.text} />
      <Lines of={getSplitAmountStr(begun, order)} />
      <Text value={`${texts}.instant_credit_2`} style={styles.note} />
    </>
  );
  const note = <Text value={`${texts}.confirm_note`} style={styles.note} />;
  if (results.every(isSuccess)) {
    return (
      <>
        <Text value={`${texts}.confirm_success`} style={styles.text} />
        {credit || note}
      </>
    );
  }
  return (
    <>
      <Text value={`${texts}.confirm_error_1`} style={styles.text} />
      <Lines of={getContentError(results, order)} />
      {credit}
      <Text value={`${texts}.confirm_error_2`} style={styles.text} />
      {note}
    </>
  );
}

/** What became of an order that was paid from a linked bank, for an alert. */
export function getContentACHProcess(props: AchResultProps): { content: ReactElement; alertType: 'success' | 'fail' } {
  const { results, order } = props;
  const isUnexplained = results.length === 1 && results[0]?.code === 'unexpected_error';
  const Result = (order.term ?? 0) > 0 ? InvestResult : DepositResult;
  return {
    alertType: results.every(isSuccess) ? 'success' : 'fail',
    content: isUnexplained ? (
      <Text value="invest.linked_bank.not_split_amount_error" style={[styles.text, styles.centred]} />
    ) : (
      <Result {...props} />
    ),
  };
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 22 },
  centred: { textAlign: 'center' },
  note: {
    marginTop: 10,
    fontFamily: fontFamily.primary.italic,
    fontSize: 13,
    lineHeight: 20,
    color: Colors.doveGray2,
  },
  lines: { rowGap: 6, marginVertical: 10 },
  line: { fontSize: 13, lineHeight: 19 },
  transfer: { fontFamily: fontFamily.primary.semiBold },
});
