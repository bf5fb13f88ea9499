/**
 * A moment in milliseconds, by two clocks: the phone's own, which anybody can set, and the time since the start, which
 * some phones don't count while they sleep.
 */
export interface Moment {
  clock: number;
  running: number;
}
export const thisMoment = (): Moment => ({ clock: Date.now(), running: performance.now() });

const minute = 60_000;
/** Whole minutes for which somebody counts as the one who has proved to be the owner. */
const patience = 5;

/** Whether the phone may be in other hands by now: the longer time counts, and so does a clock that was turned back. */
export function isLongAgo(since: Moment, now = thisMoment()): boolean {
  const byClock = Math.trunc((now.clock - since.clock) / minute);
  const running = Math.trunc((now.running - since.running) / minute);
  return Math.max(byClock, running) >= patience || byClock < 0;
}
