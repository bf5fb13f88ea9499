import { getRandomValues } from 'expo-crypto';

// Packages look for it where browsers have it; phones don't.
globalThis.crypto ??= { getRandomValues } as Crypto;

/** Bytes that nobody can guess: for keys and nonces. */
export const randomBytes = (length: number): Uint8Array => getRandomValues(new Uint8Array(length));
