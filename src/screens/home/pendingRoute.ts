import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { AuthServices } from '../../api';
import { isLocked, navigate } from '../../navigation/navigationRef';
import { takePendingRoute } from '../../store';
import { NOTIFY_TYPE_COMPLETED } from '../../tables';

/** Opens what a notification asked for before anybody had signed in; under the lock, unlocking does that. */
export async function openPendingRoute(): Promise<void> {
  if (isLocked()) return;
  const route = await takePendingRoute();
  if (route) navigate(route.name, route.params);
}

const patience = 10_000;

/** Praises whoever has just installed the application, once they have looked around here: never over what they do elsewhere. */
export function usePraiseForInstalling() {
  const isAsked = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isAsked.current) return undefined;
      const timer = setTimeout(() => {
        isAsked.current = true;
        void AuthServices.checkBadgeComplete(NOTIFY_TYPE_COMPLETED.activity_install_app);
      }, patience);
      return () => clearTimeout(timer);
    }, []),
  );
}
