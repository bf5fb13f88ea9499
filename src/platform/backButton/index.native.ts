import { BackHandler } from 'react-native';
import type { OnBack } from './types';

/** Android's back button. The listener that came last is asked first. */
export const onBack: OnBack = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};
