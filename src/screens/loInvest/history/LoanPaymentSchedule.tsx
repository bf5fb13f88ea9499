import { StyleSheet, View } from 'react-native';
import { repaymentsUrl } from '../../../api';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import { MembershipHistoryStyle as columns } from '../../../components/lists/membershipHistory';
import type { ScreenProps } from '../../../components/pages/screen';
import { HistoryList } from '../../../features';
import type { HistoryItemProps } from '../../../features/history/historyList';
import { Colors, Spacing } from '../../../theme';
import { type Amount, Utils } from '../../../utils';

interface Payment {
  schedule_at?: string;
  /** Dollars. */
  amount?: Amount;
  /** As it is written. */
  interest?: string | number | null;
}

const Row = ({ item: { schedule_at, amount, interest } }: HistoryItemProps<Payment>) => (
  <View style={[columns.itemContainer, styles.row]}>
    <Text originalValue={Utils.calculateTermEnd(schedule_at)} style={columns.itemText} />
    <Text
      originalValue={Utils.formatCoins(amount, 'USD')}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={columns.itemText}
    />
    <Text originalValue={interest} style={[columns.itemText, styles.last]} />
  </View>
);

/** When the borrower of an investment repays what, and with how much interest. */
export const LoanPaymentSchedule = ({ route }: ScreenProps<{ id: number | string }>) => (
  <Wrapper bgImage={null} scrollEnabled={false} enabledAvoidKeyboard={false} style={{ backgroundColor: Colors.white }}>
    <HorizontalHeader title="loan_payment_schedule.title" />
    <View style={[columns.headerListContainer, styles.band]}>
      <Text value="loan_payment_schedule.date" style={columns.headerListTitle} />
      <Text value="loan_payment_schedule.principal" style={columns.headerListTitle} />
      <Text value="loan_payment_schedule.interest" style={[columns.headerListTitle, styles.last]} />
    </View>
    <HistoryList url={repaymentsUrl(route.params.id)} ItemComponent={Row} />
  </Wrapper>
);

const styles = StyleSheet.create({
  band: { borderBottomWidth: StyleSheet.hairlineWidth },
  row: { paddingVertical: Spacing.MainVertical },
  last: { textAlign: 'right' },
});
