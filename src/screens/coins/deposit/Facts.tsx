/*
 * Shows a wrapping row of labelled facts about a coin, leaving out each one that has nothing to
 * tell. It keeps no state and reads only the detail and the amount that are passed in.
 */
import { View } from 'react-native';
import type { CryptoDepositParams } from '../../../api';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';
import { flexName } from '../flexName';
import { CryptoDepositStyle as styles } from './CryptoDepositStyle';
import { flexRateOf, isDollarCoin } from './coinTexts';

/**
 * The label is a translation key, the value a finished text that is shown as it is.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text value={label} style={styles.factLabel} />
    <Text originalValue={value} style={styles.factValue} />
  </View>
);

/** What is known of the coin, below its address. */
export function Facts({ detail, amount }: Pick<CryptoDepositParams, 'detail' | 'amount'>) {
  // The symbol falls back to nothing so that "undefined" never appears behind an amount. A missing
  // minimum becomes NaN, which is not above 0, and is left out just like a minimum of 0.
  const { Symbol: symbol = '', DepositMinAmount, CollateralFlex: flex } = detail;
  return (
    <View style={styles.facts}>
      {isDollarCoin(detail) && <Fact label="crypto_invest.earn_automatic" value={t('home.apy')} />}
      {Number(DepositMinAmount) > 0 && (
        <Fact
          label="crypto_invest.min_amount"
          value={`${Utils.formatCollateralAmountDisplay(DepositMinAmount, 8)} ${symbol}`}
        />
      )}
      {flex && flexRateOf(detail) > 0 && (
        <Fact
          label="crypto_invest.pay_collateral"
          value={flexName(flex, Utils.formatCurrencyByLocale(String(flex.ApyRate)))}
        />
      )}
      {amount && <Fact label="common.amount" value={Utils.formatCoins(amount, symbol, 8)} />}
    </View>
  );
}
