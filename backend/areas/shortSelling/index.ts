import type { Area } from '../../api.ts';
import { orders } from './orders.ts';
import { pairs } from './pairs.ts';
import { addTraders } from './past.ts';
import { moveOn } from './watch.ts';

/** Coins that are borrowed and sold, in the hope that they can be bought back for less. */
export const shortSelling: Area = (api, world) => {
  addTraders(world);
  // Before the interest of the days that have passed is paid: what was closed meanwhile has earned since then.
  world.passing.unshift((customer) => moveOn(world, customer));
  pairs(api, world);
  orders(api, world);
};
