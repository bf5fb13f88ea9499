import { StyleSheet, View } from 'react-native';
import type { CollateralPair } from '../../../api';
import { Image, RealtimeCryptoField, Text } from '../../../components';
import { MarketPriceText, useMarketPrice } from '../../../features';
import { Colors, fontFamily } from '../../../theme';
import { ShortSellingCalc } from '../../../utils';

function PairItem({ coin }: { coin: CollateralPair }) {
  const { price, previous } = useMarketPrice(ShortSellingCalc.getPairStream(coin));
  return (
    <View style={styles.row}>
      <Image source={ShortSellingCalc.getPairIcon(coin)} style={styles.icon} />
      <View style={styles.texts}>
        <Text
          originalValue={ShortSellingCalc.getPairName(coin)}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.name}
        />
        {/* Until the exchange is heard, the price of the list: nobody knows how it has moved. */}
        <MarketPriceText
          price={price || coin.BorrowCollateral.Value}
          oldPrice={price ? previous : undefined}
          style={styles.price}
        />
      </View>
    </View>
  );
}

interface PairFieldProps {
  pairs: CollateralPair[];
  pair?: CollateralPair;
  onChange: (pair: CollateralPair) => void;
}

/** The pair that is sold short, with the coin's price as it moves. */
export const PairField = ({ pairs, pair, onChange }: PairFieldProps) => (
  <RealtimeCryptoField
    coins={pairs}
    defaultValue={pair}
    onChange={onChange}
    getLabelOption={ShortSellingCalc.getPairName}
    getValueOption={({ ID }) => ID}
    LabelComponent={PairItem}
    SelectItemComponent={PairItem}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  icon: { width: 18, height: 18 },
  texts: { flex: 1 },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 14, lineHeight: 19, color: Colors.primary },
  price: { fontSize: 11, lineHeight: 15 },
});
