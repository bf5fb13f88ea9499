import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Colors, fontFamily } from '../../../theme';
import { Image } from '../../display/image';
import { Text } from '../../display/text';

interface CryptoSwapItemLabelProps {
  /** The chosen coin. */
  item?: { Symbol?: string; IconURL?: string | null } | null;
  /** Shown while there is none. */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
}

/** The coin that is chosen, where a press opens the list of all: the `labelComponent` of a picker. */
export function CryptoSwapItemLabel({ item, label, labelStyle }: CryptoSwapItemLabelProps) {
  const text = [styles.text, labelStyle];
  return (
    <View style={styles.row}>
      {item?.IconURL && <Image source={item.IconURL} style={styles.icon} />}
      {item?.Symbol ? (
        <Text originalValue={item.Symbol} numberOfLines={1} style={text} />
      ) : (
        <Text value={label} numberOfLines={1} style={text} />
      )}
      <Images.icArrowDown2 width={10} height={10} fill={String(StyleSheet.flatten(text).color)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  icon: { width: 24, height: 24, borderRadius: 12 },
  text: { flexShrink: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 15, color: Colors.white },
});
