import type { Storage } from './types';

type Place = Pick<globalThis.Storage, 'getItem' | 'setItem' | 'removeItem'>;

const memory = new Map<string, string>();
/** For whoever lets sites keep nothing: it is there until the page closes. */
const forNow: Place = {
  getItem: (key) => memory.get(key) ?? null,
  setItem: (key, text) => void memory.set(key, text),
  removeItem: (key) => void memory.delete(key),
};
function find(): Place {
  try {
    return globalThis.localStorage ?? forNow;
  } catch {
    return forNow;
  }
}
const place = find();

export const storage: Storage = {
  getItem: async (key) => place.getItem(key),
  setItem: async (key, text) => place.setItem(key, text),
  removeItem: async (key) => place.removeItem(key),
};
