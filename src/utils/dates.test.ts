/*
 * Checks the helpers for dates, month grids and spans against fixed moments. Where a helper reads
 * the clock itself, the clock is faked; timeAgo is handed its present instead. What depends on the
 * device's zone runs in a separate process, and the remaining tests use local times or plain
 * counts that come out alike in any zone.
 */
import { execFileSync } from 'node:child_process';
import { calendar, Utils } from '.';

// Both ends are excluded: 02:00:00 and 11:00:00 UTC are closed, a second further inside is open.
// The last two rows carry New York's offset to show that the weekday isn't taken from the text:
// Sunday 21:30 there is Monday 02:30 in UTC.
test.each([
  ['2022-01-04T02:00:00Z', 'Tuesday at opening', false],
  ['2022-01-04T02:00:01Z', 'Tuesday after opening', true],
  ['2022-01-04T10:59:59Z', 'Tuesday before closing', true],
  ['2022-01-04T11:00:00Z', 'Tuesday at closing', false],
  ['2022-01-07T20:00:00-05:00', 'Saturday, while it is Friday in New York', false],
  ['2022-01-09T21:30:00-05:00', 'Monday, while it is Sunday in New York', true],
])('%s is %s for the support team', (time, _, isWorking) => {
  jest.useFakeTimers({ now: new Date(time) });
  expect(Utils.checkIsInWorkingTime()).toBe(isWorking);
  // The answer depends on working hours only with collateral and a true second argument; otherwise
  // it stays at a few minutes.
  expect(Utils.getServiceTime({ Collateral: {} }, true)).toBe(isWorking ? 'an hour' : 'a day');
  expect(Utils.getServiceTime({ Collateral: {} }, false)).toBe('a few minutes');
  expect(Utils.getServiceTime({}, true)).toBe('a few minutes');
  jest.useRealTimers();
});

test('no date gives no text, never today', () => {
  for (const nothing of [undefined, null, '', 'soon', '0001-01-01T00:00:00Z']) {
    expect([Utils.calculateTermEnd(nothing), Utils.formatLocaleDate(nothing), Utils.createUTCDate(nothing)]).toEqual([
      '',
      '',
      undefined,
    ]);
  }
});

// Jest can't change the zone of its own process.
test('dates are those of the device, wherever it is', () => {
  // Setting TZ before each round moves the zone of this process. At 18:30 UTC it is already 5
  // January in the first and third zones but still the 4th in New York. The bare date must stay
  // the 4th in all three, though midnight UTC falls on the 3rd in New York.
  const program = `
    const dates = require('./src/utils/dates.ts');
    const answers = ['Asia/Ho_Chi_Minh', 'America/New_York', 'Pacific/Kiritimati'].map((zone) => {
      process.env.TZ = zone;
      const moment = '2022-01-04T18:30:00.123456Z';
      return [
        dates.formatDate(moment),
        dates.calculateTermEnd(moment),
        dates.formatLocaleDate(moment),
        dates.createUTCDate(moment, 23, 59, 59),
        dates.formatDate('2022-01-04'),
      ];
    });
    console.log(JSON.stringify(answers));`;
  // The path in the program is resolved from the working directory, so the tests have to start in
  // the project's root. tsx lets Node load the TypeScript file.
  const output = execFileSync(process.execPath, ['--import', 'tsx', '--input-type=commonjs', '-e', program]);
  expect(JSON.parse(String(output))).toEqual([
    ['05 Jan, 2022', 'Jan 5, 2022', 'Jan 05 2022, 01:30:00', '2022-01-05T16:59:59.123Z', '04 Jan, 2022'],
    ['04 Jan, 2022', 'Jan 4, 2022', 'Jan 04 2022, 13:30:00', '2022-01-05T04:59:59.123Z', '04 Jan, 2022'],
    ['05 Jan, 2022', 'Jan 5, 2022', 'Jan 05 2022, 08:30:00', '2022-01-05T09:59:59.123Z', '04 Jan, 2022'],
  ]);
});

test('the grid of a month', () => {
  const page = (...given: Parameters<typeof calendar.page>) => {
    const days = calendar.page(...given).map((day) => day.format('MM-DD'));
    return [days[0], days.at(-1), days.length];
  };
  // February 2027 is four whole weeks from a Monday.
  expect(page('2027-02-14', 1)).toEqual(['02-01', '02-28', 28]);
  // The first weekday and the length, 1 + 28, stay below 36, so a week is added.
  expect(page('2027-02-14', 1, true)).toEqual(['02-01', '03-07', 35]);
  // Weeks from Sunday need one day before the 1st and six after the 28th: 1 + 28 + 6 = 35.
  expect(page('2027-02-14')).toEqual(['01-31', '03-06', 35]);
  expect(calendar.month('2027-02-14')).toHaveLength(28);
  // The last day counts although its 07:00 is earlier than the hour of the first, which all the
  // days keep.
  expect(calendar.fromTo('2027-02-27T08:00', '2027-03-01T07:00').map((day) => day.format('D H'))).toEqual([
    '27 8',
    '28 8',
    '1 8',
  ]);
  // Half a day is cut to zero whole days, so midnight passes as no earlier than noon of the same
  // date. A text is refused even if it names a date.
  const [noon, midnight] = [new Date('2027-02-14T12:00'), new Date('2027-02-14T00:00')];
  expect([calendar.isLTE(noon, midnight), calendar.isGTE(midnight, noon), calendar.isGTE('2027-02-14', noon)]).toEqual([
    true,
    true,
    false,
  ]);
});

test.each([
  [5, 'a few seconds ago'],
  [60, 'a minute ago'],
  [190, '3 minutes ago'],
  [3000, 'an hour ago'],
  [3 * 86_400, '3 days ago'],
])('%s seconds are %s', (seconds, text) => {
  // The present is passed in, so no clock has to be faked.
  const now = Date.parse('2027-03-05T10:00:00Z');
  expect(Utils.timeAgo(new Date(now - seconds * 1000).toISOString(), now)).toBe(text);
});

test('a span is written in units, more than 99 days with three digits', () => {
  // The rest is 1 hour, 2 minutes and 3.999 seconds, and the broken second is dropped. The order
  // of the keys matters here.
  expect(Object.values(Utils.unitsOf(100 * 86_400_000 + 3_723_999))).toEqual(['100', '01', '02', '03']);
});

// The clock shows hours, minutes and seconds without the days, so 25 hours and 3 minutes read
// 01:03:00. Below zero it stands at zero.
test.each([
  [25 * 3600 + 3 * 60, ['01', '03', '00']],
  [599, ['00', '09', '59']],
  [0, ['00', '00', '00']],
  [-5, ['00', '00', '00']],
])('%i seconds on the clock', (seconds, shown) => expect(Utils.clockOf(seconds)).toEqual(shown));
