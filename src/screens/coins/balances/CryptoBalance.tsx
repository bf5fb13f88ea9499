/*
 * Adds up what a list of coins is worth and shows two dollar totals, one from the Balance of each
 * coin and one from its HoldingBalance. Both go through the same sum and the same formatting, so
 * they can't drift apart in rounding. Nothing is kept between renders: the totals follow from the
 * list that is passed in.
 */
import BigNumber from 'bignumber.js';
import { StyleSheet, View } from 'react-native';
import type { CollateralBalance } from '../../../api';
import { CryptoStyles, LoadingNumber, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

/** What the coins are worth together, in dollars. */
function worthOf(coins: CollateralBalance[], field: 'Balance' | 'HoldingBalance'): BigNumber {
  // A coin without a balance or a rate adds 0; as NaN it would spoil the whole total.
  const worth = coins.map((coin) => new BigNumber(coin[field] ?? 0).times(coin.ExchangeRate || 0));
  // Amounts count in units of 1e-8 coin: 123450000000 at a rate of 100 gives 12345000000000,
  // divided by 1e8 that is 123450 dollars. The leading 0 gives an empty list a sum.
  return BigNumber.sum(0, ...worth).div(1e8);
}
const getEstimatedValue = (coins: CollateralBalance[]) => worthOf(coins, 'Balance');
const getEstimatedCollateralValue = (coins: CollateralBalance[]) => worthOf(coins, 'HoldingBalance');

const dollars = (worth: BigNumber) => Utils.formatDollars(worth, { decimals: 4 });

interface CryptoBalanceProps {
  collaterals: CollateralBalance[];
  loading?: boolean;
}

/** What all coins are worth, free ones and those that secure loans. */
export const CryptoBalance = ({ collaterals, loading = false }: CryptoBalanceProps) => (
  <View style={[CryptoStyles.header, styles.totals]}>
    <Text value="crypto.total_balance" style={styles.label} />
    {loading ? (
      <LoadingNumber style={styles.largeLoader} />
    ) : (
      <Text
        originalValue={dollars(getEstimatedValue(collaterals))}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.value}
      />
    )}
    <View style={styles.row}>
      <Text value="crypto.total_credit_balance" style={styles.label} />
      {loading ? (
        <LoadingNumber style={styles.smallLoader} />
      ) : (
        <Text originalValue={dollars(getEstimatedCollateralValue(collaterals))} style={styles.collateral} />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  totals: { paddingBottom: 20 },
  label: { fontSize: 14, color: Colors.cadetBlue },
  value: { marginTop: 2, fontFamily: fontFamily.primary.bold, fontSize: 30, lineHeight: 38, color: Colors.white },
  largeLoader: { width: 30, height: 30, marginVertical: 5 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, marginTop: 6 },
  smallLoader: { width: 14, height: 14 },
  collateral: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.white },
});
