import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CryptoItemStyles, Image, Text } from '../../../components';
import { LivePriceText } from '../../../features';
import type { TextKey } from '../../../i18n';
import { Colors, fontFamily, readable } from '../../../theme';

interface ShortCardProps {
  /** "BTCUSDT" */
  name: string;
  icon?: string;
  /** "3x" */
  leverage: string;
  /** Stands above everything else. */
  time?: string;
  pnl: ReactNode;
  /** Two in a row. */
  figures: [label: TextKey, value: string][];
  onPress: () => void;
}

/** A short position among others, with the live price around. */
export function ShortCard({ name, icon, leverage, time, pnl, figures, onPress }: ShortCardProps) {
  const rows = [figures.slice(0, 2), figures.slice(2)];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [CryptoItemStyles.itemContainer, pressed && styles.pressed]}
    >
      {time && <Text originalValue={time} style={styles.time} />}
      <View style={styles.head}>
        <View style={[CryptoItemStyles.itemCol, styles.coin]}>
          <Image source={icon} style={CryptoItemStyles.itemIcon} />
          <View style={CryptoItemStyles.itemCol}>
            <View style={styles.title}>
              <Text
                originalValue={name}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[CryptoItemStyles.itemName, styles.name]}
              />
              {leverage !== '' && (
                <View style={styles.badge}>
                  <Text originalValue={leverage} style={styles.leverage} />
                </View>
              )}
            </View>
            <LivePriceText theme="dark" style={styles.price} />
          </View>
        </View>
        <View style={[CryptoItemStyles.itemCol, styles.pnl]}>
          <Text value="crypto.pnl" style={CryptoItemStyles.itemLabel} />
          {pnl}
        </View>
      </View>
      {rows.map((row) => (
        <View key={row[0]?.[0]} style={styles.row}>
          {row.map(([label, value]) => (
            <View key={label} style={CryptoItemStyles.itemCol}>
              <Text value={label} style={CryptoItemStyles.itemLabel} />
              <Text originalValue={value} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
            </View>
          ))}
        </View>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  time: { marginBottom: 6, fontSize: 11, lineHeight: 15, color: Colors.gray },
  // As high with a price as without it.
  head: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 6, minHeight: 38 },
  coin: { flexDirection: 'row', alignItems: 'flex-start', minWidth: 120 },
  pnl: { minWidth: 80 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1 },
  badge: { paddingHorizontal: 5, borderRadius: 4, backgroundColor: readable(Colors.persianRed) },
  leverage: { fontFamily: fontFamily.primary.semiBold, fontSize: 10, lineHeight: 15, color: Colors.white },
  price: { fontSize: 12, lineHeight: 17 },
  // A label that needs two lines moves no figure out of its row.
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 10, marginTop: 8 },
  value: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 19, color: '#F5F5F5' },
});
