import dayjs from 'dayjs';

/** A range of days, "YYYY-MM-DD". */
export interface Range {
  from: string;
  to: string;
}

const pattern = 'YYYY-MM-DD';

/** "02/27" for each calendar month that the range touches. */
export function getRangeMonths({ from, to }: Range): string[] {
  const last = dayjs(to).startOf('month');
  const months: string[] = [];
  for (let month = dayjs(from).startOf('month'); !month.isAfter(last); month = month.add(1, 'month')) {
    months.push(month.format('MM/YY'));
  }
  return months;
}

export const lastHalfYear = (now: number): Range => ({
  from: dayjs(now).subtract(6, 'month').format(pattern),
  to: dayjs(now).format(pattern),
});

/** Days of a range that ends today reach to the platform's day, which can be a day ahead: it counts in UTC. */
export function askedRange({ from, to }: Range, now: number): Range {
  const theirs = new Date(now).toISOString().slice(0, 10);
  return { from, to: to === dayjs(now).format(pattern) && theirs > to ? theirs : to };
}
