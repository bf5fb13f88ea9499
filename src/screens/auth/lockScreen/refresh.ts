import { endSession, errorRecordOf, HTTP_STATUS_401 } from '../../../api';
import { askAlert } from '../../../components';
import { resetTo } from '../../../navigation/navigationRef';
import { network } from '../../../platform/network';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

const day = 86_400_000;
/** Whole days that a session must still have not to be renewed. */
const enough = 30;

/** Whether the access token runs out soon, or nobody knows when. */
export function needsRefresh(expires: string | undefined, now = Date.now()): boolean {
  if (!expires) return true;
  return Math.trunc((Date.parse(expires) - now) / day) <= enough;
}

/** What ends the session, by the server's code, or the answer's status if it has none. */
const ends: Partial<Record<string, string>> = {
  [-1082]: 'refresh_token.authorization_existed_in_other_device',
  [-1081]: 'refresh_token.token_expired',
  [-1006]: 'refresh_token.token_expired',
  [HTTP_STATUS_401]: 'refresh_token.token_expired',
  [-1015]: 'refresh_token.unexpected_error',
  [-9004]: 'refresh_token.unexpected_error',
};

function handleTokenExpired() {
  endSession();
  resetTo([{ name: Route.SIGN_IN }]);
}

/** Says why the session could not be renewed, and ends it where that is the reason. */
export async function tellRefreshFailure(failure: unknown): Promise<void> {
  const end = ends[String(Utils.getErrorResponseCode(errorRecordOf(failure)))];
  const isConnected = end !== undefined || (await network.isConnected().catch(() => true));
  const message = end ?? (isConnected ? 'common.error' : 'network.check_network');
  const buttons = [{ text: 'common.button.ok', onPress: end ? handleTokenExpired : undefined }];
  void askAlert({ des: message, buttons, cancelable: false, status: 'fail', isPublic: true });
}
