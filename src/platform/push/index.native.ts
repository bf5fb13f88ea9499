import { Platform } from 'react-native';
import { type NotificationClickEvent, type NotificationWillDisplayEvent, OneSignal } from 'react-native-onesignal';
import type { Push, PushMessage } from './types';

export type * from './types';

let hear: ((message: PushMessage) => void) | undefined;

export const push: Push = {
  start: (appID) => OneSignal.initialize(appID),
  askPermission: async () => {
    if (Platform.OS === 'ios') await OneSignal.Notifications.requestPermission(false);
  },
  deviceID: async () => (await OneSignal.User.pushSubscription.getIdAsync()) ?? undefined,
  isSubscribed: () => OneSignal.User.pushSubscription.getOptedInAsync(),
  onOpened: (handler) =>
    OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      handler({ launchURL: notification.launchURL, title: notification.title }),
    ),
  onForeground: (handler) => {
    if (!hear) {
      OneSignal.Notifications.addEventListener('foregroundWillDisplay', (event: NotificationWillDisplayEvent) => {
        const { title, body } = event.getNotification();
        hear?.({ title, body });
      });
    }
    hear = handler;
  },
};
