import { AuthServices, userTracking } from '../../api';
import { resetTo } from '../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../tables';

/** Ends the session on this phone. Nobody waits until the platform has been told. */
export function signOut() {
  AuthServices.signOut().catch(() => undefined);
  userTracking.clearUserCrashlytics().catch(() => undefined);
  userTracking.clearUserAnalytic().catch(() => undefined);
  resetTo([{ name: Route.SIGN_IN }]);
}
