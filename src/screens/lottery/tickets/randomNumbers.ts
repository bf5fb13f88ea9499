import { maxNumberTicket } from '../../../features';
import { maxPadNumber, maxPadNumberBrenmoor, twoDigits } from './pad';

/** Six different numbers in any order, and a bonus ball that may repeat one of them. `chance` is from 0 to below 1. */
export function randomNumbers(chance: () => number = Math.random): string[] {
  const upTo = (count: number) => Math.floor(chance() * count);
  const all = Array.from({ length: maxPadNumber }, (_, index) => twoDigits(index + 1));
  for (let last = all.length - 1; last > 0; last -= 1) {
    const other = upTo(last + 1);
    [all[last], all[other]] = [all[other] as string, all[last] as string];
  }
  return [...all.slice(0, maxNumberTicket - 1), twoDigits(1 + upTo(maxPadNumberBrenmoor))];
}
