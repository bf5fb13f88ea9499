/*
 * Tells how many tickets a deposit earns, with the reckoning behind a tooltip. The same count goes
 * into the label and the explanation.
 */
import { StyleSheet, View } from 'react-native';
import type { OfferedPromotion } from '../../../api';
import { Tooltips } from '../../../components';
import { Colors, fontFamily, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { ticketsFor } from '../promotion';

interface PromotionTicketProps {
  promotion?: OfferedPromotion;
  /** Dollars. */
  amount?: number | string;
}

/** The lottery tickets that a deposit earns, if it earns any. */
export function PromotionTicket({ promotion, amount = 0 }: PromotionTicketProps) {
  // 25 dollars at 10 a ticket give 2. No running promotion, no price above zero or too small an
  // amount gives 0, and then nothing is drawn.
  const ticket = ticketsFor(amount, promotion);
  if (ticket === 0) return null;
  // The fallback only satisfies the types: without a promotion the count was 0.
  const { amount_per_ticket } = promotion ?? {};
  return (
    <View style={styles.line}>
      <Tooltips
        label="deposit_fiat.deposit_promotion_ticket"
        labelValues={{ ticket }}
        labelStyle={styles.label}
        des="deposit_fiat.deposit_promotion_ticket_desc"
        desValues={{ amount_per_ticket, amount: Utils.formatMoneyByLocale(amount), ticket }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 10 },
  label: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, color: readable(Colors.buttercup) },
});
