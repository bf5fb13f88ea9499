import { Platform } from 'react-native';
import { type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import type { Push } from './types';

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
};
