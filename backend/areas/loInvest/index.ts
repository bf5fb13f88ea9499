import type { Area } from '../../api.ts';
import { passInvestments } from './book.ts';
import { investments } from './investments.ts';
import { loans } from './loans.ts';
import { addLenders } from './past.ts';
import { loPlans } from './plans.ts';

/** Dollars for borrowers of the platform's partners. */
export const loInvest: Area = (api, world) => {
  addLenders(world);
  // Before the interest of the days that have passed is paid.
  world.passing.unshift((customer) => passInvestments(world, customer));
  for (const area of [loans, investments, loPlans]) area(api, world);
};
