/*
 * Tells a customer how to pay an order by Zelle, or why Zelle is closed for it. The order supplies
 * amount and reference, the list of Zelle entries supplies the recipient, and the payment method
 * decides which of the two views is drawn. The caller has already turned away orders without a
 * reference or a positive amount, so neither is checked again here.
 */
import { View } from 'react-native';
import type { BankEntry, BuyOrder } from '../../../api';
import { DepositFiatConfirmItem, Link, Text } from '../../../components';
import { t } from '../../../i18n';
import { openLink } from '../../../platform/openLink';
import { useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import type { DepositPaymentMethod } from '../methods';
import { DepositStyle as shared } from '../parts/DepositStyle';
import { NextSteps } from '../parts/NextSteps';
import { entryOf } from './wireDetails';

interface DepositFiatZelleProps {
  /** Where Zelle payments go. */
  zelleInfo: BankEntry[];
  buyOrder: BuyOrder;
  /**
   * Carries the server's verdict: `available` chooses the view, `code` and `limit` the
   * explanation.
   */
  paymentMethod: DepositPaymentMethod;
}

/**
 * `void` drops the promise, so the press handler returns nothing and nobody waits for the link to
 * open.
 */
const openAchGuide = () => void openLink(Utils.getArticleLink('how-to-link-your-bank-account'));

/** Rules about the customer, and not about the amount. */
const personalCodes: unknown[] = ['system', 'user', 'membership'];

function Unavailable({ method: { code, limit } }: { method: DepositPaymentMethod }) {
  // A lower amount wouldn't help with these codes, so the text names no limit and offers no other
  // way. The list is typed as unknown so that `includes` accepts whatever type `code` has.
  if (personalCodes.includes(code)) return <Text value="invest.zelle.unavailable" style={shared.text} />;
  // Reached with every other code, and also with none: the limit is named, and linking a bank is
  // suggested instead.
  return (
    <View>
      <Text
        value="invest.zelle.excess_limit_2000"
        i18nParams={{ amount: Utils.formatCurrencyByLocale(limit) }}
        style={shared.text}
      />
      <Link
        text="invest.zelle.link_setup"
        onPress={openAchGuide}
        containerStyle={shared.guide}
        style={[shared.text, shared.link]}
      />
    </View>
  );
}

/** Where a customer sends the dollars of an order by Zelle. */
export function DepositFiatZelle({ zelleInfo, buyOrder, paymentMethod }: DepositFiatZelleProps) {
  // Hooks must run in the same order on every render, so this one stays above the early return.
  const wrapping = useWrapping();
  // Only an explicit false closes Zelle; a missing `available` counts as open, just as in
  // `isUsable`. A closed method can still arrive here, because `chooseMethods` keeps the one that
  // an order was placed with.
  if (paymentMethod.available === false) return <Unavailable method={paymentMethod} />;
  const { ref_number } = buyOrder;
  // Read once for both the row and the steps, so the two can't name different recipients. It is ''
  // when the list has no such entry.
  const email = entryOf(zelleInfo, 'email');
  return (
    <View>
      <View style={shared.facts}>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.zelle.amount" value={Utils.formatCoins(buyOrder.amount, 'USD')} />
          <DepositFiatConfirmItem label="invest.zelle.your_ref" value={ref_number} isCopy />
        </View>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.zelle.send_to" value={email} isCopy />
        </View>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.zelle.full_name" value={entryOf(zelleInfo, 'account_name')} />
          <DepositFiatConfirmItem label="invest.zelle.type" value={entryOf(zelleInfo, 'account_type')} />
        </View>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.zelle.interest" value="4%" />
          <DepositFiatConfirmItem label="invest.zelle.term" value={t('deposit_fiat.no_fixed_term')} />
        </View>
      </View>
      <NextSteps
        title="deposit_fiat.zelle_steps.title"
        steps={['deposit_fiat.zelle_steps.open', 'deposit_fiat.zelle_steps.send', 'deposit_fiat.zelle_steps.reference']}
        values={{ amount: Utils.formatMoneyByLocale(buyOrder.amount), email, ref_number }}
      />
      <Text value="invest.confirm_usd.note" style={shared.noteText} />
    </View>
  );
}
