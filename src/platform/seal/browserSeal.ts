import type { Seal } from './types';

const nonceLength = 12;
const name = 'seal';

/** A browser hides its cipher and its database from pages that came over an open line, and some in private windows. */
export const hasBrowserSeal = (): boolean => Boolean(globalThis.crypto?.subtle && globalThis.indexedDB);

const settled = <Value>(request: IDBRequest<Value>) =>
  new Promise<Value>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** The browser keeps the key and uses it, but never hands it out: copying what lies in storage is not enough. */
async function makeKey(): Promise<CryptoKey> {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const opening = indexedDB.open(name);
  opening.onupgradeneeded = () => opening.result.createObjectStore(name);
  const database = await settled(opening);
  const keys = database.transaction(name, 'readwrite').objectStore(name);
  // Another tab may have been faster: the first key stays.
  const kept: CryptoKey | undefined = await settled(keys.get(name));
  if (!kept) await settled(keys.put(fresh, name));
  database.close();
  return kept ?? fresh;
}

let key: Promise<CryptoKey> | undefined;
function readKey(): Promise<CryptoKey> {
  key ??= makeKey();
  key.catch(() => {
    key = undefined;
  });
  return key;
}

const toText = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const toBytes = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

export const browserSeal: Seal = {
  async close(text) {
    const nonce = crypto.getRandomValues(new Uint8Array(nonceLength));
    const closed = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv: nonce },
      await readKey(),
      new TextEncoder().encode(text),
    );
    return `${toText(nonce)}.${toText(new Uint8Array(closed))}`;
  },
  async open(closed) {
    const [nonce = '', rest = ''] = closed.split('.');
    const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: toBytes(nonce) }, await readKey(), toBytes(rest));
    return new TextDecoder().decode(opened);
  },
};
