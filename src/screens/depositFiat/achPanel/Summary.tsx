/*
 * Sums up a deposit before it is ordered: a heading, the amount and the credit, then how the money
 * comes. One transfer gets a single sentence; several get their number and a list that can be
 * opened. The texts and the credit are worked out by singleDepositText and creditFor, and the
 * split is passed in, so nothing here decides about limits.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { AchLimits, OfferedPromotion } from '../../../api';
import { DepositFiatConfirmItem, Link, Text } from '../../../components';
import { useWrapping } from '../../../theme';
import { type Amount, Utils } from '../../../utils';
import { DepositStyle } from '../parts/DepositStyle';
import { DepositFiatPlaidStyle as styles } from './DepositFiatPlaidStyle';
import { getSplitAmountStr, type PaidOrder } from './results';
import { creditFor, singleDepositText } from './singleDepositText';

interface SummaryProps {
  buyOrder: PaidOrder;
  /** An amount for each transfer. */
  split: (number | string)[];
  limits?: AchLimits;
  promotion?: OfferedPromotion;
}

/**
 * Starts closed and keeps its state only while it is shown. The number of transfers is simply the
 * length of split.
 */
function Split({ buyOrder, split }: SummaryProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Text
        value="invest.linked_bank.deposit_larger_5000.confirm_1"
        i18nParams={{ number_transactions: split.length }}
        style={styles.text}
      />
      {isOpen &&
        getSplitAmountStr(split, buyOrder).map((line) => <Text key={line} originalValue={line} style={styles.line} />)}
      <Link
        text={isOpen ? 'invest.linked_bank.show_less' : 'invest.linked_bank.show_more'}
        onPress={() => setOpen(!isOpen)}
        containerStyle={styles.toggle}
        style={styles.link}
      />
    </View>
  );
}

/** What the deposit earns, and in how many transfers it comes. */
export function Summary(props: SummaryProps) {
  const { buyOrder, split, limits, promotion } = props;
  // Used only when split has at most one entry; an empty split gets this sentence too. With 5000
  // and 3000 the list takes its place.
  const { key, values } = singleDepositText(buyOrder, limits, promotion);
  // Decides the heading as well: only a credit above 0 gets the usual title, otherwise the one for
  // later. The rate in it falls back to 4 only when there is no promotion rate, so a rate of 0
  // would stay 0.
  const credit = creditFor(buyOrder.amount, limits);
  const dollars = (amount: Amount) => Utils.formatCoins(amount, 'USD');
  return (
    <View>
      <Text
        value={credit.gt(0) ? 'bank_info.confirm_linked_bank_title' : 'bank_info.confirm_linked_bank_title_later'}
        i18nParams={{ rate: promotion?.rate ?? 4 }}
        role="heading"
        level={1}
        style={styles.title}
      />
      <View style={[DepositStyle.facts, DepositStyle.confirmRow, useWrapping()]}>
        <DepositFiatConfirmItem label="deposit_fiat.amount" value={dollars(buyOrder.amount)} />
        <DepositFiatConfirmItem label="deposit_fiat.instant_credit" value={dollars(credit)} />
      </View>
      {split.length > 1 ? <Split {...props} /> : <Text value={key} i18nParams={values} style={styles.text} />}
    </View>
  );
}
