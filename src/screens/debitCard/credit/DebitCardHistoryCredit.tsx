import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  askCardCredit,
  creditPaymentsUrl,
  isSettled,
  paidCreditsUrl,
  unpaidCreditsUrl,
  useBusy,
  useCardCredit,
} from '../../../api';
import { FilledButton, HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { HistoryList, HistoryListTabView } from '../../../features';
import { tellPlainly } from '../../../store';
import { Colors, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { pictures } from '../img';
import { debitStyles } from '../styles';
import { CreditHistoryPaid } from './CreditHistoryPaid';
import { KEYS } from './creditRules';
import { DebitCardHistoryBalanceItem } from './DebitCardHistoryBalanceItem';
import { PaymentSheet } from './PaymentSheet';

const tabs = [
  { key: KEYS.UNPAID, title: 'credit.unpaid', url: unpaidCreditsUrl, Row: DebitCardHistoryBalanceItem },
  { key: KEYS.PAID, title: 'credit.paid', url: paidCreditsUrl, Row: DebitCardHistoryBalanceItem },
  { key: KEYS.CREDIT, title: 'credit.payments', url: creditPaymentsUrl, Row: CreditHistoryPaid },
];

const nothing = { amount: 0, interest_amount: 0, paid_amount: 0, paid_interest_amount: 0 };

/** What was drawn on credit for the card, what is paid back, and the payments. */
export function DebitCardHistoryCredit({ navigation, route }: ScreenProps<{ activeTab?: string } | undefined>) {
  const credit = useCardCredit();
  const [isFirst, setFirst] = useState(true);
  if (isFirst && isSettled(credit)) setFirst(false);
  // Whoever owes can pay, also when nobody could tell the sums yet: they are asked for then.
  const mayPayAll = credit.data?.canPayAll ?? true;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const { busy, begin, setBusy } = useBusy();

  const payAll = async () => {
    if (!begin()) return;
    try {
      // Until the newest answer is there, the sums can be of debts that are paid.
      const { canPayAll } = credit.failed || credit.loading ? await askCardCredit() : { canPayAll: true };
      if (canPayAll && navigation.isFocused()) sheet.current?.open();
    } catch {
      tellPlainly('common.load_failed');
    }
    setBusy(false);
  };

  return (
    <Wrapper
      theme="dark"
      scrollEnabled={false}
      bgImage={pictures.bg}
      bgImageStyle={debitStyles.bg}
      initLoading={isFirst}
    >
      <HorizontalHeader title="credit.history" titleStyle={styles.title} />
      <HistoryListTabView
        initialRoutes={tabs}
        activeKey={route.params?.activeTab}
        theme="dark"
        tabStyle={styles.tab}
        renderScene={({ route: { url, Row } }) => <HistoryList url={url} ItemComponent={Row} theme="dark" />}
      />
      {mayPayAll && (
        <View style={styles.footer}>
          <FilledButton title="credit.pay_all" loading={busy} onPress={() => void payAll()} />
        </View>
      )}
      <PaymentSheet sheet={sheet} summary={credit.data?.summary ?? nothing} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.white, textTransform: 'capitalize' },
  // All three titles stay on one line.
  tab: { minWidth: 0, paddingHorizontal: 15 },
  footer: { paddingHorizontal: MainHorizontal, paddingTop: 10, paddingBottom: getHeightBottomSpace() },
});
