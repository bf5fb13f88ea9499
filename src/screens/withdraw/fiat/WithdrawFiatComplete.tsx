import { StyleSheet, View } from 'react-native';
import type { SellOrderResult } from '../../../api';
import { Body, ConfirmationHeader, FilledButton, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { BankStatementModal } from '../../../features';
import type { TextKey } from '../../../i18n';
import { useCached } from '../../../store';
import { AccountActivityFilters, AccountActivityTypes, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, GlobalStyle, MainHorizontal } from '../../../theme';

interface WithdrawFiatCompleteParams extends SellOrderResult {
  needVerifyEmail: boolean;
}

const onTheWay: TextKey[] = [
  'withdraw_fiat.confirm_success_detail1',
  'withdraw_fiat.confirm_success_detail2',
  'withdraw_fiat.confirm_success_detail3',
];

/** What happens next with dollars that have been sent off. */
export function WithdrawFiatComplete({ navigation, route }: ScreenProps<WithdrawFiatCompleteParams>) {
  const { id, needVerifyEmail, is_duplicated_bank } = route.params;
  const profile = useCached('userProfile');
  const needsLink = profile?.WithdrawConfirmedEmailOn === true;

  const goToHistory = () =>
    navigation.replace(Route.ACCOUNT_ACTIVITY, {
      activeTab: AccountActivityTypes.WITHDRAWALS,
      type: needsLink ? AccountActivityFilters.OPEN_ORDERS : AccountActivityFilters.FIAT,
    });

  return (
    <Wrapper theme="dark">
      <ConfirmationHeader title="withdraw_fiat.thank_you" />
      <View style={styles.texts}>
        {needVerifyEmail && <Text value="withdraw_fiat.confirm_success_detail4" style={styles.strong} />}
        {profile?.PrimetrustAccountStatus === 'opened' && (
          <Text value="withdraw_fiat.confirm_success_pt" style={styles.strong} />
        )}
        {!needsLink && onTheWay.map((text) => <Text key={text} value={text} style={styles.text} />)}
      </View>
      {is_duplicated_bank && id !== undefined && (
        <Body containerStyle={styles.statement}>
          <BankStatementModal reserverId={id} />
        </Body>
      )}
      <View style={[GlobalStyle.common.footerButtonGroup, styles.buttons]}>
        <FilledButton title="common.history" btnType="secondary" style={styles.button} onPress={goToHistory} />
        <FilledButton
          title="common.button.go_to_home"
          style={styles.button}
          onPress={() => navigation.navigate(Route.HOME)}
        />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, rowGap: 18, paddingHorizontal: MainHorizontal, paddingBottom: 20 },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: Colors.white70 },
  strong: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: Colors.buttercup },
  statement: { flex: 0, borderRadius: 20, marginHorizontal: MainHorizontal },
  buttons: { columnGap: 10, paddingHorizontal: MainHorizontal },
  button: { flex: 1, width: 'auto' },
});
