import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** iOS says beforehand what its keyboard will do; Android only afterwards. */
const [shows, hides] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Whether the phone's keyboard takes half of the screen. */
export function useKeyboardShown(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(shows, () => setShown(true)),
      Keyboard.addListener(hides, () => setShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isShown;
}
