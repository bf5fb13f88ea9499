/*
 * Turns card purchases into lottery tickets. No status is stored: it is worked out per request
 * from the purchase time and a kept set of claimed ids, which both routes share. One route sums
 * the tickets up, the other claims what is pending.
 */
import type { Area } from '../../api.ts';
import { day, iso } from '../../time.ts';
import type { Customer } from '../../world.ts';
import { giveTickets } from '../lottery/book.ts';
import { purchasesOf } from './book.ts';

const lifetime = 30 * day;

/** A ticket of the lottery for every purchase, to be claimed within a month. */
export const rewards: Area = (api, world) => {
  /** The purchases whose tickets were claimed, by their entry in the ledger. */
  const claimedOf = ({ ID }: Customer) => world.keep(`cardTickets.${ID}`, () => new Set<number>());
  const ticketsOf = (customer: Customer) =>
    purchasesOf(world, customer).map(({ id, at }) => {
      const isOver = at + lifetime <= world.clock.now();
      // Claimed is tested first, so a claimed ticket never turns expired.
      const status = claimedOf(customer).has(id) ? 'claimed' : isOver ? 'expired' : 'pending';
      return { id, status, expired_at: iso(at + lifetime) };
    });

  api.get('spending-api/reward/rewards/summary/', ({ customer }) => {
    const tickets = ticketsOf(customer);
    const pending = tickets.filter(({ status }) => status === 'pending');
    const past = (['claimed', 'expired'] as const).map((wanted) => tickets.filter(({ status }) => status === wanted));
    // Two pending, three claimed and no expired tickets give rows with totals 1, 1 and 3; an empty
    // group gives none.
    return [...pending.map((ticket) => [ticket]), ...past].flatMap((group) => {
      const last = group.at(-1);
      return last ? { status: last.status, total: group.length, expired_at: last.expired_at } : [];
    });
  });
  api.post('spending-api/reward/rewards/claim-all/', ({ customer }) => {
    const pending = ticketsOf(customer).filter(({ status }) => status === 'pending');
    // Marked ids aren't pending in a later call, so nothing is given twice.
    for (const { id } of pending) claimedOf(customer).add(id);
    if (pending.length > 0) giveTickets(world, customer, pending.length, 'card');
    return true;
  });
};
