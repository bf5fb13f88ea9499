import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { keychain } from '../platform/keychain';
import { randomBytes } from '../platform/random';
import { storage } from '../platform/storage';

const keyName = 'storeKey';
const mark = 'sealed:';
const nonceLength = 12;

let key: Promise<Uint8Array> | undefined;

function readKey(): Promise<Uint8Array> {
  key ??= (async () => {
    const kept = await keychain.get(keyName);
    if (kept) return hexToBytes(kept);
    const fresh = randomBytes(32);
    await keychain.set(keyName, bytesToHex(fresh));
    return fresh;
  })();
  key.catch(() => {
    key = undefined;
  });
  return key;
}

/** Device storage whose texts only this installation can read: they hold tokens, balances and tax numbers. */
export const sealedStorage = {
  /** An entry that can't be opened reads as none; one from before entries were sealed reads as it is. */
  async getItem(name: string): Promise<string | null> {
    const text = await storage.getItem(name);
    if (!text?.startsWith(mark)) return text;
    try {
      const bytes = hexToBytes(text.slice(mark.length));
      const opened = gcm(await readKey(), bytes.subarray(0, nonceLength)).decrypt(bytes.subarray(nonceLength));
      return bytesToUtf8(opened);
    } catch {
      return null;
    }
  },
  async setItem(name: string, text: string): Promise<void> {
    const nonce = randomBytes(nonceLength);
    const closed = gcm(await readKey(), nonce).encrypt(utf8ToBytes(text));
    await storage.setItem(name, mark + bytesToHex(nonce) + bytesToHex(closed));
  },
};
