import { type NotificationClickEvent, type NotificationWillDisplayEvent, OneSignal } from 'react-native-onesignal';
import type { Push, PushMessage } from './types';

export type * from './types';

let hear: ((message: PushMessage) => void) | undefined;
/** A build without an account at the service never starts it. Android ends the application when it is asked all the same. */
let isStarted = false;

export const push: Push = {
  start: (appID) => {
    OneSignal.initialize(appID);
    isStarted = true;
  },
  // Android asks since its version 13; before, nobody is asked.
  askPermission: async () => {
    if (isStarted) await OneSignal.Notifications.requestPermission(false);
  },
  deviceID: async () => (isStarted && (await OneSignal.User.pushSubscription.getIdAsync())) || undefined,
  // Without the service nothing in the phone's settings stands in the way of a choice.
  isSubscribed: async () => !isStarted || OneSignal.User.pushSubscription.getOptedInAsync(),
  onOpened: (handler) => {
    if (!isStarted) return;
    OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      handler({ launchURL: notification.launchURL, title: notification.title }),
    );
  },
  onForeground: (handler) => {
    if (isStarted && !hear) {
      OneSignal.Notifications.addEventListener('foregroundWillDisplay', (event: NotificationWillDisplayEvent) => {
        const { title, body } = event.getNotification();
        hear?.({ title, body });
      });
    }
    hear = handler;
  },
};
