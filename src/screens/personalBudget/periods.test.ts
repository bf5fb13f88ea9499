/*
 * Checks the arithmetic of periods against a faked clock. It stands at 23:30 local time, when
 * zones west of Greenwich already have the next day in UTC, so a mix-up of the two would show
 * there.
 */
import { loadTexts } from '../../i18n';
import { budgetPeriods, daysUntil, monthSpans, type PeriodType, PeriodUtils, reportPeriods, today } from './periods';

/** Just before midnight, where the device is. */
const lateOn = (year: number, month: number, day: number) =>
  jest.useFakeTimers({ now: new Date(year, month - 1, day, 23, 30) });
// The expected titles are words, not text keys, so the texts have to be there first.
beforeAll(() => loadTexts());
afterEach(() => jest.useRealTimers());

/**
 * Writes the three tabs as one line, with a star for the future one. Trimming lets a tab without a
 * title appear as its bare key.
 */
const strip = (date: string, type: PeriodType) =>
  PeriodUtils.getRoutes(date, type)
    .map(({ key, title, future }) => [key, title, future ? '*' : ''].join(' ').trim())
    .join(' | ');

// In the last case the chosen month is itself ahead of the clock. The star belongs only to a last
// tab that comes right after the current period, so February gets neither a star nor a title.
test.each<[string, PeriodType, string]>([
  ['2026-12-16', 'day', '2026-12-15 Yesterday | 2026-12-16 Today | 2026-12-17 Future *'],
  ['2026-12-14', 'day', '2026-12-13 12/13/2026 | 2026-12-14 12/14/2026 | 2026-12-15 Yesterday'],
  ['2026-12-16', 'week', '2026-12-06 Last week | 2026-12-13 This week | 2026-12-20 Future *'],
  ['2026-12-06', 'week', '2026-11-29 11/29/2026-12/05/2026 | 2026-12-06 Last week | 2026-12-13 This week'],
  ['2026-12-16', 'month', '2026-11-01 Last month | 2026-12-01 This month | 2027-01-01 Future *'],
  ['2026-12-16', 'quarter', '2026-07-01 Q3/2026 | 2026-10-01 Q4/2026 | 2027-01-01 Future *'],
  ['2025-06-01', 'year', '2024-01-01 2024 | 2025-01-01 Last year | 2026-01-01 This year'],
  ['2027-01-01', 'month', '2026-12-01 This month | 2027-01-01 | 2027-02-01'],
])('the periods around %s, by the %s', (date, type, expected) => {
  lateOn(2026, 12, 16);
  expect(strip(date, type)).toBe(expected);
});

test('periods stay whole on a 31st, in a leap year, and where clocks change', () => {
  lateOn(2028, 1, 31);
  expect(today()).toBe('2028-01-31');
  const span = (value: string) => {
    // Some values, such as `this_year`, stand in more than one list, and the last one found
    // counts.
    const found = [...reportPeriods(), ...budgetPeriods(), ...monthSpans()].findLast((one) => one.value === value);
    return `${found?.from_date} ${found?.to_date}`;
  };
  // Counted from the first of January and not from the 31st, so February isn't skipped; its end is
  // the day before the first of March.
  expect(span('next_month')).toBe('2028-02-01 2028-02-29');
  expect(span('last_quarter')).toBe('2027-10-01 2027-12-31');
  expect(span('last_3_month')).toBe('2027-11-01 2028-01-31');
  // A Monday.
  expect(span('this_week')).toBe('2028-01-31 2028-02-06');

  // In the US, Europe and elsewhere a day of these has 23 or 25 hours.
  for (const [month, day] of [
    [3, 8],
    [3, 29],
    [10, 25],
    [11, 1],
  ] as const) {
    // All four dates are Sundays. A budget's week ends on that day, while a strip's week begins on
    // it, so the next one is exactly 7 days away.
    lateOn(2026, month, day);
    expect(budgetPeriods()[0]?.to_date).toBe(today());
    expect(PeriodUtils.getRoutes(today(), 'day').map(({ title }) => title)).toEqual(['Yesterday', 'Today', 'Future']);
    expect(daysUntil(PeriodUtils.getRoutes(today(), 'week')[2]?.key ?? '')).toBe(7);
  }
});

// A day and a month are both asked for by the month, a quarter by its first day.
test.each<[PeriodType, string]>([
  ['day', '2026-12'],
  ['month', '2026-12'],
  ['quarter', '2026-10-01'],
  ['year', '2026'],
])('a %s is asked for as %s', (type, range) => {
  expect(PeriodUtils.getPeriodRange('2026-12-16', type)).toBe(range);
});
