/*
 * Holds the colours of the app to the contrast that small text needs. Two known pairs pin the
 * measure itself; then each status colour, once readable has had it, and each stop of a button's
 * gradient must score above 4.5.
 */
import { btnGradientColors, btnInks } from '../components/buttons/filledButton';
import { COLOR_TYPE } from '../tables';
import { contrastOf, readable } from './contrast';

test('contrast is measured as the eye sees it', () => {
  expect(contrastOf('#FFFFFF', '#000000')).toBeCloseTo(21);
  expect(contrastOf('#767676', '#FFFFFF')).toBeCloseTo(4.54, 2);
});

test('every status can be read on white, in its own colour where that is strong enough', () => {
  for (const color of Object.values(COLOR_TYPE)) expect(contrastOf(readable(color), '#FFFFFF')).toBeGreaterThan(4.5);
  expect(readable(COLOR_TYPE.FAILED)).toBe(COLOR_TYPE.FAILED);
});

test.each(Object.entries(btnGradientColors))('the title of a button can be read: %s', (type, colors) => {
  // A type that has no ink of its own is measured with a white title.
  const ink = btnInks[type as keyof typeof btnInks] ?? '#FFFFFF';
  for (const color of colors) expect(contrastOf(ink, color)).toBeGreaterThan(4.5);
});
