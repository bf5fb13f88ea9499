import NetInfo from '@react-native-community/netinfo';

// Whether the device has a connection is enough: no host is asked every few seconds whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const network = {
  /** Only a device that knows it has no connection says no. */
  isConnected: async (): Promise<boolean> => (await NetInfo.fetch()).isConnected !== false,
  subscribe: (onChange: (isConnected: boolean) => void): (() => void) =>
    NetInfo.addEventListener((state) => onChange(state.isConnected !== false)),
  /** Told at once, and again with each change: "wifi", "cellular", "none"... */
  subscribeType: (onChange: (type: string) => void): (() => void) =>
    NetInfo.addEventListener((state) => onChange(state.type)),
};
