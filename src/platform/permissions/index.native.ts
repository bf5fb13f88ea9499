import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { OneSignal } from 'react-native-onesignal';
import type { PermissionKind, PermissionState, Permissions } from './types';

export type * from './types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: string;
}
type Ask = () => Promise<Answer>;

const stateOf = ({ granted, canAskAgain, accessPrivileges }: Answer): PermissionState => {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/** From Android 10 on everybody may write into the shared folders, and the permission no longer exists. */
const needsNoStoragePermission = Platform.OS !== 'android' || Number(Platform.Version) >= 29;
const everybody = { granted: true, canAskAgain: false };
const storage = 'android.permission.WRITE_EXTERNAL_STORAGE';

async function askNotifications(ask: (tool: typeof OneSignal.Notifications) => Promise<boolean>): Promise<Answer> {
  const { Notifications } = (await import('react-native-onesignal')).OneSignal;
  return { granted: await ask(Notifications), canAskAgain: await Notifications.canRequestPermission() };
}

/** Each facility is loaded when it is first asked about. */
const kinds: Record<PermissionKind, { check: Ask; request: Ask }> = {
  camera: {
    check: async () => (await import('expo-camera')).Camera.getCameraPermissionsAsync(),
    request: async () => (await import('expo-camera')).Camera.requestCameraPermissionsAsync(),
  },
  photos: {
    check: async () => (await import('expo-image-picker')).getMediaLibraryPermissionsAsync(),
    request: async () => (await import('expo-image-picker')).requestMediaLibraryPermissionsAsync(),
  },
  contacts: {
    check: async () => (await import('expo-contacts')).getPermissionsAsync(),
    request: async () => (await import('expo-contacts')).requestPermissionsAsync(),
  },
  notifications: {
    check: async () => (Platform.OS === 'ios' ? askNotifications((tool) => tool.getPermissionAsync()) : everybody),
    request: async () =>
      Platform.OS === 'ios' ? askNotifications((tool) => tool.requestPermission(false)) : everybody,
  },
  storage: {
    check: async () =>
      needsNoStoragePermission ? everybody : { granted: await PermissionsAndroid.check(storage), canAskAgain: true },
    request: async () => {
      if (needsNoStoragePermission) return everybody;
      const answer = await PermissionsAndroid.request(storage);
      return { granted: answer === 'granted', canAskAgain: answer !== 'never_ask_again' };
    },
  },
};

export const permissions: Permissions = {
  check: async (kind) => stateOf(await kinds[kind].check()),
  request: async (kind) => stateOf(await kinds[kind].request()),
  openSettings: () => Linking.openSettings(),
};
