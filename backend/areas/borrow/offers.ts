import type { Call } from '../../api.ts';
import { day, iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { cameByCode } from '../referral/book.ts';
import { loansOf } from './book.ts';

/** Percent off the rate of a loan: with certain coins that secure it alone, or on the credit line. */
export function borrowPromotions(world: World) {
  const first = world.keep('borrowPromotions', () => world.clock.now());
  // One that ends is followed by the next.
  const begun = world.clock.now() - ((world.clock.now() - first) % (20 * day));
  const dates = {
    FromDate: iso(begun - 10 * day),
    ToDate: iso(begun + 20 * day),
  };
  return [
    {
      ID: 31,
      key: 'BTC',
      term: 3,
      Name: 'Borrow against Bitcoin',
      Description: 'One percent off your loan rate for three months.',
      CollateralSymbols: 'BTC,ETH',
      Terms: '3,6',
      DiscountRate: 100,
      ...dates,
    },
    {
      ID: 32,
      key: 'credit',
      term: 12,
      Name: 'A year for less',
      Description: 'Half a percent off a loan of twelve months on your credit line.',
      CollateralSymbols: '',
      Terms: '12',
      DiscountRate: 50,
      ...dates,
    },
  ];
}

/** Who came by a friend's code pays no interest for a first loan of a month. */
export const firstLoan = { months: 1, reward: 100 };
export const isFirstLoan = (world: World, customer: Customer) =>
  cameByCode(world, customer) &&
  loansOf(world, customer).every(({ state }) => state === 'cancelled' || state === 'timeout');

/** STAR that can be redeemed at once. */
export const mostStar = 3;

/** Takes the STAR that somebody redeems, and gives their number: nothing when there are too few, or too many at once. */
export function takeStar(world: World, { customer, body }: Call, reference: string): number | undefined {
  const amount = Number(body.amount);
  const entry = { customerID: customer.ID, asset: 'STAR', account: 'available' };
  const isThere = world.ledger.balance(customer.ID, entry.account, entry.asset).gte(amount);
  if (!(amount >= 0.01) || amount > mostStar || !isThere) return undefined;
  world.ledger.post({ ...entry, kind: 'redeem', amount: -amount, reference });
  return amount;
}
