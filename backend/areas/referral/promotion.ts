import { day, iso } from '../../time.ts';
import type { World } from '../../world.ts';

/** The offer for customers who bring friends. A test changes its dates: it can begin and end while somebody looks. */
export const promotionOf = (world: World) =>
  world.keep('referralPromotion', () => ({
    /** Extra percent. */
    rate: 2,
    from_date: iso(world.clock.now() - 20 * day),
    to_date: iso(world.clock.now() + 40 * day),
  }));
