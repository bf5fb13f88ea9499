import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { keychain } from '../keychain';
import { randomBytes } from '../random';
import type { Seal } from './types';

const keyName = 'storeKey';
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

/** Encrypts with a key that lies in the keychain. */
export const keychainSeal: Seal = {
  async close(text) {
    const nonce = randomBytes(nonceLength);
    return bytesToHex(nonce) + bytesToHex(gcm(await readKey(), nonce).encrypt(utf8ToBytes(text)));
  },
  async open(closed) {
    const bytes = hexToBytes(closed);
    const opened = gcm(await readKey(), bytes.subarray(0, nonceLength)).decrypt(bytes.subarray(nonceLength));
    return bytesToUtf8(opened);
  },
};
