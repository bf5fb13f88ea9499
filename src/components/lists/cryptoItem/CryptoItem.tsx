/*
 * Draws one pressable row of a coin list: picture, symbol and name on top, the free balance and
 * the balance held as security below. The coin whose symbol equals `BONUS_COIN` gets the balance
 * component that also takes the whole list and its load time, because it grows by what other coins
 * earn; another coin needs just its own record. The held balance is formatted at render and
 * doesn't grow.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CollateralBalance } from '../../../api/collateral';
import { Colors, fontSize, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { CryptoItemStyles } from '../../cards/cryptoStyles';
import { Image } from '../../display/image';
import { Text } from '../../display/text';
import { BONUS_COIN } from './interest';
import { CollateralFlex, QOXBalance } from './LiveBalance';

interface CryptoItemProps {
  item: CollateralBalance;
  onPress?: () => void;
  /** Every coin of the list. */
  list?: CollateralBalance[];
  /**
   * Without it the free balance still climbs to its value, but no timer carries it on from there.
   */
  isFocus?: boolean;
  /** When the list was loaded, in milliseconds. */
  currentTime?: number;
}

/** A coin with what the customer holds of it: free, and as security for loans. */
export function CryptoItem({ item, onPress, list, isFocus, currentTime }: CryptoItemProps) {
  const { IconURL, Symbol: symbol, Name, Display, HoldingBalance } = item;
  // Goes to whichever balance component is drawn. `item` must stay the very object that came in:
  // its arrival is noted by identity, so a copy made here would restart the count of seconds at
  // each render when no `currentTime` is given.
  const balance = { item, isFocus, style: CryptoItemStyles.itemValue };
  const wrapping = useWrapping();
  // The same for both columns, so that they change together.
  const column = [CryptoItemStyles.itemCol, wrapping && styles.whole];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [CryptoItemStyles.itemContainer, pressed && styles.pressed]}
    >
      <View style={[CryptoItemStyles.itemRow, CryptoItemStyles.marginItemRow]}>
        <Image source={IconURL} style={CryptoItemStyles.itemIcon} />
        <Text originalValue={symbol} numberOfLines={1} style={CryptoItemStyles.itemName} />
        <Text originalValue={`${Name ?? ''} ${Display ? `(${Display})` : ''}`} numberOfLines={1} style={styles.name} />
      </View>
      <View style={[CryptoItemStyles.itemRow, wrapping]}>
        <View style={[column, styles.first]}>
          <Text value="crypto.available_balance" style={CryptoItemStyles.itemLabel} />
          {symbol === BONUS_COIN ? (
            <QOXBalance {...balance} collaterals={list} currentTime={currentTime} />
          ) : (
            <CollateralFlex {...balance} />
          )}
        </View>
        <View style={column}>
          <Text value="crypto.collateral_balance" style={CryptoItemStyles.itemLabel} />
          <Text
            originalValue={Utils.formatCollateralAmountDisplay(HoldingBalance ?? 0, 8)}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={CryptoItemStyles.itemValue}
          />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  name: { flex: 1, marginLeft: 8, fontSize: fontSize.smaller, color: Colors.gray },
  first: { marginRight: 10 },
  /** For large letters: always, as a balance that climbs would push the other one down on its way. */
  whole: { flexBasis: '100%' },
});
