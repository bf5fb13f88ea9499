import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { CryptoFutureOrder, CryptoFutureSetting } from '../../../api';
import { Image, LoadingNumber, ParsedText, Text } from '../../../components';
import { CryptoFuturesCoinBinance } from '../../../features';
import { Colors, fontFamily, readable } from '../../../theme';
import { Utils } from '../../../utils';

interface IconItemProps {
  /** A coin, or an order for one. */
  coin?: CryptoFutureSetting | CryptoFutureOrder;
  /** Stands in place of the live price. */
  coinPrice?: string;
  hidePrice?: boolean;
  style?: StyleProp<ViewStyle>;
  textCoinStyle?: StyleProp<TextStyle>;
}

const iconOf = (coin: CryptoFutureSetting | CryptoFutureOrder) =>
  'order_type' in coin ? coin.crypto_future_setting?.asset_url : coin.asset_url;

/** A coin with its price. */
export function IconItem({ coin, coinPrice, hidePrice = false, style, textCoinStyle }: IconItemProps) {
  if (!coin) return <LoadingNumber color={Colors.blueRibbon} />;
  const symbol = Utils.getCoinAsset(coin);
  const leverage = coin.multiple_rate ? [{ pattern: String(coin.multiple_rate), style: styles.leverage }] : [];
  return (
    <View style={[styles.row, hidePrice && styles.centered, style]}>
      <Image source={iconOf(coin)} style={styles.icon} />
      <View style={styles.texts}>
        <ParsedText parse={leverage} numberOfLines={1} adjustsFontSizeToFit style={[styles.symbol, textCoinStyle]}>
          {symbol}
        </ParsedText>
        {!hidePrice &&
          (coinPrice ? (
            <Text originalValue={coinPrice.slice(0, 10)} numberOfLines={1} adjustsFontSizeToFit style={styles.price} />
          ) : (
            <CryptoFuturesCoinBinance coin={symbol} style={styles.price} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1 },
  centered: { alignItems: 'center' },
  icon: { width: 18, height: 18, marginRight: 8 },
  texts: { flexShrink: 1 },
  symbol: { fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 19, color: Colors.black },
  leverage: { color: readable(Colors.buttercup) },
  price: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 17 },
});
