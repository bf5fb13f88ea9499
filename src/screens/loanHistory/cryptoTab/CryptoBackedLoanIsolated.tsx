import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import {
  BorrowServices,
  type CollateralLoan,
  loanAmountOf,
  loanStatusName,
  useIsolatedSummary,
  useRewardUser,
  useShared,
} from '../../../api';
import {
  ActivityIndicator,
  BalanceItem,
  BottomSheetModal,
  CryptoItemStyles,
  FilledButton,
  ListEmpty,
  LoadFailed,
  Status,
  Text,
} from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { navigate } from '../../../navigation/navigationRef';
import { LoanHistoryFilter, loanHistoryRoutes, NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { LoanHistoryDetail } from '../detail/LoanHistoryDetail';
import { dollars, statusText } from '../parts/amounts';
import { CryptoBackedLoanStyle as styles } from './CryptoBackedLoanStyle';
import { reloadLoans } from './reloadLoans';

const active = loanHistoryRoutes.find(({ key }) => key === LoanHistoryFilter.ACTIVE)?.url;
const loansUrl = `${active}&page=1&limit=100&isolated=true`;

function Loan({ loan, onPress }: { loan: CollateralLoan; onPress: () => void }) {
  const [match] = loan.CollateralLoanMatcheds;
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
          originalValue={`${Utils.calculateTerm(loan.Period)} · Ends ${Utils.calculateTermEnd(loan.FinishAt)}`}
          style={styles.faint}
        />
      </View>
      <View style={styles.end}>
        <Text value="account_history_detail.loan.collateral_value" style={CryptoItemStyles.itemLabel} />
        {match && <Text originalValue={`${match.CollateralAmountRate}%`} style={CryptoItemStyles.itemValue} />}
        {name && <Status label={name} backgroundColor={Colors.malibu} />}
      </View>
    </Pressable>
  );
}

/** Loans that one coin each secures. */
export function CryptoBackedLoanIsolated() {
  const { data, failed } = useIsolatedSummary();
  const loans = useShared(loansUrl, () => BorrowServices.getLoans(loansUrl));
  const reward = useRewardUser();
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [openID, setOpenID] = useState<number>();
  const isMissing = !data && failed;
  const opened = loans.data?.find(({ ID }) => ID === openID);

  const list = () => {
    if (!loans.data) {
      if (!loans.failed) return <ActivityIndicator color={Colors.white} />;
      // One press asks for everything again.
      return !isMissing && <LoadFailed theme="dark" onRetry={reloadLoans} />;
    }
    if (loans.data.length === 0) return <ListEmpty theme="dark" description="common.no_data" />;
    return loans.data.map((loan) => (
      <Loan
        key={loan.ID}
        loan={loan}
        onPress={() => {
          setOpenID(loan.ID);
          sheet.current?.open();
        }}
      />
    ));
  };
  return (
    <>
      {isMissing ? (
        <LoadFailed theme="dark" onRetry={reloadLoans} />
      ) : (
        <View style={styles.figures}>
          <View style={styles.row}>
            <BalanceItem
              label="crypto.collateral_balance"
              value={data ? Utils.getAvailableBalance(data.CollateralAmount) : '-'}
            />
            <BalanceItem label="crypto.total_debt" value={data ? dollars(data.SumAmount) : '-'} />
          </View>
          <View style={styles.row}>
            <BalanceItem label="crypto.avg_interest" value={data ? `${data.AvgRate}%` : '-'} />
          </View>
        </View>
      )}
      <View style={styles.buttons}>
        <FilledButton
          title="crypto.borrow"
          onPress={() => navigate(Route.BORROW, { isolated: true })}
          style={styles.button}
        />
      </View>
      <View style={styles.list}>{list()}</View>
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
