/*
 * Drives the hook without a real page: layouts and cursor places go in by hand, and the last
 * `scrollTo` tells where the page stands. With a margin of 28 and the text beginning at 100, each
 * expected offset can be worked out.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCursorInSight } from './useCursorInSight';

/** A page of 400 points, in which the text begins after 100. */
async function write() {
  const { result } = await renderHook(useCursorInSight);
  const { page, place, onCursor } = result.current;
  // Reports back like a real page; otherwise the hook would go on comparing with offset 0.
  const scrollTo = jest.fn(({ y }) => page.onScroll({ nativeEvent: { contentOffset: { y } } } as never));
  page.ref.current = { scrollTo } as never;
  const layout = (y: number, height: number) => ({ nativeEvent: { layout: { y, height } } }) as never;
  const see = (height: number) => act(async () => page.onLayout(layout(0, height)));
  await see(400);
  place.onLayout(layout(100, 900));
  const at = () => scrollTo.mock.lastCall?.[0].y;
  return { see, at, page, onCursor, cursor: (top: number) => onCursor({ top, bottom: top + 24 }) };
}

test('the page follows the cursor downwards and upwards, and rests while it is in sight', async () => {
  const { at, cursor } = await write();
  cursor(200);
  expect(at()).toBeUndefined();
  cursor(300);
  expect(at()).toBe(52);
  cursor(250);
  expect(at()).toBe(52);
  // Down to 100 + 724 + 28 - 400 = 452, then up to 100 + 100 - 28 = 172.
  cursor(700);
  cursor(100);
  expect(at()).toBe(172);
});

test('the keyboard doesn’t cover the line in which somebody writes', async () => {
  const { at, see, cursor, onCursor } = await write();
  cursor(200);
  await see(150);
  expect(at()).toBe(202);
  // Now they write the title.
  onCursor();
  await see(400);
  await see(100);
  expect(at()).toBe(202);
});
