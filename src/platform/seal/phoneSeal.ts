import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { keychainSeal } from './keychainSeal';
import { fromHex, readKey, toHex } from './storeKey';
import type { Seal } from './types';

/** What stands around the encrypted text: 12 bytes before it, 16 after it. */
const frame = 28;

const phoneKey = async () => AESEncryptionKey.import(await readKey(), 'hex');

/**
 * The phone encrypts by itself, in no time and with little code. `keychainSeal` does the same in the same way: each can
 * open what the other has closed, and it steps in where the phone fails.
 */
export const phoneSeal: Seal = {
  async close(text) {
    try {
      const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await phoneKey());
      return toHex(await sealed.combined());
    } catch {
      return keychainSeal.close(text);
    }
  },
  async open(closed) {
    try {
      const bytes = fromHex(closed);
      const opened = await aesDecryptAsync(AESSealedData.fromCombined(bytes), await phoneKey());
      // Older phones leave room behind the text.
      return new TextDecoder().decode(opened.subarray(0, bytes.length - frame));
    } catch {
      return keychainSeal.open(closed);
    }
  },
};
