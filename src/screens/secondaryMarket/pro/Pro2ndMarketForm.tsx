/*
 * Shows the chosen offer with its amount, end, rate and days next to the customer's balance, and a
 * button to go on. It buys nothing itself: the button calls `onInvest`, and the owner of the sheet
 * decides what comes next. The balance comes from the `useDollars` hook rather than from the
 * owner.
 */
import { View } from 'react-native';
import type { VoidOrder } from '../../../api';
import { FilledButton, Text } from '../../../components';
import { NotifyKYC } from '../../../features';
import { type TextKey, t } from '../../../i18n';
import { Utils } from '../../../utils';
import { daysOf, fullRate, sizeOf } from '../purchase/offer';
import { useDollars } from '../purchase/usePurchase';
import { ProStyle as styles } from './ProStyle';

/**
 * `label` is a key that is translated, `value` a finished string that is shown as it is.
 */
const ProItem = ({ label, value }: { label: TextKey; value: string }) => (
  <View style={styles.row}>
    <Text value={label} style={styles.rowLabel} />
    <Text originalValue={value} style={styles.rowValue} />
  </View>
);

interface Pro2ndMarketFormProps {
  offer: VoidOrder;
  /**
   * Called by the button inside `NotifyKYC`; the owner asks for a confirmation before it orders.
   */
  onInvest: () => void;
  /**
   * Handed to `NotifyKYC` as its `onPress`, so the sheet gets out of the way when the customer
   * follows that notice.
   */
  onClose: () => void;
}

/** An offer in its sheet, with the button that buys it. */
export function Pro2ndMarketForm({ offer, onInvest, onClose }: Pro2ndMarketFormProps) {
  const balance = useDollars();
  return (
    <View style={styles.form}>
      <Text value="pro.secondary_market.title" style={styles.tag} />
      <Text originalValue={`${t('common.amount')} ${sizeOf(offer)}`} style={styles.amount} />
      <Text
        value="pro.secondary_market.ends"
        i18nParams={{ days: daysOf(offer), date: Utils.formatDate(offer.due_date) }}
        style={styles.ends}
      />
      <ProItem label="pro.invest.interest" value={fullRate(offer.rate)} />
      <ProItem label="pro.invest.term_days" value={daysOf(offer)} />
      <ProItem label="common.available_balance" value={Utils.formatCoins(balance, 'USD')} />
      <NotifyKYC onPress={onClose}>
        <FilledButton title="pro.invest.title" btnType="success" corner={10} style={styles.invest} onPress={onInvest} />
      </NotifyKYC>
    </View>
  );
}
