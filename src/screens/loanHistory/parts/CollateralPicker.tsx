import { StyleSheet, View } from 'react-native';
import type { Collateral } from '../../../api';
import { Images } from '../../../assets/images';
import { Image, Picker, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';

const Icon = ({ url }: { url?: string }) => (url ? <Image source={url} style={styles.icon} /> : null);

/** The chosen coin. */
const CollateralField = ({ item }: { item?: Collateral | '' }) => (
  <View style={styles.field}>
    {item && (
      <>
        <Icon url={item.IconURL} />
        <Text originalValue={`${item.Name} (${item.Symbol})`} numberOfLines={1} style={styles.name} />
      </>
    )}
    <Images.icArrowDown2 width={15} height={15} fill={Colors.black} />
  </View>
);

/** A coin of the list. */
const CollateralSelectItem = ({ item }: { item: Collateral }) => (
  <View style={styles.row}>
    <Icon url={item.IconURL} />
    <View style={styles.texts}>
      <Text originalValue={item.Symbol} style={styles.symbol} />
      <Text originalValue={item.Name} style={styles.faint} />
    </View>
  </View>
);

interface CollateralPickerProps<Coin extends Collateral> {
  coins: readonly Coin[];
  coin?: Coin;
  onChange: (coin: Coin) => void;
}

/** Which coin it is about. */
export const CollateralPicker = <Coin extends Collateral>({ coins, coin, onChange }: CollateralPickerProps<Coin>) => (
  <Picker
    options={coins}
    value={coin}
    onChange={(option) => onChange(option as Coin)}
    getValueOption={(one) => (one as Coin).Symbol}
    getLabelOption={(one) => (one ? `${(one as Coin).Symbol} (${(one as Coin).Name})` : '')}
    labelComponent={CollateralField}
    selectItemComponent={CollateralSelectItem}
  />
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: '#EFF2F5',
  },
  icon: { width: 24, height: 24, marginRight: 10 },
  name: { flex: 1, marginRight: 10, fontFamily: fontFamily.primary.semiBold },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1 },
  symbol: { fontFamily: fontFamily.primary.semiBold },
  faint: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
});
