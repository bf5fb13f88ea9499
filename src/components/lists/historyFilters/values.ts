/** What has been chosen, by key: "YYYY-MM-DD" for a date, the whole option for a list. */
export type FilterValues = Record<string, unknown>;

export function keysOfRange(key: string): readonly [string, string] {
  const [from = '', to = from] = key.split('|');
  return [from, to];
}

/** The day after a "YYYY-MM-DD". */
export const dayAfter = (day: string): string =>
  new Date(Date.parse(`${day}T00:00:00Z`) + 86_400_000).toISOString().slice(0, 10);
