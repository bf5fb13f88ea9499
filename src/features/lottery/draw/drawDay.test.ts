import { formatDrawDay } from './drawDay';

// The tests' own clock is at none of these places: see the journey for a phone that is.
test.each([
  ['nine in the evening', '2027-01-05T05:00:00Z', '04 Jan, 2027'],
  ['a date alone', '2027-01-04', '04 Jan, 2027'],
  ['midnight without a place', '2027-01-04T00:00:00', '04 Jan, 2027'],
  ['with its own offset', '2027-01-04T21:00:00-08:00', '04 Jan, 2027'],
  ['in summer', '2027-07-06T05:00:00.000Z', '05 Jul, 2027'],
  ['nothing', undefined, ''],
  ['no date', 'soon', ''],
])('the day of a draw: %s', (_case, text, day) => expect(formatDrawDay(text)).toBe(day));
