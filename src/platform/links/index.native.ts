import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  initial: async () => {
    const url = await Linking.getInitialURL();
    return url ? { url } : null;
  },
  subscribe: (handler) => {
    const subscription = Linking.addEventListener('url', handler);
    return () => subscription.remove();
  },
};
