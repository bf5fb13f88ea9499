import { type Area, pagedLower } from '../../api.ts';
import { addPast } from './past.ts';
import { membershipOf, pointRecords } from './records.ts';
import { levelRewards } from './rewards.ts';

/** Points, the level that they bring, and what a level brings. */
export const membership: Area = (api, world) => {
  addPast(world);
  levelRewards(api, world);

  api.get('saving-api/reward/membership/', ({ customer }) => membershipOf(world, customer));
  api.get('saving-api/reward/membership-point-history/', ({ customer, query }) =>
    pagedLower(pointRecords(world, customer), query, 10),
  );
};
