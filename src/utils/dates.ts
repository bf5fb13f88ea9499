import dayjs from 'dayjs';
import { DATE_FORMAT } from '../tables/app';

/** A moment as records hold it: a text without a zone is local time. */
export type DateValue = string | number | Date | null | undefined;

/** Servers write more digits of a second than every engine reads. */
const toMilliseconds = (text: string) => text.replace(/(\.\d{3})\d+/, '$1');

const read = (date: DateValue) => {
  const given = typeof date === 'string' ? toMilliseconds(date) : date;
  const moment = given || given === 0 ? dayjs(given) : undefined;
  // What has not happened yet is in the year 1 to some servers.
  return moment?.isValid() && moment.year() > 1 ? moment : undefined;
};

/** The moment of a record that is computed with, where a text without a zone is UTC. */
export function timeOf(text?: string | null): number {
  const [day = '', time] = toMilliseconds(text ?? '').split(/[T ]/);
  const found = Date.parse(time ? `${day}T${time}${/[Z+-]/i.test(time) ? '' : 'Z'}` : day);
  return found > 0 ? found : Number.NaN;
}

/** A date in the device's time zone: 05 Jan, 2021. Nothing to read gives an empty text, never today. */
export const formatDate = (date: DateValue, pattern = DATE_FORMAT): string => read(date)?.format(pattern) ?? '';

/** When a term ends: Jan 5, 2022. */
export const calculateTermEnd = (date?: DateValue): string => formatDate(date, 'MMM D, YYYY');

const spans: [seconds: number, one: string, many: string][] = [
  [86_400, 'a day', 'days'],
  [3600, 'an hour', 'hours'],
  [60, 'a minute', 'minutes'],
];

/** How long ago something was, in words: a few seconds ago, 3 minutes ago. */
export function timeAgo(text: string | null | undefined, now = Date.now()): string {
  const seconds = (now - timeOf(text)) / 1000;
  if (Number.isNaN(seconds)) return '';
  const [length, one, many] = spans.find(([span]) => seconds >= 0.75 * span) ?? [];
  if (!length) return 'a few seconds ago';
  const count = Math.round(seconds / length);
  return `${count > 1 ? `${count} ${many}` : one} ago`;
}

/** A span in days, hours, minutes and seconds, each with two digits at least. */
export function unitsOf(span: number) {
  const seconds = Math.max(0, Math.floor(span / 1000));
  const write = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return {
    days: write(seconds / 86_400),
    hours: write((seconds % 86_400) / 3600),
    minutes: write((seconds % 3600) / 60),
    seconds: write(seconds % 60),
  };
}

/** So many seconds as the hours, minutes and seconds of a clock. Whole days aren't told. */
export function clockOf(left: number): [hours: string, minutes: string, seconds: string] {
  const { hours, minutes, seconds } = unitsOf(left * 1000);
  return [hours, minutes, seconds];
}

/** So many calendar days from now. */
export function inDays(days: number): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}

/** A moment to the second: Jan 05 2022, 14:03:09. */
export const formatLocaleDate = (date: DateValue): string => formatDate(date, 'MMM DD YYYY, HH:mm:ss');

/** The device's day of this date at the given time, as the server's filters take it. */
export function createUTCDate(date: DateValue, hour = 0, minute = 0, second = 0): string | undefined {
  return read(date)?.hour(hour).minute(minute).second(second).toISOString();
}

/** The support team works in Ho Chi Minh City, which keeps one offset all year. */
const supportOffset = 7 * 3600_000;
const [opening, closing] = [9 * 3600, 18 * 3600];

/** Whether support is at work: Monday to Friday, after 9:00 and before 18:00 of its own clock. */
export function checkIsInWorkingTime(now: number = Date.now()): boolean {
  const there = new Date(now + supportOffset);
  const day = there.getUTCDay();
  const second = (there.getUTCHours() * 60 + there.getUTCMinutes()) * 60 + there.getUTCSeconds();
  return day >= 1 && day <= 5 && second > opening && second < closing;
}

/** How soon a coin deposit is credited: large ones wait for support. */
export function getServiceTime(coin: { Collateral?: unknown } | null | undefined, hasAmount?: boolean): string {
  if (!coin?.Collateral || !hasAmount) return 'a few minutes';
  return checkIsInWorkingTime() ? 'an hour' : 'a day';
}
