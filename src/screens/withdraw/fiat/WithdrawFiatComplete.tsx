/*
 * Tells the customer what follows once a dollar withdrawal has been accepted. The confirm screen
 * passes the platform's answer as route params, with two flags worked out there. Those flags bring
 * up tasks, while the profile decides whether the general details show and which history filter
 * opens.
 */
import { StyleSheet } from 'react-native';
import type { SellOrderResult } from '../../../api';
import { Body } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { BankStatementModal, DoneText, OrderDone } from '../../../features';
import { useProfile } from '../../../store';
import { AccountActivityFilters, AccountActivityTypes, NavigationEnumTypes as Route } from '../../../tables';

interface WithdrawFiatCompleteParams extends SellOrderResult {
  needVerifyEmail: boolean;
  /** It leaves from the account at the custodian, who sends a link first. */
  isCustodians?: boolean;
}

/** What happens next with dollars that have been sent off. */
export function WithdrawFiatComplete({ navigation, route }: ScreenProps<WithdrawFiatCompleteParams>) {
  // The bank statement block needs both the duplicate flag and an id, because the modal is tied to
  // that order.
  const { id, needVerifyEmail, isCustodians, is_duplicated_bank } = route.params;
  const profile = useProfile();
  // The strict comparison makes a profile that isn't loaded count as needing no link, so the three
  // general details show.
  const needsLink = profile?.WithdrawConfirmedEmailOn === true;

  // With a link still to be followed, history opens on open orders; otherwise on the fiat filter.
  const goToHistory = () =>
    navigation.replace(Route.ACCOUNT_ACTIVITY, {
      activeTab: AccountActivityTypes.WITHDRAWALS,
      type: needsLink ? AccountActivityFilters.OPEN_ORDERS : AccountActivityFilters.FIAT,
    });

  return (
    <OrderDone title="withdraw_fiat.thank_you" onHistory={goToHistory}>
      {needVerifyEmail && <DoneText isTask value="withdraw_fiat.confirm_success_detail4" />}
      {isCustodians && <DoneText isTask value="withdraw_fiat.confirm_success_pt" />}
      {!needsLink && (
        <>
          <DoneText value="withdraw_fiat.confirm_success_detail1" />
          <DoneText value="withdraw_fiat.confirm_success_detail2" />
          <DoneText value="withdraw_fiat.confirm_success_detail3" />
        </>
      )}
      {is_duplicated_bank && id !== undefined && (
        <Body containerStyle={styles.statement}>
          <BankStatementModal reserverId={id} />
        </Body>
      )}
    </OrderDone>
  );
}

const styles = StyleSheet.create({
  statement: { flex: 0, flexGrow: 0, flexShrink: 0, flexBasis: 'auto', borderRadius: 20 },
});
