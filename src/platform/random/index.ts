/** Bytes that nobody can guess: for keys and nonces. */
export const randomBytes = (length: number): Uint8Array => crypto.getRandomValues(new Uint8Array(length));
