/** Readers for what servers answer: fields may be missing, null, or of another kind than agreed. */

export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Without any field where there is no record. */
export const recordOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/** The records of a list; null and anything else is an empty one. */
export const recordsOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isRecord) : []);

/** Nothing for an empty text, and for what is none. A number counts as its text. */
export const textOf = (value: unknown): string | undefined =>
  typeof value === 'string' || typeof value === 'number' ? String(value) || undefined : undefined;

/** An amount, sent as a number or as text. What can't be read is unknown, never 0. */
export function numberOf(value: unknown): number | undefined {
  if (typeof value !== 'number' && (typeof value !== 'string' || value.trim() === '')) return undefined;
  const number = Number(value);
  return Number.isFinite(number) ? number : undefined;
}
