import { AuthServices } from '../api';
import { appState } from '../platform/appState';
import { device } from '../platform/device';
import { links } from '../platform/links';
import { push } from '../platform/push';
import { updates } from '../platform/updates';
import { settings } from '../settings';
import { setDeviceToken, store, storeReady } from '../store';
import { handleDynamicLink } from './links';
import { watchAbsence } from './lock';
import { onOpened } from './notifications';
import { watchSession } from './session';

/** Tells the platform and the store how the push service calls this phone. */
async function onIds() {
  try {
    const id = await push.deviceID();
    if (!id) return;
    await storeReady;
    store.dispatch(setDeviceToken(id));
    // Whoever signs in later is told then.
    if (store.getState().account.token) void AuthServices.updateDeviceToken(id);
  } catch {
    // The next start tries again.
  }
}

function onCheckingUpdate() {
  void AuthServices.getVariableContent();
  void AuthServices.getSystemConfig();
}

/** Joins the application to the world around it. Nothing waits for anything. Gives the way back. */
export function startUp(): () => void {
  const subscription = appState.subscribe(watchAbsence(appState.current()));
  const forgetSession = watchSession();
  if (settings.ONESIGNAL_APP_ID) push.start(settings.ONESIGNAL_APP_ID);
  push.askPermission().catch(() => undefined);
  void onIds();
  void AuthServices.tellFormerSignOuts();
  onOpened();
  const unsubscribe = links.subscribe((link) => void handleDynamicLink(link));
  links.initial().then(handleDynamicLink, () => undefined);
  const key = device.os === 'ios' ? settings.CODE_PUSH_IOS_KEY : settings.CODE_PUSH_ANDROID_KEY;
  updates.start(key, { onChecking: onCheckingUpdate, onFailed: updates.clear });
  return () => {
    subscription.remove();
    forgetSession();
    unsubscribe();
  };
}
