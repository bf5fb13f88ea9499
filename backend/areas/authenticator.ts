import { createHmac } from 'node:crypto';

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const step = 30_000;

/** Bytes from the letters of a key, as authenticator applications take it (RFC 4648, base 32). */
function bytesOf(key: string): Buffer {
  const bits = [...key].map((letter) => alphabet.indexOf(letter).toString(2).padStart(5, '0')).join('');
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
}

/** The letters of a new key. */
export const keyOf = (random: Buffer) => [...random].map((byte) => alphabet[byte % 32]).join('');

/** The six digits that an authenticator with this key shows at a time (RFC 6238). */
export function codeAt(key: string, time: number): string {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(time / step)));
  const digest = createHmac('sha1', bytesOf(key)).update(counter).digest();
  const offset = (digest.at(-1) ?? 0) & 15;
  return String((digest.readUInt32BE(offset) & 0x7fffffff) % 1_000_000).padStart(6, '0');
}

/** Phones' clocks differ, and people need a while to type: the neighbouring codes do as well. */
export const isCode = (key: string, code: unknown, time: number) =>
  [-step, 0, step].some((away) => codeAt(key, time + away) === code);
