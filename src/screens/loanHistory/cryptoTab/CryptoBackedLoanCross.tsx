import ArrowDownToLine from 'lucide-react-native/icons/arrow-down-to-line';
import ArrowUpFromLine from 'lucide-react-native/icons/arrow-up-from-line';
import { useRef } from 'react';
import { View } from 'react-native';
import { type CollateralBalance, type CollateralCreditSummary, type Loaded, useCreditSummary } from '../../../api';
import {
  BalanceItem,
  CryptoItem,
  CryptoOptions,
  FilledButton,
  ListEmpty,
  LoadFailed,
  Toggle,
} from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { dollars } from '../parts/amounts';
import { recallFromLine, topUpLine, useLineTopup } from '../parts/creditLine';
import { CryptoBackedLoanStyle as styles } from './CryptoBackedLoanStyle';
import { reloadLoans } from './reloadLoans';

interface CryptoBackedLoanCrossProps {
  /** The coins that can secure loans. */
  coins: Loaded<CollateralBalance[]>;
  isFocus?: boolean;
}

const icon = { size: 26, color: Colors.white, strokeWidth: 1.75 };

/** The credit line, and the coins for it. */
export function CryptoBackedLoanCross({ coins, isFocus }: CryptoBackedLoanCrossProps) {
  const { data, failed } = useCreditSummary();
  const isMissing = !data && failed;
  return (
    <>
      {isMissing ? (
        <LoadFailed theme="dark" onRetry={reloadLoans} />
      ) : (
        <View style={styles.figures}>
          <View style={styles.row}>
            <BalanceItem
              label="crypto.available_credit"
              value={data ? Utils.getAvailableBalance(data.CollateralAmount) : '-'}
            />
            <BalanceItem label="crypto.total_debt" value={data ? dollars(data.SumAmount) : '-'} />
          </View>
          <View style={styles.row}>
            <BalanceItem label="crypto.collateral_value" value={data ? `${data.CollateralRate} %` : '-'} />
            <BalanceItem label="crypto.avg_interest" value={data ? `${data.AvgRate} %` : '-'} />
          </View>
          {data && <AutoTopup summary={data} />}
        </View>
      )}
      <View style={styles.buttons}>
        <FilledButton title="crypto.borrow" onPress={() => navigate(Route.BORROW)} style={styles.button} />
        <FilledButton title="crypto.top_up" btnType="secondary" onPress={() => topUpLine()} style={styles.button} />
        <FilledButton
          title="crypto.recall_excess"
          btnType="secondary"
          disabled={!data}
          onPress={() => data && recallFromLine(data)}
          style={styles.button}
        />
      </View>
      {/* One press asks for everything again. */}
      {!(isMissing && coins.failed && !coins.data) && <Coins coins={coins} isFocus={isFocus} summary={data} />}
    </>
  );
}

const AutoTopup = ({ summary }: { summary: CollateralCreditSummary }) => (
  <Toggle label="account_history_detail.loan.auto_topup" labelStyle={styles.light} {...useLineTopup(summary)} />
);

/** What there is of each coin; a press offers to move it. */
function Coins({ coins, isFocus, summary }: CryptoBackedLoanCrossProps & { summary?: CollateralCreditSummary }) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const coin = useRef<string>(undefined);
  /** What was chosen opens when the sheet has gone. */
  const next = useRef<(symbol?: string) => void>(undefined);
  const choose = (open: (symbol?: string) => void) => () => {
    next.current = open;
  };
  const goOn = () => {
    const open = next.current;
    next.current = undefined;
    open?.(coin.current);
  };

  if (!coins.data) return coins.failed && <LoadFailed theme="dark" onRetry={reloadLoans} />;
  if (coins.data.length === 0) return <ListEmpty theme="dark" description="common.no_data" />;
  const options = [
    {
      icon: <ArrowDownToLine {...icon} />,
      label: 'crypto.top_up' as const,
      desc: 'crypto.top_up_desc' as const,
      onPress: choose(topUpLine),
    },
    {
      icon: <ArrowUpFromLine {...icon} />,
      label: 'crypto.recall_excess' as const,
      desc: 'crypto.recall_excess_desc' as const,
      onPress: choose((symbol) => summary && recallFromLine(summary, symbol)),
    },
  ];
  return (
    <View style={styles.list}>
      {coins.data.map((item) => (
        <CryptoItem
          key={item.ID}
          item={item}
          list={coins.data}
          isFocus={isFocus}
          onPress={() => {
            coin.current = item.Symbol;
            sheet.current?.open();
          }}
        />
      ))}
      <CryptoOptions optionRef={sheet} options={summary ? options : options.slice(0, 1)} onClose={goOn} />
    </View>
  );
}
