import type { Area } from '../../api.ts';
import { orders } from './orders.ts';
import { pairs } from './pairs.ts';
import { addTraders } from './past.ts';
import { moveOn } from './watch.ts';

/** Coins that are borrowed and sold, in the hope that they can be bought back for less. */
export const shortSelling: Area = (api, world) => {
  addTraders(world);
  world.passing.push((customer) => moveOn(world, customer));
  pairs(api, world);
  orders(api, world);
};
