import { analytics } from '../platform/analytics';
import { settings } from '../settings';
import { ENV_PRODUCTION, type RouteName } from '../tables';
import { Utils } from '../utils';

/** Only what happens to real customers counts; a failure to count is nobody's concern. */
async function count(send: () => Promise<unknown>) {
  if (settings.ENV_TYPE !== ENV_PRODUCTION) return;
  try {
    await send();
  } catch {}
}

/** An event of a screen's own. Nobody waits for it. */
export const addEventToGA = (name: string, params: Record<string, unknown> = {}) =>
  count(() => analytics.event(name, params));

/** A screen that was opened; for the sign-in and sign-up screens what happened there instead. */
export const addToGA = ({ screen, data }: { screen: RouteName; data?: unknown }) =>
  count(async () => {
    if (screen === 'SIGN_UP') return analytics.signUp(JSON.stringify(data));
    if (screen === 'SIGN_IN') return data === undefined ? undefined : analytics.login(JSON.stringify(data));
    await analytics.screen(screen);
    const { userID } = Utils.readAccount();
    if (userID) await analytics.setUserProperty('account_id', String(userID));
  });
