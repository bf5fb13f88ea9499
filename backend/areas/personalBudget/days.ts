import { day as aDay, isoDay } from '../../time.ts';

/** Days as text, "YYYY-MM-DD": they are the same wherever somebody is. */
export type Day = string;

const partsOf = (day: Day) => day.split('-').map(Number) as [number, number, number];

export const addDays = (day: Day, count: number): Day => isoDay(Date.parse(day) + count * aDay);

/** A month that lacks the day ends with its last one: after the 31st of January comes the 28th of February. */
export function addMonths(day: Day, count: number): Day {
  const [year, month, date] = partsOf(day);
  const last = new Date(Date.UTC(year, month + count, 0)).getUTCDate();
  return isoDay(Date.UTC(year, month - 1 + count, Math.min(date, last)));
}

export const monthStart = (day: Day): Day => `${day.slice(0, 7)}-01`;
export const monthEnd = (day: Day): Day => addDays(addMonths(monthStart(day), 1), -1);

/** The first and the last day of what a summary is asked for: "2026", "2026-10-01" for a quarter, or "2026-12". */
export function spanOf(type: string | undefined, range = ''): [Day, Day] {
  if (type === 'all') return ['0000-01-01', '9999-12-31'];
  if (type === 'year') return [`${range}-01-01`, `${range}-12-31`];
  const start = range.length === 7 ? `${range}-01` : range;
  return [start, monthEnd(addMonths(start, type === 'quarter' ? 2 : 0))];
}
