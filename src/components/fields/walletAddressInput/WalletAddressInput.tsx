import { useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors, fontSize } from '../../../theme';
import { useCopy } from '../../buttons/copying';
import { Text } from '../../display/text';

interface WalletAddressInputProps {
  address?: string | null;
  label?: string;
  theme?: 'light' | 'dark';
  loading?: boolean;
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
}

/** Of its height, the width that a sign of an address takes at most on average. */
const widest = 0.64;

/** Both ends are what people compare: they stay. Browsers can only cut a text's end. */
export function shorten(text: string, room: number): string {
  if (room < 8 || text.length <= room) return text;
  const half = Math.floor((room - 1) / 2);
  return `${text.slice(0, half)}…${text.slice(-half)}`;
}

/** A long address that is copied with one press. */
export function WalletAddressInput(props: WalletAddressInputProps) {
  const { address, label, theme = 'light', loading = false, iconColor = Colors.blueRibbon } = props;
  const { isCopied, copy } = useCopy(address ?? '', 1000);
  const [width, setWidth] = useState(0);
  const isDark = theme === 'dark';
  const size = StyleSheet.flatten(props.valueStyle)?.fontSize ?? 14;
  const { fontScale } = useWindowDimensions();
  const room = Math.floor(width / (size * fontScale * widest)) * 2;
  const isOff = loading || !address;
  return (
    <View style={[styles.box, isDark && styles.dark, props.containerStyle]}>
      <View style={styles.texts}>
        {Boolean(label) && <Text value={label} style={[styles.label, isDark && styles.darkLabel, props.labelStyle]} />}
        <Text
          originalValue={shorten(address ?? '', room)}
          selectable={!loading}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          numberOfLines={2}
          ellipsizeMode="middle"
          style={[isDark && styles.darkValue, loading && isDark && styles.blurred, props.valueStyle]}
        />
      </View>
      <Pressable
        role="button"
        aria-label={t('common.button.copy')}
        disabled={isOff}
        hitSlop={4}
        onPress={() => void copy()}
        style={({ pressed }) => [styles.button, props.iconContainerStyle, (pressed || isOff) && styles.pressed]}
      >
        <Images.icQRCodeCopy width={16} height={16} fill={isDark ? Colors.gray : iconColor} />
      </Pressable>
      {isCopied && (
        <View pointerEvents="none" accessibilityLiveRegion="polite" role="status" style={styles.over}>
          <Text value="common.message.copied" style={styles.tag} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderRadius: 8,
    backgroundColor: Colors.whiteLilac,
  },
  dark: { backgroundColor: Colors.modalBorderDark },
  texts: { flex: 1 },
  label: { fontSize: fontSize.smaller, color: Colors.fuscousGray, marginBottom: 3 },
  darkLabel: { color: Colors.gray },
  darkValue: { color: Colors.white },
  blurred: {
    color: Colors.modalBorderDark,
    opacity: 0.4,
    textShadowColor: Colors.black50,
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 1,
  },
  button: { padding: 10, marginLeft: 10, borderRadius: 8 },
  pressed: { opacity: 0.4 },
  over: { ...StyleSheet.flatten(StyleSheet.absoluteFill), alignItems: 'center', justifyContent: 'center' },
  tag: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 4,
    backgroundColor: '#5e6673',
    color: Colors.white,
  },
});
