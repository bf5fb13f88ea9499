import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the screen that this stands in is the open one; always, outside of screens. */
export function useIsScreenOpen(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (changed: () => void) => {
    const events = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, changed));
    return () => {
      for (const forget of events) forget?.();
    };
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
