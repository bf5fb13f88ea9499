import BigNumber from 'bignumber.js';
import { day, iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';

/** A part of the balance that can't leave yet. */
export interface Hold {
  /** Dollars. */
  Amount: number;
  Reason: string;
  ValidDate: string;
  /** "deposit" stops every withdrawal. */
  Direction: string;
}

/** What somebody at the platform put on hold. One made-up customer has a deposit that is being looked at. */
const ownHoldsOf = (world: World, { ID }: Customer) =>
  world.keep<Hold[]>(`holds.${ID}`, () => {
    const ValidDate = iso(world.clock.now() + 3 * day);
    const Reason = 'We are looking at your latest deposit. You can withdraw again once that is done.';
    return ID === 1061 ? [{ Amount: 250, Reason, ValidDate, Direction: 'deposit' }] : [];
  });

/** Money from a bank can be called back for a week. */
export function holdsOf(world: World, customer: Customer): Hold[] {
  const now = world.clock.now();
  const deposits = world.ledger
    .of(customer.ID, { asset: 'USD', account: 'available', kind: 'deposit', note: 'Bank transfer' })
    .filter(({ at }) => at > now - 7 * day)
    .map(({ amount, at }) => ({
      Amount: Number(amount),
      Reason: '',
      ValidDate: iso(at + 7 * day),
      Direction: '',
    }));
  return [...ownHoldsOf(world, customer).filter(({ ValidDate }) => Date.parse(ValidDate) > now), ...deposits];
}

/** What can leave now. */
export function withdrawable(world: World, customer: Customer, asset = 'USD'): BigNumber {
  const held = asset === 'USD' ? holdsOf(world, customer).map(({ Amount }) => Amount) : [];
  return BigNumber.max(world.ledger.balance(customer.ID, 'available', asset).minus(BigNumber.sum(0, ...held)), 0);
}
