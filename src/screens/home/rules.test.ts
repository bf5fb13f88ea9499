import { titleOfLevel, titleOfPoints } from './card/level';
import { hasExperience } from './card/ReviewTicket';
import { collapseDistance, restOf } from './collapse';
import { screenOf } from './sections/HomePromotion';
import { pendingReward } from './sections/HomeSpend';

test.each([
  [0, undefined],
  [0.3, 0],
  [0.9, collapseDistance],
  [1, undefined],
  [4, undefined],
])('a drag that ends with %d of the card gone comes to rest at %p', (part, rest) => {
  expect(restOf(part * collapseDistance)).toBe(rest);
});

test.each([
  [1, collapseDistance],
  [-1, 0],
])('a wheel that turns slowly (%d) gets on all the same', (step, rest) => {
  expect(restOf(0.3 * collapseDistance, step)).toBe(rest);
  expect(restOf(0.9 * collapseDistance, step)).toBe(rest);
});

const now = Date.parse('2027-03-10T12:00:00Z');
test.each([
  ['2027-03-05T12:00:00', false],
  ['2027-03-05T11:59:59', true],
  [undefined, false],
])('who deposited first at %s can tell about it: %s', (firstDeposit, can) => {
  expect(hasExperience(firstDeposit, now)).toBe(can);
});

test.each([
  [{ key: 'borrow' }, 'REFERRAL'],
  [{ key: 'borrow', term: 6 }, 'BORROW'],
  [{ key: 'usd', direction: 'invest' }, 'INVEST'],
  [{}, 'BORROW'],
])('the promotion %j leads to %s', (promotion, screen) => expect(screenOf(promotion)).toBe(screen));

test('only rewards that wait are counted, whatever else the list holds', () => {
  const tickets = [
    { status: 'pending', total: '1.5' },
    { status: 'pending', total: 2 },
    { status: 'claimed', total: 4 },
  ];
  expect(pendingReward([...tickets, null, { status: 'pending' }])).toBe(3.5);
  expect(pendingReward({ Result: null })).toBe(0);
});

test('friends raise the level that the card shows, not the one of the points', () => {
  const points = { amount_to_next_level: 200, next_level: 2, amount_to_3_level: 5000 };
  expect(titleOfPoints(points)).toBe('Gold Member');
  expect(titleOfLevel(points, { ID: 1, Membership: 3 })).toBe('Diamond Member');
  expect(titleOfPoints({ amount_to_next_level: 0 })).toBe('Diamond Member');
});
