import dayjs from 'dayjs';
import { DATE_FORMAT } from '../../../tables';
import { Utils } from '../../../utils';

/** Numbers are drawn by the winter clock of the Pacific coast, all year. */
const behind = 8 * 3_600_000;

/** The calendar day of a draw, the same wherever the phone is; a date without a time is that day. Nothing to read: "". */
export function formatDrawDay(text?: string | null, pattern = DATE_FORMAT): string {
  const at = Utils.timeOf(text);
  if (Number.isNaN(at)) return '';
  const there = new Date(at % 86_400_000 === 0 ? at : at - behind);
  return dayjs(new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate(), 12)).format(pattern);
}
