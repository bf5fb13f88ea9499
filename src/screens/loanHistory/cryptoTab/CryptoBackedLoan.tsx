import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import {
  refresh as askAnew,
  BorrowServices,
  reload,
  useBorrowCollaterals,
  useCreditSummary,
  useIsolatedSummary,
  useShared,
} from '../../../api';
import { SwitchMenu } from '../../../components';
import { CryptoTabHead, CryptoTabPage } from '../../../components/pages/cryptoTabBar';
import { navigate } from '../../../navigation/navigationRef';
import { LoanHistoryFilter, loanHistoryRoutes, NavigationEnumTypes as Route } from '../../../tables';
import { CryptoBackedLoanCross } from './CryptoBackedLoanCross';
import { CryptoBackedLoanIsolated } from './CryptoBackedLoanIsolated';

const modes = [
  { key: 'cross', title: 'crypto.cross' },
  { key: 'isolated', title: 'crypto.isolated' },
] as const;

const active = loanHistoryRoutes.find(({ key }) => key === LoanHistoryFilter.ACTIVE)?.url;
const loansUrl = `${active}&page=1&limit=100&isolated=true`;

/** Lenders are found and prices move while somebody looks elsewhere. */
const look = () => void askAnew('api/collateral-loan/');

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
  const loans = useShared(isIsolated ? loansUrl : undefined, () => BorrowServices.getLoans(loansUrl));
  useFocusEffect(look);
  return (
    <CryptoTabPage
      loads={isIsolated ? [isolated, loans] : [line, coins]}
      onRefresh={() => reload('api/collateral-loan/')}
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
