import dayjs from 'dayjs';
import { Utils } from '../../../utils';

const units = [
  ['week', 'w'],
  ['day', 'd'],
  ['hour', 'h'],
  ['minute', 'm'],
] as const;

/** How long ago something was, as short as can be: 5m, 3h, 6d, 60w. */
export function getTextTimeAgo(time?: string | number | Date | null): string {
  const moment = time ? dayjs(time) : undefined;
  if (!moment?.isValid()) return '';
  for (const [unit, sign] of units) {
    const count = dayjs().diff(moment, unit);
    if (count > 0) return `${count}${sign}`;
  }
  return 'now';
}

/** As the device counts days. */
export const isSameDay = (one?: string, other?: string): boolean =>
  Boolean(one && other) && dayjs(one).isSame(dayjs(other), 'day');

/** Sep 4, 2021 */
export const dayOf = (time?: string): string => Utils.formatDate(time, 'MMM D, YYYY');
