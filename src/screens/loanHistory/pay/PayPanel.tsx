import { View } from 'react-native';
import type { PayInfo } from '../../../api';
import { Image, NewOrderItem, ParsedText, Text } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { type TextKey, t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { coins, dollars, percent } from '../parts/amounts';
import { LoanFormStyle } from '../parts/LoanFormStyle';
import type { PayMethod } from './bill';
import { PayStyle as styles } from './PayStyle';

interface PayPanelProps {
  method: PayMethod;
  info: PayInfo;
  /** Cents; nothing when nobody can tell. */
  balance?: number;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

const Row = ({ label, value }: { label: TextKey; value: string }) => (
  <NewOrderItem horizontal label={label} value={value} containerStyle={styles.row} />
);

/** The stablecoins that would be needed, or those that there are too few of. */
function Stablecoins({ info, navigation }: Pick<PayPanelProps, 'info' | 'navigation'>) {
  if (info.PayStablecoins.length > 0) {
    const paid = info.PayStablecoins.map((coin) => coins(coin.PaymentBalance, coin.Symbol));
    return <Row label="repay.stable_coin_repaid" value={paid.join('\n')} />;
  }
  return (
    <>
      {info.StablecoinBalances.map(({ Name, Symbol: symbol, AvailableBalance, Collateral }) => (
        <View key={symbol} style={styles.coin}>
          {Collateral?.IconURL && <Image source={Collateral.IconURL} style={styles.icon} />}
          <Text originalValue={`${Name ?? ''} ${symbol}`} style={styles.name} />
          <Text originalValue={coins(AvailableBalance, symbol)} style={styles.amount} />
        </View>
      ))}
      <ParsedText
        parse={[
          { pattern: 'Deposit more', style: styles.link, onPress: () => navigation.navigate(Route.DEPOSIT_CRYPTO) },
        ]}
        style={LoanFormStyle.note}
      >
        {t('repay.deposit_more_stablecoin')}
      </ParsedText>
    </>
  );
}

/** What paying in the chosen way takes. */
export function PayPanel({ method, info, balance, navigation }: PayPanelProps) {
  if (method === 'USD') {
    return <Row label="repay.usd_balance" value={balance === undefined ? '-' : dollars(balance)} />;
  }
  if (method === 'STABLE_COIN') return <Stablecoins info={info} navigation={navigation} />;
  if (method === 'COLLATERAL') {
    if (!info.PayCollaterals) return <Text value="repay.reach_limit_market" style={LoanFormStyle.note} />;
    const sold = info.PayCollaterals.map((coin) => coins(coin.CapturedBalance, coin.Symbol));
    return <Row label="repay.collateral_repaid" value={sold.join('\n')} />;
  }
  return (
    <>
      <Text value="repay.re_borrowing_info" style={LoanFormStyle.note} />
      <Row label="common.amount" value={dollars(info.ReBorrowAmount)} />
      <Row label="repay.term" value={Utils.calculateTerm(info.ReBorrowTerm)} />
      <Row label="repay.rate" value={percent(info.ReBorrowRate)} />
      <Row label="repay.interest" value={dollars(info.ReBorrowInterest)} />
      <Row
        label="repay.matching_fee"
        value={`${Utils.formatMoneyByLocale(Utils.formatNumber(info.ReBorrowMatchingFeeRate))}%`}
      />
      {info.ReBorrow === false && (
        <Text value="repay.cannot_re_borrowing" style={[LoanFormStyle.note, LoanFormStyle.warning]} />
      )}
    </>
  );
}
