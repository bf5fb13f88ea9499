import BigNumber from 'bignumber.js';
import type { Area } from '../../api.ts';
import { webPage } from '../mail.ts';
import { confirm, moveOn } from './book.ts';
import { holdsOf, withdrawable } from './holds.ts';

/** The one book of what leaves: dollars, coins and transfers, each on its way for a while. */
export const withdrawals: Area = (api, world) => {
  // Before the interest of the days that have passed is paid.
  world.passing.unshift(() => moveOn(world));

  api.post('api/reserve/get-available-withdraw', ({ customer }) =>
    withdrawable(world, customer).times(100).integerValue(BigNumber.ROUND_DOWN).toNumber(),
  );
  api.post('api/reserve/get-hold-withdraw-detail', ({ customer }) => holdsOf(world, customer));

  api.open.get('outside/confirm-withdrawal', ({ query: { key } }) =>
    confirm(world, key)
      ? webPage('Your order is confirmed', '<p>Your money is on its way.</p>')
      : webPage('This link has been used', '<p>Please look at the order in the application.</p>'),
  );
};
