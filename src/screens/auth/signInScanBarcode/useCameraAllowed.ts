import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { appState } from '../../../platform/appState';
import { permissions } from '../../../platform/permissions';

async function look(): Promise<boolean> {
  try {
    const state = await permissions.check('camera');
    if (state !== 'denied' && state !== 'blocked') return true;
    // The answer comes with the return to the application.
    if (Platform.OS === 'ios') await permissions.request('camera');
  } catch {}
  return false;
}

/** Whether the camera may be used, looked up whenever its person comes back; nothing is known at first. */
export function useCameraAllowed() {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    let isOpen = true;
    const check = async () => {
      const found = await look();
      if (isOpen) setAllowed(found);
    };
    void check();
    let before = appState.current();
    const subscription = appState.subscribe((now) => {
      if (now === 'active' && before !== 'active') void check();
      before = now;
    });
    return () => {
      isOpen = false;
      subscription.remove();
    };
  }, []);
  return { isAllowed, check: async () => setAllowed(await look()) };
}
