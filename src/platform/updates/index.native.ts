import {
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
  setUpdateRequestHeadersOverride,
} from 'expo-updates';
import { AppState } from 'react-native';
import { openLink } from '../openLink';
import type { UpdateListener, Updates } from './types';

/** So long in the background, and a restart goes unnoticed. */
const away = 1000;

let waiting = false;
let checking = false;

async function check({ onChecking, onFailed }: UpdateListener) {
  if (checking) return;
  checking = true;
  try {
    onChecking();
    if (!(await checkForUpdateAsync()).isAvailable) return;
    const update = await fetchUpdateAsync();
    if (!update.isNew) return;
    const { extra } = update.manifest as { extra?: { mandatory?: boolean } };
    if (extra?.mandatory) await reloadAsync();
    waiting = true;
  } catch {
    onFailed();
  } finally {
    checking = false;
  }
}

// The phone takes only packages that carry our signature: the application is built with its certificate.
export const updates: Updates = {
  start: (key, listener) => {
    if (!isEnabled) return;
    if (key) setUpdateRequestHeadersOverride({ 'expo-channel-name': key });
    let timer: ReturnType<typeof setTimeout> | undefined;
    AppState.addEventListener('change', (state) => {
      clearTimeout(timer);
      if (state === 'active') void check(listener);
      if (state === 'background' && waiting) {
        timer = setTimeout(() => waiting && reloadAsync().catch(() => undefined), away);
      }
    });
    void check(listener);
  },
  clear: () => {
    waiting = false;
  },
  // A phone has all scripts of its version.
  renew: async () => false,
  install: async (shop) => {
    await openLink(shop);
    return true;
  },
};
