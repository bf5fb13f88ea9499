/*
 * Shows how many spins are left in a pill with a ticket badge, and makes the whole row one button
 * to the missions. An undefined count appears as "-" and is left out of the spoken label, while 0
 * is a real count and is both shown and spoken. The row has a fixed size, so the number may grow
 * with the system's font size only up to 1.3 times.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';

/** The spins that are left, and the way to more. */
export const GiftBoxTurn = ({ ticket }: { ticket?: number }) => (
  <Pressable
    role="button"
    aria-label={`${ticket === undefined ? '' : `${t('gift_box.left', { count: ticket })}. `}${t('gift_box.earn')}`}
    onPress={() => navigate(Route.GIFT_BOX_MISSION)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <LinearGradient colors={['#008DA1', '#3516C6']} style={styles.pill}>
      <Text originalValue={ticket ?? '-'} maxFontSizeMultiplier={1.3} style={styles.count} />
      <View style={styles.plus}>
        <Plus size={18} color={Colors.white} strokeWidth={3} />
      </View>
    </LinearGradient>
    <LinearGradient colors={['#328CFF', '#9DBF00']} style={styles.badge}>
      <Image aria-hidden source={Images.icGiftBoxRWTicket} style={styles.ticket} />
    </LinearGradient>
  </Pressable>
);

/**
 * The badge comes later in the tree and lies over the pill's left end. It reaches from 0 to 50
 * while the pill begins at 24, and the pill's padding of 36 puts the number at 60, which leaves 10
 * free beside the badge.
 */
const styles = StyleSheet.create({
  row: { width: 140, height: 50, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  badge: {
    position: 'absolute',
    left: 0,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
  },
  ticket: { width: 36, height: 36 },
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginLeft: 24,
    paddingLeft: 36,
    borderRadius: 16,
  },
  count: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 21, color: Colors.white },
  plus: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#4F7A12',
  },
});
