import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type CardCreditPayment, type CardCreditPaymentItem, useCardPaymentItems } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, BottomSheetModal, HeaderModalTitle, LoadFailed, Text } from '../../../components';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { dollarsOf } from './creditRules';

const usd = (value: CardCreditPayment['amount']) => Utils.formatCoins(dollarsOf(value), 'USD');

const Line = ({ cells, isHeading }: { cells: string[]; isHeading?: boolean }) => (
  <View style={styles.line}>
    {cells.map((cell, column) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
      <Text key={column} value={cell} style={[styles.cell, isHeading && styles.heading]} />
    ))}
  </View>
);

const cellsOf = ({ amount, rate, due_date }: CardCreditPaymentItem) => [
  usd(amount),
  `${Utils.formatMoneyByLocale(dollarsOf(rate))}%`,
  Utils.formatDate(due_date),
];

/** What a payment went to. The last answer stays until a newer one is there. */
function PaidCredits({ id }: Pick<CardCreditPayment, 'id'>) {
  const items = useCardPaymentItems(id, moveNextLayout);
  if (!items.data) {
    return items.failed ? (
      <LoadFailed theme="dark" onRetry={() => void items.reload()} />
    ) : (
      <View style={styles.waiting}>
        <ActivityIndicator color={Colors.white} />
      </View>
    );
  }
  return (
    <View style={styles.table}>
      <Line isHeading cells={['common.amount', 'credit.rate', 'credit.due_date']} />
      {items.data.map((item) => (
        <Line key={item.id} cells={cellsOf(item)} />
      ))}
    </View>
  );
}

/** One payment, and in its sheet the credits that it paid back. */
export function CreditHistoryPaid({ item }: { item: CardCreditPayment }) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  return (
    <>
      <Pressable
        role="button"
        onPress={() => sheet.current?.open()}
        style={({ pressed }) => [styles.press, pressed && styles.pressed]}
      >
        <LinearGradient colors={['#0F0F0F', '#141414']} style={styles.row}>
          <Text originalValue={usd(item.amount)} numberOfLines={1} style={styles.amount} />
          <Text originalValue={Utils.formatDate(item.created_at, 'hh:mm A')} style={styles.time} />
          <Images.icArrowNext3 width={8} height={14} stroke={Colors.cadetBlue} />
        </LinearGradient>
      </Pressable>
      <BottomSheetModal ref={sheet} theme="dark" label="credit.paid_for">
        <HeaderModalTitle badgeTitle="credit.transaction" title="credit.paid_for" />
        <PaidCredits id={item.id} />
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  press: { marginHorizontal: MainHorizontal, marginBottom: 8 },
  pressed: { opacity: 0.7 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 8,
  },
  amount: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 16, color: Colors.white },
  time: { fontSize: 12, color: Colors.cadetBlue },
  waiting: { padding: 30, alignItems: 'center' },
  table: { paddingHorizontal: MainHorizontal, paddingTop: 16, paddingBottom: 20 },
  line: {
    flexDirection: 'row',
    columnGap: 8,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: '#222222',
  },
  cell: { flex: 1, fontSize: 13, color: Colors.white },
  heading: { fontSize: 11, textTransform: 'uppercase', color: '#8F92A1' },
});
