import { useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { Text } from '../../display/text';

interface TransferSwitchProps {
  fromLabel?: string;
  toLabel?: string;
  /** Text keys, or texts. */
  fromValue?: string;
  toValue?: string;
  /** True: the values stand in their own rows. False: they have traded places. */
  value?: boolean;
  onSwitchChange?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const height = 60;
const lineHeight = 18;
/** Larger letters would no longer leave room for two lines. */
const largest = 1.5;

/** Where money comes from and goes to, with a button that swaps the two. */
export function TransferSwitch(props: TransferSwitchProps) {
  const { fromLabel = 'short_selling_transfer.from', toLabel = 'short_selling_transfer.to', value = false } = props;
  const [swapped] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const way = Animated.timing(swapped, { toValue: value ? 0 : 1, duration: 300, useNativeDriver: nativeDriver });
    way.start();
    return () => way.stop();
  }, [swapped, value]);

  const isNarrow = useNarrow();
  const button = (
    <Pressable
      role="button"
      aria-label={t('common.swap')}
      onPress={() => props.onSwitchChange?.()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Images.icTransfer width={25} height={25} fill="#0f6aff" style={styles.upright} />
    </Pressable>
  );
  // Between the two rows, however large the letters are.
  const distance = height - lineHeight * Math.min(useWindowDimensions().fontScale, largest);
  const down = swapped.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  const up = swapped.interpolate({ inputRange: [0, 1], outputRange: [0, -distance] });
  if (isNarrow) {
    const values = value ? [props.fromValue, props.toValue] : [props.toValue, props.fromValue];
    return (
      <View style={[styles.card, styles.tight, props.containerStyle]}>
        <View style={styles.lines}>
          <Text value={fromLabel} style={styles.label} />
          <Text value={values[0]} style={[styles.value, styles.above]} />
          <Text value={toLabel} style={styles.label} />
          <Text value={values[1]} style={styles.value} />
        </View>
        {button}
      </View>
    );
  }
  return (
    <View style={[styles.card, props.containerStyle]}>
      <View style={styles.column}>
        <Text value={fromLabel} numberOfLines={1} maxFontSizeMultiplier={largest} style={styles.label} />
        <Text value={toLabel} numberOfLines={1} maxFontSizeMultiplier={largest} style={styles.label} />
      </View>
      <View style={[styles.column, styles.values]}>
        <Animated.View style={{ transform: [{ translateY: down }] }}>
          <Text value={props.fromValue} numberOfLines={1} maxFontSizeMultiplier={largest} style={styles.value} />
        </Animated.View>
        <Animated.View style={{ transform: [{ translateY: up }] }}>
          <Text value={props.toValue} numberOfLines={1} maxFontSizeMultiplier={largest} style={styles.value} />
        </Animated.View>
      </View>
      {button}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#EFF2F5',
    borderRadius: 10,
    paddingVertical: 15,
    paddingLeft: 20,
    paddingRight: 10,
  },
  column: { height, justifyContent: 'space-between' },
  /** For large letters, each value stands below its label. */
  tight: { paddingLeft: 12 },
  lines: { flex: 1 },
  above: { marginBottom: 8 },
  values: { flex: 1, marginLeft: 20 },
  label: { color: Colors.fuscousGray, lineHeight },
  value: { color: Colors.black, fontFamily: fontFamily.primary.semiBold, lineHeight },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  pressed: { backgroundColor: Colors.black06 },
  upright: { transform: [{ rotate: '90deg' }] },
});
