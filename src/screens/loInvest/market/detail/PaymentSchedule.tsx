/*
 * Draws a loan's payments as a row of cards, one for each payment in the order given. The window's
 * width decides the size of a card: a lone one fills the page, while several are narrower, which
 * leaves part of the next in view. An empty list gives a line of text instead.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LoanPayment } from '../../../../api';
import { ScrollRow, Text, Tooltips } from '../../../../components';
import { LOAN_PAYMENT_STATUS, rowOf } from '../../../../tables';
import { Colors, MainHorizontal } from '../../../../theme';
import { Utils } from '../../../../utils';
import { LOManualInvestDetailItem } from '../parts/Figures';
import { LOManualInvestDetailStyle } from '../parts/FiguresStyle';

/**
 * Only an exact zero becomes "-"; negative amounts still go to the formatter.
 */
const money = (dollars: number) => (dollars === 0 ? '-' : Utils.formatDollars(dollars));
/**
 * Adds principal and interest and rounds to the cent, since binary fractions drift: 0.1 + 0.2
 * gives 0.30000000000000004, which comes out as 0.3.
 */
const total = ({ scheduled_amount, scheduled_interest_amount }: LoanPayment) =>
  Math.round((scheduled_amount + scheduled_interest_amount) * 100) / 100;

/**
 * The total is worked out here, while `payment.amount` is shown as it came. The width is handed in
 * because it depends on how many payments there are.
 */
const Payment = ({ payment, width }: { payment: LoanPayment; width: number }) => (
  <View style={[styles.card, { width }]}>
    <LOManualInvestDetailItem label="lo_detail.scheduled_at" value={Utils.formatDate(payment.scheduled_at)} />
    <LOManualInvestDetailItem label="lo_detail.scheduled_amount" value={money(payment.scheduled_amount)} />
    <LOManualInvestDetailItem
      label="lo_detail.scheduled_interest_amount"
      value={money(payment.scheduled_interest_amount)}
    />
    <LOManualInvestDetailItem label="lo_detail.scheduled_total_amount" value={money(total(payment))} />
    <LOManualInvestDetailItem label="lo_detail.scheduled_payment_amount" value={money(payment.amount)} />
    <LOManualInvestDetailItem label="lo_detail.scheduled_payment_date" value={Utils.formatDate(payment.paid_date)} />
    <LOManualInvestDetailItem
      label="lo_detail.scheduled_status"
      value={rowOf(LOAN_PAYMENT_STATUS, payment.payment_status) ?? ''}
    />
  </View>
);

/** What the borrower pays, and has paid: a card for each time. */
export function PaymentSchedule({ payments }: { payments: LoanPayment[] }) {
  // The window less both side margins, worked out anew when the window changes. With several
  // payments a page of 350 gives cards of 301 (86%), and one of 400 would give 344 but stops at
  // 320.
  const page = useWindowDimensions().width - 2 * MainHorizontal;
  return (
    <View style={LOManualInvestDetailStyle.section}>
      <Tooltips
        label="lo_detail.title_payment_schedule"
        des="lo.help.payment_schedule"
        labelStyle={styles.heading}
        iconWidth={16}
        iconHeight={16}
      />
      {payments.length === 0 ? (
        <Text value="account_activity.empty" style={styles.empty} />
      ) : (
        <ScrollRow contentContainerStyle={styles.row}>
          {payments.map((payment, at) => (
            <Payment
              // biome-ignore lint/suspicious/noArrayIndexKey: a payment is known by its place
              key={at}
              payment={payment}
              width={payments.length === 1 ? page : Math.min(page * 0.86, 320)}
            />
          ))}
        </ScrollRow>
      )}
    </View>
  );
}

/**
 * The shared heading is flattened before it is spread, and the zero margin must follow the spread
 * to win over the heading's own.
 */
const styles = StyleSheet.create({
  heading: { ...StyleSheet.flatten(LOManualInvestDetailStyle.heading), marginBottom: 0 },
  row: { columnGap: 12, paddingVertical: 12 },
  card: { borderRadius: 10, padding: 15, backgroundColor: Colors.white, boxShadow: '0 2px 8px #13182b17' },
  empty: { marginVertical: 24, textAlign: 'center', color: Colors.fuscousGray },
});
