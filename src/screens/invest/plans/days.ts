import { t } from '../../../i18n';
import { type DateValue, formatDate } from '../../../utils/dates';

const write = (date: DateValue) => formatDate(date, 'MMM D, YYYY');

/** A day of a plan, which the server keeps as midnight UTC: the same one everywhere. */
export const writeDay = (date?: string | null) => write(date?.slice(0, 10));

/** How long a plan runs. */
export const writeYears = (count: number | string) =>
  t(`extension.periodic_investment.${Number(count) > 1 ? 'years' : 'one_year'}`, { count: Number(count) });

/** The day on which a plan takes its first contribution: a month's first, after the day of its start. */
export function firstPayment(start: string): string {
  const [year = 0, month = 0] = start.split('-').map(Number);
  return write(new Date(year, month, 1));
}
