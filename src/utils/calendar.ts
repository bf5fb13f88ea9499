import dayjs, { type Dayjs } from 'dayjs';

export { checkIsInWorkingTime } from './dates';

type Day = string | number | Date | Dayjs;

/** Every day from the one to the other, at the hour of the first. */
const days = (from: Dayjs, to: Dayjs): Dayjs[] =>
  Array.from({ length: Math.max(to.startOf('day').diff(from.startOf('day'), 'day') + 1, 0) }, (_, count) =>
    from.add(count, 'day'),
  );

/** Whole days from the second date to the first. */
const daysBetween = (one: Day, other: Day) => dayjs(one).diff(dayjs(other), 'day');
const isDate = (value: Day) => dayjs.isDayjs(value) || value instanceof Date;

/** Months and their days, as grids draw them. */
export default {
  sameMonth: (one: Day, other: Day) => dayjs(one).isSame(other, 'month'),
  sameDate: (one: Day, other: Day) => dayjs(one).isSame(other, 'day'),
  /** The days of a month. */
  month: (of: Day) => days(dayjs(of).startOf('month'), dayjs(of).endOf('month')),
  fromTo: (from: Day, to: Day) => days(dayjs(from), dayjs(to)),
  isLTE: (limit: Day, date: Day) => isDate(date) && daysBetween(date, limit) >= 0,
  isGTE: (date: Day, limit: Day) => isDate(date) && daysBetween(date, limit) >= 0,
  /** The days that a month's grid shows, in whole weeks. */
  page(of: Day, firstWeekday = 0, hasSixWeeks = false): Dayjs[] {
    const [first, last] = [dayjs(of).startOf('month'), dayjs(of).endOf('month').startOf('day')];
    const before = (first.day() - firstWeekday + 7) % 7;
    const after = (firstWeekday + 6 - last.day() + 7) % 7;
    const isShort = hasSixWeeks && first.day() + first.daysInMonth() < 36;
    return days(first.subtract(before, 'day'), last.add(after + (isShort ? 7 : 0), 'day'));
  },
  /** A moment whose local clock reads the time that the given one has in UTC. */
  convertUTCtoPST: (date: Day) =>
    dayjs(date)
      .millisecond(0)
      .add(-Math.trunc(dayjs().utcOffset() / 60), 'hour')
      .toDate(),
};
