import type { ErrorRecord } from '../utils';

/** Readers for what servers answer: fields may be missing, null, or of another kind than agreed. */

export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Without any field where there is no record. */
export const recordOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/** The records of a list; null and anything else is an empty one. */
export const recordsOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isRecord) : []);

/** The records of a list without which there is no answer: then the load fails. */
export function knownRecords<Row extends object = Fields>(value: unknown, url?: string): Row[] {
  if (!Array.isArray(value)) throw { url, data: value } satisfies ErrorRecord;
  return recordsOf(value) as Row[];
}

/** The same for a record. */
export function knownRecord(value: unknown, url?: string): Fields {
  if (!isRecord(value)) throw { url, data: value } satisfies ErrorRecord;
  return value;
}

/** What a text holds as JSON; nothing where it holds none. */
export function jsonIn(text: unknown): unknown {
  if (typeof text !== 'string' || !text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/**
 * What somebody else has written, without the signs that turn its letters round, also where they stand in JSON: a link
 * would read like another address, and "fdp.exe" like a paper.
 */
export const unturned = (text: string): string =>
  text.replaceAll(/[\u202A-\u202E\u2066-\u2069]|\\u20(?:2[a-e]|6[6-9])/gi, '');

/** Nothing for an empty text, and for what is none. A number counts as its text. */
export const textOf = (value: unknown): string | undefined =>
  typeof value === 'string' || typeof value === 'number' ? String(value) || undefined : undefined;

/** An amount, sent as a number or as text. What can't be read is unknown, never 0. */
export function numberOf(value: unknown): number | undefined {
  if (typeof value !== 'number' && (typeof value !== 'string' || value.trim() === '')) return undefined;
  const number = Number(value);
  return Number.isFinite(number) ? number : undefined;
}

/** An amount without which there is no answer: then the load fails. */
export function knownAmount(value: unknown, url: string): number {
  const number = numberOf(value);
  if (number === undefined) throw { url, data: value } satisfies ErrorRecord;
  return number;
}

/** The same to compute with: an unknown amount is NaN. Nothing comes of it, no rule takes it, and it reads "--". */
export const amountOf = (value: unknown): number => numberOf(value) ?? Number.NaN;

/** Where nothing told means none: a fee that isn't charged, coins that haven't been bought yet. */
export const amountOrNone = (value: unknown): number => amountOf(value ?? 0);

/** A record with amounts in these fields; of those named last, nothing told means none. */
export const withAmounts = (record: Fields, fields: string[], orNone: string[] = []): Fields => ({
  ...record,
  ...Object.fromEntries(fields.map((field) => [field, amountOf(record[field])])),
  ...Object.fromEntries(orNone.map((field) => [field, amountOrNone(record[field])])),
});
