/*
 * Opens two sessions for one customer, renews one of them twice from the same token and then ends
 * it, to see how far the end reaches.
 */
import { World } from '../world.ts';
import { addCustomers } from './customers.ts';
import { endSession, openSession, renewSession } from './sessions.ts';

test('a renewed session ends as a whole, whichever of its tokens somebody has copied; others go on', () => {
  const world = new World();
  addCustomers(world);
  const ada = world.customerByEmail('ada@example.com')!;
  const [first, elsewhere] = [openSession(world, ada), openSession(world, ada)];
  const renewed = renewSession(world, first.refreshToken)!;
  // The answer got lost: it is asked for again.
  expect(renewSession(world, first.refreshToken)).toBeDefined();

  // Ended by the newer token, yet the older one must stop working too, for renewing as well as for
  // signing in.
  endSession(world, renewed.token);
  expect([first, renewed].map(({ refreshToken }) => renewSession(world, refreshToken))).toEqual([undefined, undefined]);
  expect([first, renewed, elsewhere].map(({ token }) => world.signedIn(token)?.ID)).toEqual([
    undefined,
    undefined,
    ada.ID,
  ]);
});
