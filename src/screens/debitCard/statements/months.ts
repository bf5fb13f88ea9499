import type { CardStatement, StatementPeriod } from '../../../api';
import { t } from '../../../i18n';
import { DATE_FORMAT } from '../../../tables';
import { Utils } from '../../../utils';

/** One month of which there can be a statement. */
export interface StatementMonth {
  /** March 2023 */
  month: string;
  /** 01 Mar, 2023 to 31 Mar, 2023 */
  date: string;
  num_year: number;
  num_month: number;
}

/** Months since the year 0, or nothing to read. */
function count({ year, month }: NonNullable<StatementPeriod['start']> = {}): number {
  const isMonth = Number.isInteger(year) && Number(year) >= 1970 && Number(month) >= 1 && Number(month) <= 12;
  return isMonth ? Number(year) * 12 + Number(month) - 1 : Number.NaN;
}

/** The months of a period, the newest first. */
export function getDaysBetweenDates({ start, end }: StatementPeriod): StatementMonth[] {
  const [first, last] = [count(start), count(end)];
  const length = last >= first ? Math.min(last - first + 1, 1200) : 0;
  return Array.from({ length }, (_, back) => {
    const [year, month] = [Math.floor((last - back) / 12), (last - back) % 12];
    const day = (date: Date) => Utils.formatDate(date, DATE_FORMAT);
    return {
      month: Utils.formatDate(new Date(year, month, 1), 'MMMM YYYY'),
      date: t('debit_card.period', {
        from: day(new Date(year, month, 1)),
        to: day(new Date(year, month + 1, 0)),
      }),
      num_year: year,
      num_month: month + 1,
    };
  });
}

/** What a statement is called among somebody's files. */
export const fileName = ({ type, month, year }: CardStatement) =>
  `${[type, month, year].map((part) => String(part ?? '').replace(/[^\w-]/g, '')).join('_')}.pdf`;
