import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { tText } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

interface ItemOverviewProps {
  /** A text key. */
  label: string;
  /** Missing while nobody knows it. */
  value?: number;
  prefix?: string;
  iconNext?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** One figure, in whole numbers. */
export function ItemOverview(props: ItemOverviewProps) {
  const { label, value, prefix = '', iconNext = false, disabled = false, onPress } = props;
  const shown = value === undefined ? '-' : `${prefix}${Utils.formatCurrencyByLocale(value, 0)}`;
  const canPress = Boolean(onPress) && !disabled;
  return (
    <Pressable
      role={canPress ? 'button' : undefined}
      aria-label={`${tText(label)}: ${shown}`}
      disabled={!canPress}
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <View style={styles.row}>
        <Text originalValue={shown} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
        {iconNext && <Images.icArrowNext width={20} height={20} fill={Colors.black} />}
      </View>
      <Text value={label} style={styles.label} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // The figures stand side by side, however many lines their names take.
  item: { flex: 1, minHeight: 64, paddingVertical: 12, paddingHorizontal: 4 },
  pressed: { opacity: 0.6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  value: { flexShrink: 1, fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.primary },
  label: { fontSize: 10, lineHeight: 14, textAlign: 'center', textTransform: 'uppercase', color: Colors.doveGray2 },
});
