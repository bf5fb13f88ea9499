import { storage } from '../storage';
import type { OpenedNotification, Push, PushMessage } from './types';

export type * from './types';

const key = 'pushDeviceID';

let hear: ((message: PushMessage) => void) | undefined;
globalThis.addEventListener?.('notificationArrived', (event) => hear?.((event as CustomEvent<PushMessage>).detail));

// A browser gets no notifications from the push service. It has a name all the same, and a page or a journey can open
// one: dispatchEvent(new CustomEvent('notificationOpened', {detail: {launchURL, title}})). One
// that arrives while the application is open: 'notificationArrived', with {title, body}.
export const push: Push = {
  start: () => undefined,
  askPermission: async () => undefined,
  deviceID: async () => {
    const kept = await storage.getItem(key);
    const id = kept ?? `browser-${Math.random().toString(36).slice(2)}`;
    if (!kept) await storage.setItem(key, id);
    return id;
  },
  // What is chosen here is for the customer's phones: nothing in a browser stands in its way.
  isSubscribed: async () => true,
  onOpened: (handler) =>
    globalThis.addEventListener?.('notificationOpened', (event) =>
      handler((event as CustomEvent<OpenedNotification>).detail),
    ),
  onForeground: (handler) => {
    hear = handler;
  },
};
