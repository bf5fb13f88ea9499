import dayjs, { type Dayjs } from 'dayjs';
import { type TextKey, t } from '../../i18n';
import { formatDate } from '../../utils/dates';

export const DATE_FORMATTER = 'YYYY-MM-DD';

export const TIME_RANGE_TYPE = {
  DAY: 'day',
  WEEK: 'week',
  MONTH: 'month',
  QUARTER: 'quarter',
  YEAR: 'year',
  ALL: 'all',
} as const;
export type PeriodType = Exclude<(typeof TIME_RANGE_TYPE)[keyof typeof TIME_RANGE_TYPE], 'all'>;

/** A day as it is written everywhere, "YYYY-MM-DD": the device's own, wherever that is. */
export type Day = string;
export const today = (): Day => dayjs().format(DATE_FORMATTER);

const move = (date: Dayjs, count: number, type: PeriodType) =>
  type === 'quarter' ? date.add(3 * count, 'month') : date.add(count, type);
/** Weeks begin on a Sunday, quarters in January, April, July and October. */
const startOf = (date: Day, type: PeriodType) => {
  const day = dayjs(date);
  return type === 'quarter' ? day.startOf('month').subtract(day.month() % 3, 'month') : day.startOf(type);
};
const daysOf = (start: Dayjs, type: PeriodType) => ({
  from_date: start.format(DATE_FORMATTER),
  to_date: move(start, 1, type).subtract(1, 'day').format(DATE_FORMATTER),
});

/** The first and the last day of the period that a day lies in, or of one before or after it. */
export const spanOf = (date: Day, type: PeriodType, away = 0) => daysOf(move(startOf(date, type), away, type), type);

/** Calendar days from the one to the other, whatever clocks did in between. */
export const daysUntil = (to: Day, from: Day = today()) => (Date.parse(to) - Date.parse(from)) / 86_400_000;

const titleFormats = { day: 'MM/DD/YYYY', week: 'MM/DD/YYYY', month: 'MM/YYYY', quarter: '', year: 'YYYY' };

/** One tab of a strip of periods. */
export interface PeriodRoute {
  /** The first day of the period. */
  key: Day;
  title: string;
  /** The period right after the current one. */
  future?: boolean;
}

function routeTitle(key: Day, type: PeriodType): string {
  if (type === 'quarter') return `Q${dayjs(key).month() / 3 + 1}/${formatDate(key, 'YYYY')}`;
  const current = spanOf(today(), type).from_date;
  if (key === current) return t(`budget.period.this_${type}`);
  if (key === spanOf(current, type, -1).from_date) return t(`budget.period.last_${type}`);
  if (key > current) return '';
  const format = PeriodUtils.titleFormatter(type);
  return type === 'week'
    ? `${formatDate(key, format)}-${formatDate(spanOf(key, type).to_date, format)}`
    : formatDate(key, format);
}

/** The periods that lists and summaries are asked for. They follow the clock. */
export const PeriodUtils = {
  /** How a summary's period is named to the server. */
  getPeriodRange: (date: Day, type: PeriodType): string => {
    if (type === 'year') return formatDate(date, 'YYYY');
    return type === 'quarter' ? spanOf(date, type).from_date : formatDate(date, 'YYYY-MM');
  },
  titleFormatter: (type: PeriodType = 'month'): string => titleFormats[type],
  /** The period that a day lies in, between its neighbours. */
  getRoutes: (date: Day, type: PeriodType): PeriodRoute[] => {
    const next = spanOf(today(), type, 1).from_date;
    const [before = '', key = '', after = ''] = [-1, 0, 1].map((away) => spanOf(date, type, away).from_date);
    const future = after === next;
    return [
      { key: before, title: routeTitle(before, type) },
      { key, title: routeTitle(key, type) },
      { key: after, title: future ? t('budget.period.future') : routeTitle(after, type), future },
    ];
  },
};

/** A period to choose, by its `value`: its days follow the clock. */
export interface PeriodOption {
  label: TextKey;
  value: string;
  from_date?: Day;
  to_date?: Day;
}
export interface ReportPeriod extends Required<PeriodOption> {
  type: PeriodType;
}

/** What the dashboard can look at. */
export const reportPeriods = (now = today()): ReportPeriod[] =>
  (['month', 'quarter', 'year'] as const).flatMap((type) => [
    { label: `budget.period.this_${type}`, value: `this_${type}`, type, ...spanOf(now, type) },
    { label: `budget.period.last_${type}`, value: `last_${type}`, type, ...spanOf(now, type, -1) },
  ]);

/** What a budget can be made for: here a week begins on a Monday. */
export function budgetPeriods(now = today()): Required<PeriodOption>[] {
  const monday = dayjs(now).subtract((dayjs(now).day() + 6) % 7, 'day');
  const types = ['month', 'quarter', 'year'] as const;
  return [
    { label: 'budget.period.this_week', value: 'this_week', ...daysOf(monday, 'week') },
    ...types.map((type) => ({
      label: `budget.period.this_${type}` as const,
      value: `this_${type}`,
      ...spanOf(now, type),
    })),
    ...types.map((type) => ({
      label: `budget.period.next_${type}` as const,
      value: `next_${type}`,
      ...spanOf(now, type, 1),
    })),
  ];
}

/** What income and expenses can be compared over. */
export function monthSpans(now = today()): Required<PeriodOption>[] {
  const { to_date } = spanOf(now, 'month');
  return [
    { label: 'budget.period.last_3_month', value: 'last_3_month', ...spanOf(now, 'month', -2), to_date },
    { label: 'budget.period.last_6_month', value: 'last_6_month', ...spanOf(now, 'month', -5), to_date },
    { label: 'budget.period.this_year', value: 'this_year', ...spanOf(now, 'year') },
  ];
}
