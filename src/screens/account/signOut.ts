import { AuthServices, userTracking } from '../../api';
import { resetTo } from '../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../tables';

/** Ends the session on this phone, whether or not the platform could be told. */
export async function signOut(): Promise<void> {
  await AuthServices.signOut().catch(() => undefined);
  userTracking.clearUserCrashlytics().catch(() => undefined);
  userTracking.clearUserAnalytic().catch(() => undefined);
  resetTo([{ name: Route.SIGN_IN }]);
}
