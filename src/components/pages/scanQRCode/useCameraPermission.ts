import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { appState } from '../../../platform/appState';
import { type PermissionState, permissions } from '../../../platform/permissions';

/** Whether the camera may be used: looked up at the start and whenever the person comes back to the application. */
export function useCameraPermission() {
  const [state, setState] = useState<{ loading: boolean; result?: PermissionState }>({ loading: true });
  const latest = useRef(0);
  const check = useRef(async () => {
    latest.current += 1;
    const mine = latest.current;
    setState((before) => ({ ...before, loading: true }));
    let result: PermissionState | undefined;
    try {
      result = await permissions.check('camera');
      if (Platform.OS === 'ios' && (result === 'denied' || result === 'blocked')) await permissions.request('camera');
    } catch {
      // What was known before still holds.
    }
    if (mine === latest.current) setState((before) => ({ loading: false, result: result ?? before.result }));
  }).current;

  useEffect(() => {
    void check();
    let before = appState.current();
    const subscription = appState.subscribe((now) => {
      if (now === 'active' && before !== 'active') void check();
      before = now;
    });
    return () => {
      latest.current += 1;
      subscription.remove();
    };
  }, [check]);
  return { ...state, check };
}
