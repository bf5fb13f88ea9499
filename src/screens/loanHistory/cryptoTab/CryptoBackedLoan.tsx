import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import {
  refreshLoans,
  reloadLoans,
  useBorrowCollaterals,
  useCreditSummary,
  useIsolatedLoans,
  useIsolatedSummary,
} from '../../../api';
import { SwitchMenu } from '../../../components';
import { CryptoTabHead, CryptoTabPage } from '../../../components/pages/cryptoTabBar';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { CryptoBackedLoanCross } from './CryptoBackedLoanCross';
import { CryptoBackedLoanIsolated } from './CryptoBackedLoanIsolated';

const modes = [
  { key: 'cross', title: 'crypto.cross' },
  { key: 'isolated', title: 'crypto.isolated' },
] as const;

const look = () => void refreshLoans();

interface CryptoBackedLoanProps {
  /** The crypto tab is in front. */
  isFocus?: boolean;
  /** Covers the whole tab. */
  setLoading: (isLoading: boolean) => void;
}

/** The loans of the crypto tab: those that all coins secure together, or those that one coin each does. */
export function CryptoBackedLoan({ isFocus, setLoading }: CryptoBackedLoanProps) {
  const [mode, setMode] = useState(0);
  const isIsolated = mode === 1;
  const coins = useBorrowCollaterals();
  const line = useCreditSummary(!isIsolated);
  const isolated = useIsolatedSummary(isIsolated);
  const loans = useIsolatedLoans(isIsolated);
  useFocusEffect(look);
  return (
    <CryptoTabPage
      loads={isIsolated ? [isolated, loans] : [line, coins]}
      onRefresh={reloadLoans}
      setLoading={setLoading}
    >
      <CryptoTabHead
        switcher={<SwitchMenu menus={modes} MenuWidth={150} MenuHeight={36} activeMenu={mode} onSelectType={setMode} />}
        onHistory={() => navigate(Route.LOAN_HISTORY, { isolated: isIsolated })}
      />
      {isIsolated ? (
        <CryptoBackedLoanIsolated summary={isolated.data} loans={loans.data} />
      ) : (
        <CryptoBackedLoanCross summary={line.data} coins={coins.data} isFocus={isFocus} />
      )}
    </CryptoTabPage>
  );
}
