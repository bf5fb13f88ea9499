import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Text } from '../../display/text';
import { useOnDark } from '../../pages/wrapper/onDark';

interface MaxButtonFieldProps {
  /** Such as a currency code. */
  symbol?: string;
  hideMaxButton?: boolean;
  onFillMax?: () => void;
}

/** Stands at the end of amount fields: the currency, and a button that fills in all there is. */
export function MaxButtonField({ symbol, hideMaxButton = false, onFillMax }: MaxButtonFieldProps) {
  return (
    <View style={styles.row}>
      <Text originalValue={symbol} style={[styles.symbol, useOnDark() && styles.onDark]} />
      {!hideMaxButton && (
        <Pressable
          role="button"
          aria-label={t('kit.max')}
          hitSlop={12}
          onPress={() => onFillMax?.()}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Images.icMax />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: '100%', alignItems: 'flex-end', gap: 4 },
  /** On the line of the amount, as high as the button. */
  symbol: { fontFamily: fontFamily.primary.semiBold, lineHeight: 24, color: Colors.fuscousGray },
  onDark: { color: Colors.cadetBlue },
  button: { width: 44, height: '100%', alignItems: 'flex-end', justifyContent: 'flex-end' },
  pressed: { opacity: 0.6 },
});
