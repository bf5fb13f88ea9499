import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components/display/text';
import { HorizontalHeaderStyle } from '../../../components/pages/horizontalHeader/HorizontalHeaderStyle';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, getSpacingStatusBar } from '../../../theme';
import { getUserName } from '../../../utils/profile';
import { Notification } from '../notification';

export function greetingAt(hour: number): string {
  if (hour < 12) return t('account.greeting.morning');
  return t(hour < 18 ? 'account.greeting.afternoon' : 'account.greeting.evening');
}

/** The top of the account tab. */
export function HeaderWelcome() {
  const profile = useProfile();
  const email = profile?.Email;
  return (
    <View style={styles.container}>
      <Text role="heading" level={1} value="account.title" style={HorizontalHeaderStyle.heard} />
      <Pressable role="button" style={styles.person} onPress={() => navigate(Route.ACCOUNT_DETAIL)}>
        <Text originalValue={greetingAt(new Date().getHours())} style={styles.greeting} />
        {email && getUserName(profile) !== email && (
          <Text originalValue={email.toLowerCase()} numberOfLines={1} style={styles.email} />
        )}
      </Pressable>
      <Pressable
        role="button"
        aria-label={t('scan_sign_in.title')}
        hitSlop={12}
        onPress={() => navigate(Route.SIGN_IN_SCAN_BARCODE)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Images.icBarCode fill={Colors.white} width={20} height={20} />
      </Pressable>
      <Notification />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    ...GlobalStyle.common.header,
    paddingTop: getSpacingStatusBar() + 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  person: { flex: 1, minHeight: 44, justifyContent: 'center', marginRight: 12 },
  pressed: { opacity: 0.5 },
  greeting: { fontFamily: fontFamily.primary.bold, fontSize: 15, color: '#EBEFF4' },
  email: { fontSize: 14, lineHeight: 18, color: '#8E93A8' },
});
