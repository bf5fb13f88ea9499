import dayjs from 'dayjs';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';

const units = ['week', 'day', 'hour', 'minute'] as const;

/** How long ago something was, as short as can be: 5m, 3h, 6d, 60w. */
export function getTextTimeAgo(time?: string | number | Date | null): string {
  const moment = time ? dayjs(time) : undefined;
  if (!moment?.isValid()) return '';
  for (const unit of units) {
    const num = dayjs().diff(moment, unit);
    if (num > 0) return t(`chat_support.age.${unit}`, { num });
  }
  return t('chat_support.age.now');
}

/** As the device counts days. */
export const isSameDay = (one?: string, other?: string): boolean =>
  Boolean(one && other) && dayjs(one).isSame(dayjs(other), 'day');

/** Sep 4, 2021 */
export const dayOf = (time?: string): string => Utils.formatDate(time, 'MMM D, YYYY');
