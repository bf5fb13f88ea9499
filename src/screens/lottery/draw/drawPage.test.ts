import { settings } from '../../../settings';
import { drawnNumberIn, drawPageAddress, isFromDrawPage } from './drawPage';

const next = '2027-01-05T05:00:00.000Z';

test.each([
  [{ number: '0512', picked_number: 2 }, '05,12', 'The third number will be drawn in '],
  [{ number: '', picked_number: 0 }, '', 'The first number will be drawn in '],
  [{ number: '01020304050607', picked_number: 7 }, '01,02,03,04,05,06,07', 'The next number will be drawn in '],
  [undefined, '', 'The next number will be drawn in '],
])('the live draw is told what it has to know of %j', (period, number, title) => {
  const address = new URL(drawPageAddress(period, next));
  expect(address.href.startsWith(settings.LOTTERY_DRAW_PAGE_URL)).toBe(true);
  expect([...address.searchParams]).toEqual([
    ['number', number],
    ['old_number', number],
    ['next_time', next],
    ['title', title],
    ['domain', settings.DOMAIN_URL.slice(0, -1)],
    ['is_testing', 'true'],
  ]);
});

test.each([
  ['{"type":"completed","data":"07","numIndex":3}', { number: '07', position: 3 }],
  ['{"type":"completed","data":7,"numIndex":"3"}', { number: 7, position: 3 }],
  ['{"type":"ready"}', undefined],
  ['completed', undefined],
  ['null', undefined],
  ['', undefined],
])('what the page tells by %s', (message, drawn) => expect(drawnNumberIn(message)).toEqual(drawn));

test('no other site can tell of a draw', () => {
  const { origin } = new URL(settings.LOTTERY_DRAW_PAGE_URL);
  expect([origin, `${origin}.evil.example`, 'null', ''].map(isFromDrawPage)).toEqual([true, false, false, false]);
});
