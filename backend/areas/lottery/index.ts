import type { Area } from '../../api.ts';
import { passLottery } from './book.ts';
import { draws } from './draw.ts';
import { missions } from './missions.ts';
import { addPast } from './past.ts';
import { terms } from './terms.ts';
import { tickets } from './tickets.ts';

/** The weekly lottery for people who lend. */
export const lottery: Area = (api, world) => {
  addPast(world);
  // Before the balance's own interest is paid.
  world.passing.unshift(() => passLottery(world));
  for (const area of [terms, tickets, draws, missions]) area(api, world);
};
