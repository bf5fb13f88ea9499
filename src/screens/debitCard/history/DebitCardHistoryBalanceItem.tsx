import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { Dollars } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';
import { type DateValue, Utils } from '../../../utils';

interface DebitCardHistoryBalanceItemProps {
  /** A text key, or the text itself. */
  title: string;
  time: DateValue;
  value: Dollars | null | undefined;
}

/** One movement of the card's money. */
export function DebitCardHistoryBalanceItem({ title, time, value }: DebitCardHistoryBalanceItemProps) {
  const hasCome = Number(value) > 0;
  const wrapping = useWrapping();
  const Arrow = hasCome ? Images.icArrowBottomLeft : Images.icArrowTopRight;
  return (
    <LinearGradient colors={['#0F0F0F', '#141414']} style={[styles.row, wrapping && [wrapping, styles.tight]]}>
      <View style={[styles.icon, hasCome && styles.come]}>
        <Arrow width={18} height={18} fill={Colors.white} />
      </View>
      <View style={styles.about}>
        <Text value={title} numberOfLines={wrapping ? undefined : 2} style={styles.title} />
        <Text originalValue={Utils.formatDate(time, 'hh:mm A')} style={styles.time} />
      </View>
      <Text
        originalValue={Utils.formatCoins(value, 'USD')}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.value, wrapping && styles.below]}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: MainHorizontal,
    marginBottom: 8,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 16,
  },
  tight: { paddingHorizontal: 12 },
  icon: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#2D2E38',
  },
  come: { backgroundColor: '#00875A' },
  about: { flex: 1 },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 18, color: Colors.white },
  time: { marginTop: 3, fontSize: 12, color: Colors.cadetBlue },
  value: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.white },
  below: { flexBasis: '100%', textAlign: 'right' },
});
