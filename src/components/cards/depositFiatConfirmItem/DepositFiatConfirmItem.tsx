import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { type TextValues, tText } from '../../../i18n';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { useCopy } from '../../buttons/copying';
import { keepsWhole, Text } from '../../display/text';
import { Tooltips } from '../../sheets/tooltips';

interface DepositFiatConfirmItemProps {
  /** A text key, or the text itself. */
  label?: string;
  /** Shown as it is. */
  value?: string;
  /** A button copies the value. */
  isCopy?: boolean;
  /** Explains the label: a text key, or the text itself. */
  des?: string;
  desValues?: TextValues;
  valueStyle?: StyleProp<TextStyle>;
  /** The colour of the copy button. */
  copyFill?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A small caption over its value; cells in a row share its width. */
export function DepositFiatConfirmItem(props: DepositFiatConfirmItemProps) {
  const { label, value = '', isCopy = false, des, desValues, valueStyle, copyFill = Colors.black } = props;
  const { isCopied, copy } = useCopy(value);
  // The value stands below, not behind.
  const caption = tText(label).replace(/:\s*$/, '');
  const Glyph = isCopied ? Images.icCheck : Images.icCopy;
  return (
    <View style={[styles.cell, useNarrow() && styles.whole, props.containerStyle]}>
      {des && label ? (
        <Tooltips label={caption} labelStyle={styles.label} des={des} desValues={desValues} />
      ) : (
        <Text originalValue={caption} style={styles.label} />
      )}
      <View style={styles.row}>
        <Text selectable value="" originalValue={value} {...keepsWhole(value)} style={[styles.value, valueStyle]} />
        {isCopy && value !== '' && (
          <Pressable
            role="button"
            aria-label={`${tText(isCopied ? 'common.message.copied' : 'common.button.copy')}: ${caption}`}
            hitSlop={{ top: 12, bottom: 12, left: 6, right: 6 }}
            onPress={copy}
            style={({ pressed }) => [styles.copy, pressed && styles.pressed]}
          >
            <Glyph width={15} height={15} fill={copyFill} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  /** For large letters, in rows that wrap. */
  whole: { flexBasis: '100%' },
  label: {
    fontFamily: fontFamily.primary.medium,
    fontSize: 10,
    lineHeight: 14,
    letterSpacing: 0.8,
    textTransform: 'uppercase',
    color: Colors.fuscousGray,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1, minWidth: 0, fontFamily: fontFamily.primary.bold, lineHeight: 20, color: '#272738' },
  copy: { alignItems: 'center', justifyContent: 'center', width: 32, height: 20 },
  pressed: { opacity: 0.5 },
});
