import type { Storage } from './types';

type Place = Pick<globalThis.Storage, 'getItem' | 'setItem' | 'removeItem'>;

const memory = new Map<string, string>();
/** For whoever lets sites keep nothing: it is there until the page closes. */
const forNow: Place = {
  getItem: (key) => memory.get(key) ?? null,
  setItem: (key, text) => void memory.set(key, text),
  removeItem: (key) => void memory.delete(key),
};
function find(name: 'localStorage' | 'sessionStorage'): Place {
  try {
    return globalThis[name] ?? forNow;
  } catch {
    return forNow;
  }
}
const storageIn = (place: Place): Storage => ({
  getItem: async (key) => place.getItem(key),
  setItem: async (key, text) => place.setItem(key, text),
  removeItem: async (key) => place.removeItem(key),
});

export const storage = storageIn(find('localStorage'));
/** A reload keeps it, and no other tab has it. */
export const tabStorage = storageIn(find('sessionStorage'));
