import ArrowDownToLine from 'lucide-react-native/icons/arrow-down-to-line';
import ArrowUpFromLine from 'lucide-react-native/icons/arrow-up-from-line';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CollateralBalance, CollateralCreditSummary } from '../../../api';
import { CryptoItem, CryptoOptions, CryptoStyles, FilledButton, Toggle } from '../../../components';
import { CryptoTabFigures, cryptoTabStyles, NoCards } from '../../../components/pages/cryptoTabBar';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { dollars } from '../parts/amounts';
import { recallFromLine, topUpLine, useLineTopup } from '../parts/creditLine';

interface CryptoBackedLoanCrossProps {
  summary?: CollateralCreditSummary;
  /** The coins that can secure loans. */
  coins?: CollateralBalance[];
  isFocus?: boolean;
}

const icon = { size: 26, color: Colors.white, strokeWidth: 1.75 };

/** The credit line, and the coins for it. */
export const CryptoBackedLoanCross = ({ summary, coins, isFocus }: CryptoBackedLoanCrossProps) => (
  <>
    <View style={CryptoStyles.header}>
      <CryptoTabFigures
        figures={[
          ['crypto.available_credit', summary && Utils.getAvailableBalance(summary.CollateralAmount)],
          ['crypto.total_debt', summary && dollars(summary.SumAmount)],
          ['crypto.collateral_value', summary && Utils.formatPercent(summary.CollateralRate)],
          ['crypto.avg_interest', summary && Utils.formatPercent(summary.AvgRate)],
        ]}
      />
      {summary && <AutoTopup summary={summary} />}
      <View style={cryptoTabStyles.buttons}>
        <FilledButton title="crypto.borrow" onPress={() => navigate(Route.BORROW)} style={cryptoTabStyles.button} />
        <FilledButton
          title="crypto.top_up"
          btnType="secondary"
          onPress={() => topUpLine()}
          style={cryptoTabStyles.button}
        />
        <FilledButton
          title="crypto.recall_excess"
          btnType="secondary"
          disabled={!summary}
          onPress={() => summary && recallFromLine(summary)}
          style={cryptoTabStyles.button}
        />
      </View>
    </View>
    <View style={cryptoTabStyles.cards}>{coins && <Coins coins={coins} isFocus={isFocus} summary={summary} />}</View>
  </>
);

const AutoTopup = ({ summary }: { summary: CollateralCreditSummary }) => (
  <Toggle
    label="account_history_detail.loan.auto_topup"
    labelStyle={styles.light}
    style={styles.topup}
    {...useLineTopup(summary)}
  />
);

interface CoinsProps extends CryptoBackedLoanCrossProps {
  coins: CollateralBalance[];
}

/** What there is of each coin; a press offers to move it. */
function Coins({ coins, isFocus, summary }: CoinsProps) {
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

  if (coins.length === 0) return <NoCards />;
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
    <>
      {coins.map((item) => (
        <CryptoItem
          key={item.ID}
          item={item}
          list={coins}
          isFocus={isFocus}
          onPress={() => {
            coin.current = item.Symbol;
            sheet.current?.open();
          }}
        />
      ))}
      <CryptoOptions optionRef={sheet} options={summary ? options : options.slice(0, 1)} onClose={goOn} />
    </>
  );
}

const styles = StyleSheet.create({ light: { color: Colors.white }, topup: { marginBottom: 15 } });
