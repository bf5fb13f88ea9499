/*
 * Draws one coin as a card: its icon and names, then its last price and its change over 24 hours.
 * WithMarketPrice wraps the figures and gets isFocus as its switch, while LastChange inside it
 * reads the price through useGivenPrice. A press hands the whole coin back to the list, which
 * decides where to go.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CryptoFutureSetting } from '../../../api';
import { CryptoItemStyles, Image, Text } from '../../../components';
import { LivePriceText, useGivenPrice, WithMarketPrice } from '../../../features';
import { Colors, fontFamily, readable } from '../../../theme';
import { Utils } from '../../../utils';

/**
 * Draws nothing until a price above 0 is there, so a change without a price never shows as a
 * figure. Only a change above 0 takes the colour of a rise; 0 and below keep the badge's own. No
 * plus sign is added.
 */
function LastChange() {
  const { price, change } = useGivenPrice();
  return (
    price > 0 && (
      <View style={[styles.badge, change > 0 && styles.up]}>
        <Text originalValue={`${change}%`} style={styles.change} />
      </View>
    )
  );
}

interface CryptoFutureCollateralItemProps {
  item: CryptoFutureSetting;
  /** The crypto tab is in front. */
  isFocus?: boolean;
  /**
   * Gets the item itself, so the list can give one and the same handler to all its cards.
   */
  onPress: (item: CryptoFutureSetting) => void;
}

/** A coin on whose price dollars can be staked, with what it does. */
export const CryptoFutureCollateralItem = ({ item, isFocus, onPress }: CryptoFutureCollateralItemProps) => (
  <Pressable
    role="button"
    onPress={() => onPress(item)}
    style={({ pressed }) => [CryptoItemStyles.itemContainer, pressed && styles.pressed]}
  >
    <View style={[CryptoItemStyles.itemRow, CryptoItemStyles.marginItemRow]}>
      <Image source={item.asset_url} style={CryptoItemStyles.itemIcon} />
      <View style={CryptoItemStyles.itemCol}>
        <Text originalValue={item.symbol} numberOfLines={1} style={CryptoItemStyles.itemName} />
        <Text originalValue={item.asset_name} numberOfLines={1} style={styles.name} />
      </View>
    </View>
    <WithMarketPrice symbol={item.symbol || Utils.getCoinAsset(item)} enabled={isFocus}>
      <View style={styles.figures}>
        <View style={CryptoItemStyles.itemCol}>
          <Text value="crypto.last_price" style={CryptoItemStyles.itemLabel} />
          <LivePriceText theme="dark" style={styles.price} />
        </View>
        <View style={CryptoItemStyles.itemCol}>
          <Text value="crypto.last_24_change" style={CryptoItemStyles.itemLabel} />
          <LastChange />
        </View>
      </View>
    </WithMarketPrice>
  </Pressable>
);

/**
 * Where styles are combined in an array the later one wins: up has to follow badge to replace its
 * background, and pressed comes after the shared container.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  name: { fontSize: 12, lineHeight: 16, color: Colors.gray },
  // As high with the price as without it.
  figures: { flexDirection: 'row', minHeight: 34 },
  price: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20 },
  badge: {
    alignSelf: 'flex-start',
    marginTop: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: readable(Colors.alizarinCrimson),
  },
  up: { backgroundColor: readable(Colors.oceanGreen1) },
  change: { fontFamily: fontFamily.primary.semiBold, fontSize: 11, lineHeight: 17, color: Colors.white },
});
