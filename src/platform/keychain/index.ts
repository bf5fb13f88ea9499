import { browserSeal, hasBrowserSeal } from '../seal/browserSeal';
import type { Keychain } from './types';

const nameOf = (name: string) => `keychain.${name}`;

/** Without a key that the browser guards, a secret is kept for the life of the tab only. */
const ofTheTab: Keychain = {
  get: async (name) => sessionStorage.getItem(nameOf(name)),
  set: async (name, secret) => sessionStorage.setItem(nameOf(name), secret),
};

const ofTheBrowser: Keychain = {
  get: async (name) => {
    const closed = localStorage.getItem(nameOf(name));
    return closed && browserSeal.open(closed).catch(() => null);
  },
  set: async (name, secret) => localStorage.setItem(nameOf(name), await browserSeal.close(secret)),
};

export const keychain = hasBrowserSeal() ? ofTheBrowser : ofTheTab;
