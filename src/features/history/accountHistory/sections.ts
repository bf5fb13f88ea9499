import type { Fields } from '../../../api/answers';
import { type DateValue, Utils } from '../../../utils';
import { keysOf } from '../historyList/page';

/** A row as it stands in its section: the text of its day in `created_at`, the moment itself beside it. */
export type DatedRow = Fields & { created_at: string; created_at_raw: unknown };

export type Entry = { key: string; title: string } | { key: string; row: DatedRow; isLast: boolean };

const dateOf = (row: Fields) => row.created_at ?? row.CreatedAt ?? row.Date;

/** Rows under the titles of their days. A day stands where its first row stands, and keeps its rows in their order. */
export function sectionsOf(rows: Fields[]): Entry[] {
  const keys = keysOf(rows);
  const days = new Map<string, Entry[]>();
  for (const [index, row] of rows.entries()) {
    const raw = dateOf(row);
    const day = Utils.formatDate((raw ?? Date.now()) as DateValue) || '-';
    const entry = { key: keys[index] as string, row: { ...row, created_at: day, created_at_raw: raw }, isLast: false };
    const section = days.get(day);
    if (section) section.push(entry);
    else days.set(day, [{ key: `day ${day}`, title: day }, entry]);
  }
  const entries = [...days.values()].flat();
  const last = entries.at(-1);
  if (last && 'row' in last) last.isLast = true;
  return entries;
}
