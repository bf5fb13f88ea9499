import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { COLOR_DOWN, COLOR_UP, ORDER_FUTURE_UP, type OrderType } from '../../../tables';
import { Colors, fontFamily, readable } from '../../../theme';

/** The ground on which white can be read. */
export const directionColor = (type: OrderType) => readable(type === ORDER_FUTURE_UP ? COLOR_UP : COLOR_DOWN);

/** Where the price is thought to go. */
export const DirectionBadge = ({ type, style }: { type: OrderType; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, { backgroundColor: directionColor(type) }, style]}>
    <Text value={`crypto_futures.${type}`} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  badge: { borderRadius: 4, paddingHorizontal: 7, paddingVertical: 2, alignSelf: 'flex-start' },
  text: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 11,
    lineHeight: 15,
    color: Colors.white,
    textTransform: 'uppercase',
  },
});
