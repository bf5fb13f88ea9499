import { keychain } from '../keychain';
import { randomBytes } from '../random';

const name = 'storeKey';

export const toHex = (bytes: Uint8Array) => {
  let text = '';
  for (const byte of bytes) text += (byte + 0x100).toString(16).slice(1);
  return text;
};

export const fromHex = (text: string) =>
  Uint8Array.from({ length: text.length / 2 }, (_, at) => Number.parseInt(text.slice(at * 2, at * 2 + 2), 16));

let key: Promise<string> | undefined;

/** The key that lies in the keychain, in hex: 32 bytes, made when they are first asked for. */
export function readKey(): Promise<string> {
  key ??= (async () => {
    const kept = await keychain.get(name);
    if (kept) return kept;
    const fresh = toHex(randomBytes(32));
    await keychain.set(name, fresh);
    return fresh;
  })();
  key.catch(() => {
    key = undefined;
  });
  return key;
}
