import type { Network } from './types';

/** Most browsers don't tell what kind of connection they have. */
const type = () => {
  const { connection } = navigator as { connection?: { type?: string } };
  return navigator.onLine ? (connection?.type ?? 'unknown') : 'none';
};

function follow(tell: () => void) {
  tell();
  for (const event of ['online', 'offline']) globalThis.addEventListener(event, tell);
  return () => {
    for (const event of ['online', 'offline']) globalThis.removeEventListener(event, tell);
  };
}

export const network: Network = {
  isConnected: async () => navigator.onLine,
  subscribe: (onChange) => follow(() => onChange(navigator.onLine)),
  subscribeType: (onChange) => follow(() => onChange(type())),
};
