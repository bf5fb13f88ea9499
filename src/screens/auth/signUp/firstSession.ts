import { addEventToGA, SignUpServices } from '../../../api';
import { passLock, resetTo } from '../../../navigation/navigationRef';
import { analytics } from '../../../platform/analytics';
import { biometry } from '../../../platform/biometry';
import { device } from '../../../platform/device';
import type { UserProfile } from '../../../store';
import { NavigationEnumTypes as Route, SOCIAL_TYPE_APPLE, SOCIAL_TYPE_FACEBOOK } from '../../../tables';
import { type Admission, openSession } from '../session';

const welcome = () => void resetTo([{ name: Route.THANK_YOU }]);

/** Where new customers got the application from. Nobody waits for it. */
async function countSource({ Email, ID }: UserProfile) {
  try {
    const source = await SignUpServices.getSource();
    const shop = device.os === 'android' ? 'Play Store' : 'Apple Store';
    await addEventToGA('SIGN_UP', { action: source || shop, data: Email || ID });
  } catch {}
}

/** What follows a successful sign-up; nothing after one that was cancelled. `socialType` names an account elsewhere. */
export async function startFirstSession(answer: Admission | false | undefined, socialType?: number): Promise<void> {
  if (!answer) return;
  const profile = await openSession(answer, 'SIGN_UP');
  const canLackEmail = socialType === SOCIAL_TYPE_FACEBOOK || socialType === SOCIAL_TYPE_APPLE;
  void countSource(profile);
  analytics.setUserID(String(profile.ID)).catch(() => undefined);
  if (!canLackEmail || profile.Email) {
    passLock(welcome);
    return;
  }
  const biometryType = await biometry.kind().catch(() => undefined);
  const params = { biometryType, onNavigate: welcome, socialType };
  passLock(() => resetTo([{ name: Route.SIGN_UP }, { name: Route.SETTING_APPLE_EMAIL, params }]));
}
