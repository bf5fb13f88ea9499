import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { useAccount } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';

/** The bell with the number of unread notifications. */
export function Notification() {
  const unread = Number(useAccount('unReadNotify')) || 0;
  const count = unread > 9 ? '9+' : String(unread);
  return (
    <Pressable
      role="button"
      aria-label={`${t('account.setting.notification.title')}${unread > 0 ? `, ${count}` : ''}`}
      hitSlop={12}
      onPress={() => navigate(Route.NOTIFICATIONS)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Images.icBell fill={Colors.alto} width={20} height={20} />
      {unread > 0 && (
        <View style={styles.badge}>
          <Text originalValue={count} allowFontScaling={false} style={styles.count} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { marginLeft: 20 },
  pressed: { opacity: 0.5 },
  badge: {
    position: 'absolute',
    // Beside the bell, which stays to be seen.
    top: -9,
    left: 11,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.torchRed,
  },
  count: { color: Colors.white, fontFamily: fontFamily.primary.bold, fontSize: 8 },
});
