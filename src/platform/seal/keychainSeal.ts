import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { randomBytes } from '../random';
import { readKey } from './storeKey';
import type { Seal } from './types';

const nonceLength = 12;

const cipherFor = async (nonce: Uint8Array) => gcm(hexToBytes(await readKey()), nonce);

/** Encrypts with a key that lies in the keychain. */
export const keychainSeal: Seal = {
  async close(text) {
    const nonce = randomBytes(nonceLength);
    return bytesToHex(nonce) + bytesToHex((await cipherFor(nonce)).encrypt(utf8ToBytes(text)));
  },
  async open(closed) {
    const bytes = hexToBytes(closed);
    const opened = (await cipherFor(bytes.subarray(0, nonceLength))).decrypt(bytes.subarray(nonceLength));
    return bytesToUtf8(opened);
  },
};
