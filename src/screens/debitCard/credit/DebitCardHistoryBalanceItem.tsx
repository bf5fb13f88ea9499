import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CardCredit } from '../../../api';
import { Images } from '../../../assets/images';
import { Text, Tooltips } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t, tText } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { CREDIT_STATUS, dollarsOf, getTotalCredit } from './creditRules';
import { PaymentSheet } from './PaymentSheet';

const usd = (value: CardCredit['amount']) => Utils.formatCoins(dollarsOf(value), 'USD');

/** What the credit costs, or until when it costs nothing. */
function Terms({ credit }: { credit: CardCredit }) {
  const isOverdue = credit.status === CREDIT_STATUS.overdue;
  if (isOverdue || (credit.status === CREDIT_STATUS.paid && dollarsOf(credit.paid_interest_amount).gt(0))) {
    const date = Utils.formatDate(credit.due_date);
    const paid = usd(credit.paid_interest_amount);
    const due = usd(credit.paying_interest_amount);
    // The sentence breaks before the amount, and not within.
    const values = { amount: usd(credit.interest_amount).replace(' ', '\u00a0') };
    return (
      <View style={styles.terms}>
        <Text value="credit.overdue_interest" i18nParams={values} style={styles.overdue} />
        {isOverdue && (
          // Only its mark is pressed: the rest of the row pays.
          <Tooltips
            theme="dark"
            label="credit.overdue_interest"
            labelValues={values}
            iconCustom={<Images.icQuestion width={14} height={14} fill="#EF990B" />}
            btnStyle={styles.mark}
            des={t('credit.overdue_interest_desc', { paid, due, date })}
            desParse={['1%', date].filter(Boolean).map((pattern) => ({ pattern, style: styles.bold }))}
          />
        )}
      </View>
    );
  }
  return (
    <View style={styles.terms}>
      <Text originalValue="0%" style={styles.rate} />
      <Text
        value="credit.term"
        i18nParams={{ term: Utils.calculateTerm(credit.term ?? 0), date: Utils.calculateTermEnd(credit.due_date) }}
        style={styles.term}
      />
    </View>
  );
}

/** One credit of the card. What isn't paid back yet can be paid here. */
export function DebitCardHistoryBalanceItem({ item }: { item: CardCredit }) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const wrapping = useWrapping();
  const isPaid = item.status === CREDIT_STATUS.paid;
  const amount = isPaid ? dollarsOf(item.paid_amount).toNumber() : getTotalCredit(item);
  return (
    <LinearGradient colors={['#0F0F0F', '#141414']} style={[styles.row, wrapping]}>
      {!isPaid && (
        // Under the explanation, which is a button of its own.
        <Pressable
          role="button"
          aria-label={`${tText('credit.pay_now')}: ${usd(amount)}`}
          onPress={() => sheet.current?.open()}
          style={({ pressed }) => [StyleSheet.absoluteFill, styles.press, pressed && styles.pressed]}
        />
      )}
      <View style={[styles.about, wrapping && styles.whole]}>
        <Text originalValue={usd(amount)} numberOfLines={1} adjustsFontSizeToFit style={styles.amount} />
        <Terms credit={item} />
      </View>
      {isPaid ? (
        <Text originalValue={Utils.formatDate(item.updated_at, 'hh:mm A')} style={styles.time} />
      ) : (
        <LinearGradient colors={['#0466D7', '#0344E6']} style={styles.pill}>
          <Text value="credit.pay_now" style={styles.pillText} />
        </LinearGradient>
      )}
      {!isPaid && (
        <PaymentSheet
          sheet={sheet}
          id={item.id}
          summary={{
            amount: dollarsOf(item.amount).toNumber(),
            interest_amount: dollarsOf(item.interest_amount).toNumber(),
            paid_amount: dollarsOf(item.paid_amount).toNumber(),
            paid_interest_amount: dollarsOf(item.paid_interest_amount).toNumber(),
          }}
        />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginHorizontal: MainHorizontal,
    marginBottom: 8,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 16,
  },
  press: { borderRadius: 16 },
  pressed: { backgroundColor: '#FFFFFF14' },
  about: { flex: 1, rowGap: 6, pointerEvents: 'box-none' },
  whole: { flexBasis: '100%' },
  amount: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    lineHeight: 20,
    color: Colors.white,
    pointerEvents: 'none',
  },
  overdue: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: '#EF990B', pointerEvents: 'none' },
  /** Large enough for a finger. */
  mark: { margin: -6, padding: 6 },
  bold: { fontFamily: fontFamily.primary.bold },
  terms: { flexDirection: 'row', alignItems: 'center', columnGap: 8, pointerEvents: 'box-none' },
  rate: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 11,
    pointerEvents: 'none',
    color: '#7FE3B8',
    backgroundColor: '#12382B',
  },
  term: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: Colors.cadetBlue, pointerEvents: 'none' },
  time: { fontSize: 12, color: Colors.cadetBlue },
  pill: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 16, pointerEvents: 'none' },
  pillText: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, color: Colors.white },
});
