/*
 * Stands around controls that move money and draws either them or a notice that says why they are
 * withheld. The conditions come from the profile in the store and are checked in order: first the
 * second factor, if the caller asks for it, then a suspension that still runs. The links in the
 * notices first let the caller tidy up and then navigate to the setting in question.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ParsedText } from '../../../components/display/parsedText';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { navigate, type PlainRoute } from '../../../navigation/navigationRef';
import { writeToSupport } from '../../../platform/openLink';
import { useProfile } from '../../../store';
import { EMAIL_SUPPORT, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { type DateValue, Utils } from '../../../utils';

interface GuardProps {
  /** What moves money, such as a form's button. */
  children?: ReactNode;
  /** The second factor has to be on. */
  check2FA?: boolean;
  /** Called before a link leads away, such as to close the sheet that this stands in. */
  onPressCallBack?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Lets nobody move money without the second factor, or while withdrawals are suspended: it says why instead. */
export function WrapSuspendWithdrawalEmail({ children, check2FA, onPressCallBack, containerStyle }: GuardProps) {
  const profile = useProfile();
  // Returns a handler for a route, so it can be called while drawing. The callback runs before
  // navigate, which lets a surrounding sheet start to close first.
  const go = (route: PlainRoute) => () => {
    onPressCallBack?.();
    navigate(route);
  };
  const until = profile?.SuspendWithdrawalTo as DateValue;

  // Anything but a plain true blocks, so a missing profile or an absent field counts as switched
  // off. Because this comes first, a user to whom both conditions apply sees only the notice about
  // the second factor.
  if (check2FA && profile?.TwoFAOn !== true) {
    // ParsedText makes links of the parts that match its patterns. The phrase about 2FA therefore
    // has to occur in the translated text exactly as written here, or it would stay plain text.
    return (
      <View role="alert" style={[styles.box, containerStyle]}>
        <ParsedText
          style={styles.text}
          parse={[
            { pattern: EMAIL_SUPPORT, style: styles.link, onPress: writeToSupport },
            {
              pattern: 'enable 2-Factor Authorization (2FA)',
              style: styles.link,
              onPress: go(Route.GOOGLE_AUTHENTICATION_ENABLE),
            },
          ]}
        >
          {t('required_2fa.detail1') + EMAIL_SUPPORT}
        </ParsedText>
      </View>
    );
  }
  // The time is compared while drawing, and no timer runs here: the children return with the first
  // draw after the suspension has ended.
  if (until && new Date(until).getTime() > Date.now()) {
    return (
      <View role="alert" style={[styles.box, containerStyle]}>
        <Text style={styles.text}>
          {t('common.suspend_withdrawal_to', { date: Utils.formatDate(until, 'MMMM D, YYYY h:mm A') })}
          {'\n'}
          <Text
            value="common.enabled_user_confirmation"
            onPress={go(Route.SETTING_EMAIL_CONFIRM)}
            style={[styles.text, styles.strongLink]}
          />
        </Text>
      </View>
    );
  }
  return children;
}

const styles = StyleSheet.create({
  box: { padding: 15, borderRadius: 10, backgroundColor: '#824B24' },
  text: { fontSize: 13, lineHeight: 20, color: Colors.cosmos },
  link: { fontFamily: fontFamily.primary.bold, textDecorationLine: 'underline' },
  strongLink: { color: Colors.white, textDecorationLine: 'underline' },
});
