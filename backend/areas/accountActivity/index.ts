import type { Area } from '../../api.ts';
import { coins } from './coins.ts';
import { dollars } from './dollars.ts';
import { ledger } from './ledger.ts';
import { overview } from './overview.ts';
import { livePast } from './past.ts';

/** The transaction history. It keeps nothing itself: it reads what the other areas have ordered and posted. */
export const accountActivity: Area = (api, world) => {
  // Before anything else happens to them.
  world.passing.unshift((customer) => livePast(world, customer));
  for (const part of [overview, dollars, coins, ledger]) part(api, world);
};
