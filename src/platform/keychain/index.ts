import type { Keychain } from './types';

// A browser has no keychain: the secret is kept for the life of the tab only.
export const keychain: Keychain = {
  get: async (name) => sessionStorage.getItem(`keychain.${name}`),
  set: async (name, secret) => sessionStorage.setItem(`keychain.${name}`, secret),
};
