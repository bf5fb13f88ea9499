/*
 * Draws a notice that names the time until which withdrawals are suspended, followed by a link to
 * the email confirmation setting. The time is formatted and put into a translated text.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../../components/display/text';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { deleteAlert, store } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { type DateValue, formatDate } from '../../../utils/dates';

interface SuspendWithdrawalProps {
  suspendWithdrawalTo?: DateValue;
  /**
   * Only navigate is asked for, so a plain object with that one function is enough.
   */
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/** An alert's body: no money leaves the account until a given time. */
export function SuspendWithdrawal({ suspendWithdrawalTo, navigation }: SuspendWithdrawalProps) {
  // The notice stands inside the alert, so following the link has to remove the alert as well as
  // change the screen.
  const confirmByMail = () => {
    store.dispatch(deleteAlert());
    navigation.navigate(Route.SETTING_EMAIL_CONFIRM);
  };
  // Nested texts flow as one paragraph, which lets the link follow the sentence on the same line.
  return (
    <Text style={styles.text}>
      <Text
        value="common.suspend_withdrawal_to"
        i18nParams={{ date: formatDate(suspendWithdrawalTo, 'MMMM D, YYYY h:mm A') }}
        style={styles.text}
      />
      <Text value="common.enabled_user_confirmation" onPress={confirmByMail} style={[styles.text, styles.link]} />
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
});
