import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Keeps the customer on a screen that would lose something, whichever way they leave it: the header's arrow, the phone's
 * back button, a swipe, the browser's way back, or closing the page. `ask` is given what leaves the screen after all.
 */
export function useLeaving(isGuarded: boolean, ask: (leave: () => void) => void) {
  const navigation = useNavigation();
  usePreventRemove(isGuarded, ({ data }) => ask(() => navigation.dispatch(data.action)));
  useEffect(() => {
    if (!isGuarded || typeof document === 'undefined') return;
    const stay = (event: Event) => event.preventDefault();
    globalThis.addEventListener('beforeunload', stay);
    return () => globalThis.removeEventListener('beforeunload', stay);
  }, [isGuarded]);
}
