import { NativeModules } from 'react-native';

const native: { set(text: string): void } | undefined = NativeModules.SharedStorage;

/** What the application's own native side, such as a home-screen widget, may show. */
export const sharedStorage = {
  /** A JSON text. Without a native side nobody reads it. */
  set: (text: string) => native?.set(text),
};
