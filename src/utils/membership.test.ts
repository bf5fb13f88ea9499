/*
 * Checks how membership points become a level, and how the platform's settings are laid over the
 * built-in texts. Levels come from the ranges in the record itself, so the tests bring their own
 * small table.
 */
import { MembershipTypes } from '../tables';
import { Utils } from '.';

/**
 * Each range ends where the next begins, and its end is excluded: 50 points are level 2, while
 * 1000 lie outside all three and give 0.
 */
const ranges = { 1: { REQUIREMENT: [25, 50] }, 2: { REQUIREMENT: [50, 100] }, 3: { REQUIREMENT: [100, 1000] } };

test.each([
  [24, 0],
  [25, 1],
  [49, 1],
  [50, 2],
  [100, 3],
  [1000, 0],
])('%i points are level %i', (amount, level) => {
  expect(Utils.getCurrentLevel({ data: { amount }, settings: ranges })).toBe(level);
});

test('points lie where the record says, and in its data otherwise', () => {
  const record = { data: { amount: 1 }, summary: { amount: 30 }, settings: ranges };
  // The type names the summary, whose 30 points reach level 1; the 1 point in data would give
  // none.
  expect(Utils.getCurrentLevel({ ...record, object_type: 'summary' })).toBe(1);
  expect(Utils.getCurrentLevel(record)).toBe(0);
  expect(Utils.getCurrentLevel()).toBe(0);
});

test('what the platform says of a level lies over the texts, and changes nothing for others', () => {
  // Kept as text, because a reference to the shared table would change along with it and hide a
  // stray write.
  const before = JSON.stringify(MembershipTypes);
  const settings = Utils.getSettings({ settings: { 2: { REFERRAL: 1.75, title: 'Platin' } as object } });
  expect(Object.keys(settings)).toEqual(['1', '2', '3']);
  expect(settings['2']).toMatchObject({ type: 2, title: 'Platin', REFERRAL: 1.75 });
  expect(settings['1']).toMatchObject({ type: 1, title: 'Gold Member' });
  expect(JSON.stringify(MembershipTypes)).toBe(before);
});
