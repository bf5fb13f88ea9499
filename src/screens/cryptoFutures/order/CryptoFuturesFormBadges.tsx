import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CryptoFutureSetting } from '../../../api';
import { Text, Tooltips } from '../../../components';
import { useCryptoFuturesCoinBinance } from '../../../features';
import type { TextKey } from '../../../i18n';
import type { OrderType } from '../../../tables';
import { Colors, fontFamily, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { MoveArrow } from '../parts/MoveArrow';
import { fieldStyles } from './fieldStyles';
import { winOf } from './stake';

interface OutcomeProps {
  label: TextKey;
  des: TextKey;
  /** Dollars. */
  amount: number;
  price: number;
  color: string;
  arrow: 'up' | 'down';
  rate: number;
}

const Outcome = ({ label, des, amount, price, color, arrow, rate }: OutcomeProps) => (
  <View style={styles.box}>
    <Tooltips label={label} labelStyle={fieldStyles.label} des={des} />
    <Text
      value="crypto_futures.form_amount_at"
      i18nParams={{ amount: Utils.formatAmountCoin(amount), price: Utils.formatAmountCoin(price) }}
      numberOfLines={2}
      adjustsFontSizeToFit
      style={styles.text}
    />
    <View style={[styles.badge, { backgroundColor: readable(color) }]}>
      <MoveArrow to={arrow} />
      <Text originalValue={`${Utils.formatAmountCoin(Utils.percentOf(rate))}%`} style={styles.rate} />
    </View>
  </View>
);

interface CryptoFuturesFormBadgesProps {
  coin: CryptoFutureSetting;
  orderType: OrderType;
  /** Dollars. */
  amount?: number;
  style?: StyleProp<ViewStyle>;
}

/** What the stake can bring and cost, and at which prices. */
export function CryptoFuturesFormBadges({ coin, orderType, amount = 0, style }: CryptoFuturesFormBadgesProps) {
  const { price } = useCryptoFuturesCoinBinance(Utils.getCoinAsset(coin));
  const limits = Utils.calcPriceTPSL({ price, orderType, coin });
  return (
    <View style={[styles.row, style]}>
      <Outcome
        label="crypto_futures.form_you_lose"
        des="crypto_futures.form_you_lose_des"
        amount={amount}
        price={limits.lossPrice}
        color={limits.lossBadgeColor}
        arrow={limits.lossBadgeArrow}
        rate={coin.sl_rate}
      />
      <Outcome
        label="crypto_futures.form_you_win"
        des="crypto_futures.form_you_win_des"
        amount={winOf(amount, coin)}
        price={limits.winPrice}
        color={limits.winBadgeColor}
        arrow={limits.winBadgeArrow}
        rate={coin.tp_rate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 10 },
  box: { flex: 1, minHeight: 76, padding: 10, borderRadius: 10, backgroundColor: '#EEEEEE' },
  text: { marginTop: 4, marginBottom: 8, fontFamily: fontFamily.primary.semiBold, lineHeight: 19, color: Colors.black },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    columnGap: 3,
    marginTop: 'auto',
    borderRadius: 12,
    paddingLeft: 5,
    paddingRight: 8,
    paddingVertical: 2,
  },
  rate: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, lineHeight: 16, color: Colors.white },
});
