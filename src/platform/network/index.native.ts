import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

// Whether the device has a connection is enough: no host is asked every few seconds whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const network: Network = {
  isConnected: async () => (await NetInfo.fetch()).isConnected !== false,
  subscribe: (onChange) => NetInfo.addEventListener((state) => onChange(state.isConnected !== false)),
  subscribeType: (onChange) => NetInfo.addEventListener((state) => onChange(state.type)),
};
