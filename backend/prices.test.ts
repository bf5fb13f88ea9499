/*
 * Checks how prices wander, and what setting, moving, stopping and running them does to present
 * and past values. The clock is stopped and moved by hand, and both tests share it along with the
 * prices.
 */
import { hour } from './time.ts';
import { World } from './world.ts';

const { clock, prices } = new World();
clock.stop();

/** How far the price gets in so many hours, in percent of what it was. */
function wayOf(coin: string, hours: number): number {
  // One price for each minute. A highest of 102 and a lowest of 100 come out as 2 percent.
  const all = Array.from({ length: hours * 60 }, (_, minute) => prices.of(coin, clock.now() + minute * 60_000) ?? 0);
  return (Math.max(...all) / Math.min(...all) - 1) * 100;
}

test('prices move by little in a moment and by more in a month, and dollars on the chain nearly stand still', () => {
  const now = clock.now();
  const moments = Array.from({ length: 20 }, (_, second) => prices.of('BTC', now + second * 1000) ?? 0);
  // Now and then it stands for a second.
  expect(new Set(moments).size).toBeGreaterThan(10);
  // After the slice `entries` counts from 0 again, so `moments[at]` is the price one second before
  // `price`.
  for (const [at, price] of moments.slice(1).entries()) expect(Math.abs(price / moments[at]! - 1)).toBeLessThan(0.001);
  expect(wayOf('BTC', 24 * 30)).toBeGreaterThan(wayOf('BTC', 1) * 3);
  expect(wayOf('USDT', 24)).toBeLessThan(0.2);
  // Plain objects inherit a `toString`, which must not pass for a listed coin.
  expect(prices.of('toString')).toBeUndefined();
});

test('a price can be set, moved and stopped; what it was before stays what it was', () => {
  const before = prices.of('DOGE');
  clock.move(hour);
  prices.set('DOGE', 0.2);
  expect(prices.of('DOGE')).toBe(0.2);
  prices.move('DOGE', -10);
  expect(prices.of('DOGE')).toBe(0.18);
  expect(prices.of('DOGE', clock.now() - hour)).toBe(before);

  prices.stop();
  clock.move(24 * hour);
  expect(prices.of('DOGE')).toBe(0.18);
  prices.run();
  clock.move(1000);
  // The day at rest doesn't count, so a second after running again there is no leap to catch up.
  expect(prices.of('DOGE')).toBeCloseTo(0.18, 3);
  clock.move(24 * hour);
  expect(prices.of('DOGE')).not.toBe(0.18);
});
