import { GIFT_TYPE, type GiftChatItem, mostSpins } from '../../api';
import { giftChatItemOf } from '../../api/giftBox';
import { loadTexts } from '../../i18n';
import { againAt, isDisabled, spinText } from './missions/rules';
import { getDescFromValue, titleOf } from './parts/prizes';
import { fitLabel, outlineOf, pointAt, randomColors, shuffle, targetOf } from './wheel/geometry';
import { sectionsOf, sentenceOf } from './wishes/feed';

beforeAll(() => loadTexts());

test.each([1, 2, 6, 8, 12])('with %s prizes, the one that was won ends under the pointer', (count) => {
  for (let won = 0; won < count; won += 1) {
    const turned = targetOf(won, count);
    expect(turned).toBeGreaterThanOrEqual(3600);
    // Which slice's middle stands at the top, after so many degrees to the right?
    const under = Array.from({ length: count }, (_, index) => ((index * 360) / count + turned) % 360);
    expect(under.findIndex((angle) => Math.min(angle, 360 - angle) < 0.001)).toBe(won);
  }
});

test('slices lie side by side from the top on, clockwise', () => {
  const starts = [0, 1, 2, 3].map((index) =>
    outlineOf(index, 4, 200)
      .match(/[\d.]+/g)!
      .slice(0, 2)
      .map(Number),
  );
  const corners = [0, 90, 180, 270].map((angle) => pointAt(100, 100, angle));
  for (const [index, { x, y }] of corners.entries()) {
    expect(Math.hypot(starts[index]![0]! - x, starts[index]![1]! - y)).toBeLessThan(1);
  }
  expect(new Set(randomColors(12)).size).toBe(12);
});

test('every order is as likely as any other', () => {
  const counts = new Map<string, number>();
  for (let turn = 0; turn < 6000; turn += 1) {
    const order = shuffle(['a', 'b', 'c']).join('');
    counts.set(order, (counts.get(order) ?? 0) + 1);
  }
  expect(counts.size).toBe(6);
  for (const count of counts.values()) expect(Math.abs(count - 1000)).toBeLessThan(200);
});

test('a long label goes over several lines, and none is lost', () => {
  expect(fitLabel('$1,000', 120)).toEqual({ lines: ['$1,000'], size: 18 });
  const { lines, size } = fitLabel('double membership points', 70);
  expect([lines.join(' '), lines.length > 1, size >= 9]).toEqual(['double membership points', true, true]);
});

test.each<[Parameters<typeof titleOf>[0], string, string, string]>([
  [{ ID: '1', Type: GIFT_TYPE.CASH, Reward: 0.5 }, '$0.5', '+$0.5', 'gift_box.history.cash_back'],
  [{ ID: '1', Type: GIFT_TYPE.CASH_3, Reward: 1000.999 }, '$1,000.99', '+$1,000.99', 'gift_box.history.cash_back'],
  [{ ID: '1', Type: GIFT_TYPE.CASH_2, Reward: 0, Description: 'x' }, '$0', '+$0', 'gift_box.history.cash_back'],
  [{ ID: '1', Type: GIFT_TYPE.POINT_X2, Reward: 0, Description: 'x2' }, 'x2', '+1', 'gift_box.history.point_x2'],
  [{ ID: '1', Type: GIFT_TYPE.TICKET, Reward: 1 }, '1', '+1', 'gift_box.history.one_ticket'],
  [{ ID: '1', Type: GIFT_TYPE.TICKET, Reward: 2 }, '2', '+2', 'gift_box.history.ticket'],
  [{ ID: '1', Type: GIFT_TYPE.FOOD, Reward: 3 }, '3', '+3', 'gift_box.history.point'],
])('the prize %j reads %s on the wheel, and %s %s when it is won', (prize, onWheel, amount, label) => {
  expect(getDescFromValue(prize)).toBe(onWheel);
  expect(titleOf(prize)).toMatchObject({ amount, label });
});

const row = (Type: number, Data?: unknown) =>
  giftChatItemOf({ ID: 1, Type, UserName: 'Wren', Message: 'Hi', Data, CreatedAt: '2027-01-05T09:05:00' });
const said = (item: GiftChatItem | undefined) =>
  item &&
  sentenceOf(item, 'CH Play')
    .map(({ text }) => text)
    .join('');

test.each([
  [row(2, JSON.stringify({ Type: 5, Reward: 1 })), 'Wren won 1 spin on their lucky spin'],
  [row(2, { Type: 5, Reward: 3 }), 'Wren won 3 spins on their lucky spin'],
  [row(2, { Type: 99, Reward: 3 }), 'Wren won 3  on their lucky spin'],
  [row(2, { Type: 7, Reward: 1 }), 'Wren won 1 ticket for Lending Lottery.'],
  [row(3, { Type: 'refer_1_friend', Name: 'Refer', NumTicket: 2 }), 'Wren got 2 spins for Refer. Get your spins here!'],
  [
    row(3, { Type: 'review_app', Name: 'Review app', NumTicket: 3 }),
    'Wren got 3 spins for reviewing the app at CH Play. Get your spins here!',
  ],
  [row(2, '{'), undefined],
  [row(3, 'null'), undefined],
])('a row of the feed says: %#', (item, text) => expect(said(item)).toBe(text));

test('today stands by the minute, earlier days as a whole', () => {
  const at = (CreatedAt: string): GiftChatItem => ({ ID: CreatedAt, CreatedAt });
  const items = ['2027-01-05T09:05:40', '2027-01-05T09:05:10', '2027-01-04T23:00:00', '2027-01-04T08:00:00'].map(at);
  const sections = sectionsOf(items, new Date('2027-01-05T12:00:00').getTime());
  expect(sections.map(({ title, data }) => [title, data.length])).toEqual([
    ['09:05', 2],
    ['04 Jan, 2027', 2],
  ]);
});

test('a task that is done waits, and a wish says until when', () => {
  const rule = { Type: 'send_birthday_wishes', IsDone: true, IsAllowed: false, LastTime: '2027-01-05T14:05:00' };
  expect([isDisabled(rule), againAt(rule)]).toEqual([true, '06 Jan, 2027 14:05 PM']);
  expect([isDisabled({ ...rule, IsAllowed: true }), againAt({ ...rule, IsAllowed: true })]).toEqual([false, undefined]);
  expect(againAt({ ...rule, Type: 'deposit_fiat' })).toBeUndefined();
  expect([spinText(1), spinText(1000), spinText()]).toEqual(['1 spin', '1,000 spins', '0 spin']);
  expect([250, 50].map((points) => mostSpins({ points, perSpin: 100 }))).toEqual([2, 0]);
  expect(mostSpins({ points: 50, perSpin: 0 })).toBe(0);
});
