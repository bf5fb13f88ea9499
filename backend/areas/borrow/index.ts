import type { Area } from '../../api.ts';
import { moveOn } from './book.ts';
import { watch } from './creditLine.ts';
import { line } from './line.ts';
import { loans } from './loans.ts';
import { matches } from './matches.ts';
import { addBorrower } from './past.ts';

/** Dollars for coins that stay the customer's. */
export const borrowing: Area = (api, world) => {
  addBorrower(world);
  // Before the interest of the days that have passed is paid.
  world.passing.unshift((customer) => {
    moveOn(world, customer);
    watch(world, customer);
  });
  for (const area of [loans, line, matches]) area(api, world);
};
