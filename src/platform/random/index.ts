import { getRandomValues } from 'expo-crypto';

/** Bytes that nobody can guess: for keys and nonces. */
export const randomBytes = (length: number): Uint8Array => getRandomValues(new Uint8Array(length));
