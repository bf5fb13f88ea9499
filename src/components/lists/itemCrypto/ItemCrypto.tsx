/*
 * Draws a row for a coin: picture, symbol and name, and at the right its amount with the worth in
 * dollars. The picture comes from the first source that works: one kept in the app under the
 * symbol, then the coin's address, then the first letter of the symbol. A failed load is
 * remembered in state, and the render that follows falls through to the letter.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';
import { type Amount, Utils } from '../../../utils';
import { Image } from '../../display/image';
import { Text } from '../../display/text';
import { coinPictures } from './coinPictures';

export interface CoinRecord {
  Symbol?: string | null;
  Name?: string | null;
  /** The address of the coin's picture. */
  IconURL?: string | null;
  /** In units of 10^-8. */
  Balance?: Amount;
  /** Dollars. */
  UsdBalance?: Amount;
}

interface ItemCryptoProps {
  crypto: CoinRecord;
  /**
   * Without it the row is disabled and has no role, so a screen reader doesn't call it a button.
   */
  onPress?: () => void;
  /**
   * Changes text colours alone; the background is up to the caller.
   */
  theme?: 'light' | 'dark';
  /**
   * Takes away the line below the row too, as it belongs to the same style.
   */
  noPadding?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A coin and how much of it there is. */
export function ItemCrypto({ crypto, onPress, theme, noPadding = false, containerStyle }: ItemCryptoProps) {
  const { Name, IconURL, Balance, UsdBalance } = crypto;
  const symbol = String(crypto.Symbol ?? '');
  // Asks for own keys only: a symbol such as "constructor" would otherwise find what every object
  // inherits and be drawn as a component.
  const Own = Object.hasOwn(coinPictures, symbol) ? coinPictures[symbol] : undefined;
  // Keeps the address that failed and not just a flag. When the row is given a coin with another
  // address, the two differ and the new picture gets its try.
  const [broken, setBroken] = useState('');
  // Stands after the base style in the lists, so its white wins. The dollars have a dark colour of
  // their own, to stay fainter than the amount.
  const text = theme === 'dark' && styles.onDark;
  const wrapping = useWrapping();
  // The two amounts are tested differently. A balance of 0 or null shows nothing, while 150000000
  // shows as 1.5 coins and a text that is no number still reaches the formatter. Dollars must be
  // above zero, so an unknown worth leaves its line out.
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.row,
        wrapping,
        noPadding ? styles.bare : styles.padded,
        pressed && styles.pressed,
        containerStyle,
      ]}
    >
      <View style={styles.picture}>
        {Own && <Own />}
        {!Own && IconURL && IconURL !== broken && (
          <Image source={IconURL} style={styles.fill} onError={() => setBroken(IconURL)} />
        )}
        {!Own && (!IconURL || IconURL === broken) && (
          <Text originalValue={symbol.slice(0, 1)} allowFontScaling={false} style={styles.letter} />
        )}
      </View>
      <View style={[styles.names, wrapping && styles.alone]}>
        <Text originalValue={symbol} numberOfLines={1} style={[styles.symbol, text]} />
        <Text originalValue={Name} numberOfLines={1} style={[styles.name, text]} />
      </View>
      <View style={[styles.amounts, wrapping && styles.below]}>
        {/* Nothing stands for none, but not for an amount that nobody knows. */}
        {Number(Balance ?? 0) !== 0 && (
          <Text
            originalValue={Utils.formatCollateralAmountDisplay(Balance, 8)}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.symbol, styles.amount, text]}
          />
        )}
        {Number(UsdBalance) > 0 && (
          <Text
            originalValue={`~\u00A0${Utils.formatMoneyByLocale(UsdBalance)}`}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.dollars, styles.amount, theme === 'dark' && styles.dollarsOnDark]}
          />
        )}
      </View>
    </Pressable>
  );
}

/**
 * With large letters the names ask for 60% of the row. In a bare row 320 wide that is 192, and
 * with 42 for the picture and its margin and 12 beside the names, 74 remain. A wider amount moves
 * to the next line, where its automatic margin keeps it at the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  padded: {
    paddingHorizontal: MainHorizontal,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: Colors.alto50,
  },
  bare: {},
  pressed: { opacity: 0.6 },
  picture: {
    width: 30,
    height: 30,
    borderRadius: 15,
    overflow: 'hidden',
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.concrete,
  },
  letter: { fontFamily: fontFamily.primary.bold, color: Colors.fuscousGray },
  fill: { width: '100%', height: '100%' },
  /** The name gives way before the amount does. */
  names: { flex: 1, marginRight: 12 },
  /** For large letters. */
  alone: { flexBasis: '60%' },
  below: { maxWidth: '100%', marginLeft: 'auto' },
  symbol: { fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 20 },
  name: { fontSize: 15, lineHeight: 20 },
  onDark: { color: Colors.white },
  amounts: { maxWidth: '60%' },
  amount: { textAlign: 'right' },
  dollars: { color: Colors.fuscousGray, lineHeight: 20 },
  dollarsOnDark: { color: Colors.manatee2 },
});
