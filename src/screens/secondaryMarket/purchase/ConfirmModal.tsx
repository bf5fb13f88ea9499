import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { plainRate, type VoidOrder } from '../../../api';
import { FilledButton, ModalLayer, Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { ConfirmModalStyle as styles } from './ConfirmModalStyle';
import { datesOf, daysOf } from './offer';

interface ConfirmModalProps {
  isVisible: boolean;
  item?: Pick<VoidOrder, 'amount' | 'rate' | 'days' | 'created_at'>;
  /** The customer's dollars. */
  balance: number | string;
  /** The note above the buttons: a text key, or a ready piece of screen. */
  desc: ReactNode;
  onClose: () => void;
  onSubmit: () => void;
}

interface ValueProps {
  label: TextKey;
  value: string;
  isWide?: boolean;
}

const Value = ({ label, value, isWide }: ValueProps) => (
  <View style={[styles.cell, isWide && styles.wide, useNarrow() && styles.whole]}>
    <Text value={label} style={styles.label} />
    <Text originalValue={value} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
  </View>
);

/** The last look at what somebody is about to buy of another investor. It sends nothing itself. */
export function ConfirmModal({ isVisible, item = {}, balance, desc, onClose, onSubmit }: ConfirmModalProps) {
  const { amount, rate } = item;
  const [start, end] = datesOf(item);
  return (
    <ModalLayer visible={isVisible} label="pro.invest.invest_payment" motion="fade" onBackdropPress={onClose}>
      <View pointerEvents="box-none" style={styles.frame}>
        <ScrollView style={styles.card} showsVerticalScrollIndicator={false}>
          <View style={styles.body}>
            <Text role="heading" style={styles.title}>
              <Text value="pro.invest.invest_payment" style={styles.title} />
              {'\n'}
              <Text value="pro.invest.invest_confirm" style={[styles.title, styles.blue]} />
            </Text>
            <View>
              <Text value="common.available_balance" style={styles.label} />
              <Text
                originalValue={Utils.formatCoins(balance, 'USD')}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={styles.balance}
              />
            </View>
            {Number(amount) > 0 && (
              <View style={styles.row}>
                <Value label="pro.invest.amount" value={Utils.formatCoins(amount, 'USD')} isWide />
                <Value label="pro.invest.apr" value={`${plainRate(rate)}%`} />
                <Value label="pro.invest.term_days" value={daysOf(item)} />
              </View>
            )}
            <View style={styles.row}>
              <Value label="pro.invest.start_date" value={start} />
              <View style={styles.line} />
              <Value label="pro.invest.end_date" value={end} />
            </View>
          </View>
          <View style={styles.footer}>
            {typeof desc === 'string' ? <Text value={desc} style={styles.note} /> : desc}
            <View style={styles.buttons}>
              <FilledButton title="common.button.cancel" btnType="secondary" style={styles.button} onPress={onClose} />
              <FilledButton title="common.button.confirm" style={styles.button} onPress={onSubmit} />
            </View>
          </View>
        </ScrollView>
      </View>
    </ModalLayer>
  );
}
