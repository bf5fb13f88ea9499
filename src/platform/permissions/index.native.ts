import { Camera } from 'expo-camera';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { PermissionKind, PermissionState, Permissions } from './types';

export type * from './types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: string;
}

const stateOf = ({ granted, canAskAgain, accessPrivileges }: Answer): PermissionState => {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/** From Android 10 on everybody may write into the shared folders, and the permission no longer exists. */
const needsNoStoragePermission = Platform.OS !== 'android' || Number(Platform.Version) >= 29;
const storage = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;

async function requestStorage(): Promise<PermissionState> {
  if (needsNoStoragePermission || !storage) return 'granted';
  const answer = await PermissionsAndroid.request(storage);
  if (answer === PermissionsAndroid.RESULTS.GRANTED) return 'granted';
  return answer === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'denied';
}

const kinds: Record<PermissionKind, [check: () => Promise<PermissionState>, request: () => Promise<PermissionState>]> =
  {
    camera: [
      async () => stateOf(await Camera.getCameraPermissionsAsync()),
      async () => stateOf(await Camera.requestCameraPermissionsAsync()),
    ],
    photos: [
      async () => stateOf(await getMediaLibraryPermissionsAsync()),
      async () => stateOf(await requestMediaLibraryPermissionsAsync()),
    ],
    contacts: [async () => stateOf(await getPermissionsAsync()), async () => stateOf(await requestPermissionsAsync())],
    storage: [
      async () =>
        needsNoStoragePermission || !storage || (await PermissionsAndroid.check(storage)) ? 'granted' : 'denied',
      requestStorage,
    ],
  };

export const permissions: Permissions = {
  check: (kind) => kinds[kind][0](),
  request: (kind) => kinds[kind][1](),
  openSettings: () => Linking.openSettings(),
};
