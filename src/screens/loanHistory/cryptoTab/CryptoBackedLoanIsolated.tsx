import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  type CollateralIsolatedSummary,
  type CollateralLoan,
  loanAmountOf,
  loanStatusName,
  useRewardUser,
} from '../../../api';
import {
  BottomSheetModal,
  CryptoItemStyles,
  CryptoStyles,
  FilledButton,
  lightRed,
  Status,
  Text,
} from '../../../components';
import { CryptoTabFigures, cryptoTabStyles, NoCards } from '../../../components/pages/cryptoTabBar';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { CRYPTO_LOAN_STATUS, NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { LoanHistoryDetail } from '../detail/LoanHistoryDetail';
import { dollars, statusText } from '../parts/amounts';

function Loan({ loan, onPress }: { loan: CollateralLoan; onPress: () => void }) {
  const [match] = loan.CollateralLoanMatcheds;
  const isDue = loan.Status === CRYPTO_LOAN_STATUS.payingInterest;
  const name = statusText('status', loanStatusName(loan));
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [CryptoItemStyles.itemContainer, styles.loan, pressed && styles.pressed]}
    >
      <View style={styles.wide}>
        <Text value="common.amount" style={CryptoItemStyles.itemLabel} />
        <Text originalValue={dollars(loanAmountOf(loan))} style={CryptoItemStyles.itemValue} />
        <Text
          originalValue={t('loan_history.ends', {
            term: Utils.calculateTerm(loan.Period),
            date: Utils.calculateTermEnd(loan.FinishAt),
          })}
          style={styles.faint}
        />
      </View>
      <View style={styles.end}>
        <Text value="account_history_detail.loan.collateral_value" style={CryptoItemStyles.itemLabel} />
        {match && (
          <Text originalValue={Utils.formatPercent(match.CollateralAmountRate)} style={CryptoItemStyles.itemValue} />
        )}
        {name && <Status label={name} backgroundColor={isDue ? lightRed : Colors.malibu} />}
      </View>
    </Pressable>
  );
}

interface CryptoBackedLoanIsolatedProps {
  summary?: CollateralIsolatedSummary;
  loans?: CollateralLoan[];
}

/** Loans that one coin each secures. */
export function CryptoBackedLoanIsolated({ summary, loans }: CryptoBackedLoanIsolatedProps) {
  const reward = useRewardUser();
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [openID, setOpenID] = useState<number>();
  const opened = loans?.find(({ ID }) => ID === openID);
  return (
    <>
      <View style={CryptoStyles.header}>
        <CryptoTabFigures
          figures={[
            ['crypto.collateral_balance', summary && Utils.getAvailableBalance(summary.CollateralAmount)],
            ['crypto.total_debt', summary && dollars(summary.SumAmount)],
            ['crypto.avg_interest', summary && Utils.formatPercent(summary.AvgRate)],
          ]}
        />
        <FilledButton title="crypto.borrow" onPress={() => navigate(Route.BORROW, { isolated: true })} />
      </View>
      <View style={cryptoTabStyles.cards}>
        {loans?.length === 0 && <NoCards />}
        {loans?.map((loan) => (
          <Loan
            key={loan.ID}
            loan={loan}
            onPress={() => {
              setOpenID(loan.ID);
              sheet.current?.open();
            }}
          />
        ))}
      </View>
      <BottomSheetModal ref={sheet} label="account_history_detail.loan.loan">
        {opened && (
          <LoanHistoryDetail
            key={opened.ID}
            item={opened}
            reward={reward.data}
            onDismiss={() => sheet.current?.close()}
          />
        )}
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  loan: { flexDirection: 'row', columnGap: 10 },
  pressed: { opacity: 0.7 },
  wide: { flex: 1 },
  end: { alignItems: 'flex-end' },
  faint: { marginTop: 4, fontSize: 12, lineHeight: 17, color: Colors.cadetBlue },
});
