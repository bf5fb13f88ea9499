import { AuthServices } from '../api';
import { postNotificationLotterySchedule } from '../features/lottery/postNotificationLotterySchedule';
import { device } from '../platform/device';
import { push } from '../platform/push';
import { updates } from '../platform/updates';
import { settings } from '../settings';
import { setDeviceToken, store, storeReady } from '../store';
import { onOpened } from './notifications';
import { watchReturns } from './returns';

/** Tells the platform and the store how the push service calls this phone. */
async function onIds() {
  try {
    const id = await push.deviceID();
    if (!id) return;
    await storeReady;
    store.dispatch(setDeviceToken(id));
    void postNotificationLotterySchedule();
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

/** The service keeps the notification that opened the application until somebody listens. */
function startPush() {
  if (settings.ONESIGNAL_APP_ID) push.start(settings.ONESIGNAL_APP_ID);
  push.askPermission().catch(() => undefined);
  void onIds();
  onOpened();
}

function startUpdates() {
  const key = device.os === 'ios' ? settings.CODE_PUSH_IOS_KEY : settings.CODE_PUSH_ANDROID_KEY;
  updates.start(key, { onChecking: onCheckingUpdate, onFailed: updates.clear });
}

/** The vendors' packages start once in the life of the process, in which a phone can open the application again. */
let haveStarted = false;

/** What the first screen does without. Gives the way back. */
export function startLater(): () => void {
  void AuthServices.tellFormerSignOuts();
  if (!haveStarted) {
    haveStarted = true;
    startPush();
    startUpdates();
  }
  return watchReturns();
}
