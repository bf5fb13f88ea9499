/*
 * Checks which texts can be a ticket, how a ticket scores against drawn numbers, and whether the
 * computed odds agree with plain probability.
 */
import { isTicket, matchedOf, pairs, patternOf, rewardRules } from './rules.ts';

test.each([
  ['12034507703312', true],
  ['01020304050660', true],
  ['01020304050661', false],
  ['71020304050601', false],
  ['01010304050601', false],
  ['0102030405060', false],
  [undefined, false],
])('whether %s can be a ticket', (number, isOne) => expect(isTicket(number)).toBe(isOne));

// Only equal places count: in the second row the swapped 01 and 02 score nothing, and places three
// to six give 4.
test.each([
  ['01020304050607', '01020304050607', 16],
  ['01020304050607', '02010304050608', 4],
  ['01020304050607', '11121314151607', 10],
  ['01020304050607', '0102', 2],
  ['01020304050607', '', 0],
])('%s beside %s matches as %i', (number, drawn, matched) =>
  expect(matchedOf(patternOf(number, pairs(drawn)))).toBe(matched),
);

test('the chances are those of the draw', () => {
  const odds = Object.fromEntries(rewardRules.map((rule) => [rule.num_matched, rule.odds]));
  expect(odds[16]).toBe(70 * 69 * 68 * 67 * 66 * 65 * 60);
  // Whatever is drawn, a ticket matches in one way.
  const none = 1 - rewardRules.reduce((sum, rule) => sum + 1 / rule.odds, 0);
  // The expected value, about 0.899, ignores that several places can be right at once, so it is
  // compared only to within 0.05.
  expect(none).toBeCloseTo((1 - 6 / 70) * (59 / 60), 1);
});
