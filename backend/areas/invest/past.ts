/*
 * Gives two of the first customers a history of term deposits, booked through the same place
 * function as new orders but dated back.
 */
import BigNumber from 'bignumber.js';
import { day, minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { cancelRest, patience, place, type Renewal, terms } from './book.ts';

type Past = [daysAgo: number, amount: number, months: number, renewal?: Renewal];

const ada: Past[] = [
  [318, 1000, 3],
  [206, 1500, 6],
  [141, 2000, 6, 'principal_interest'],
  [74, 1200, 12],
  [19, 500, 3, 'principal'],
];

const rich: Past[] = [
  [340, 12_345_678.9, 12, 'principal_interest'],
  ...Array.from({ length: 44 }, (_, index): Past => {
    // Remainders vary the amounts yet give the same list every time: index 1 lends 100,000 + 719 ×
    // 1000 + 0.25 = 819,000.25.
    const amount = 100_000 + ((index * 7919) % 900) * 1000 + (index % 4) * 0.25;
    // The last index, 43, lies 2 days back. One more entry would fall into the future.
    return [346 - index * 8, amount, [12, 3, 12, 6][index % 4] ?? 12];
  }),
];

/** What the first customers have lent so far. */
export function addTermDeposits(world: World) {
  const lend = (customer: Customer, [daysAgo, amount, months, renewal]: Past) => {
    const { rate = 0 } = terms.find((term) => term.terms === months) ?? {};
    // Up to eight hours more are taken off, so that deposits differ in their time of day.
    const at = world.clock.now() - daysAgo * day - ((daysAgo * 37) % 480) * minute;
    return place(world, customer, { amount: new BigNumber(amount), terms: months, rate, renewal, at });
  };
  for (const customer of world.customers) {
    for (const past of { 1001: ada, 1004: rich }[customer.ID] ?? []) lend(customer, past);
    if (customer.ID !== 1001) continue;
    // Stopped while the second borrower was being looked for.
    const stopped = lend(customer, [118, 400, 1]);
    cancelRest(world, customer, stopped, stopped.createdAt + patience / 2);
  }
}
