import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { depositsOf, leastAmount, total } from './book.ts';

/** Since when deposits count as new money. */
export const promotionDays = 10;

/** New money that is not yet lent at the promotion's rate. */
export function newMoney(world: World, customer: Customer): BigNumber {
  const since = world.clock.now() - promotionDays * day;
  const all = world.ledger.of(customer.ID, { asset: 'USD', account: 'available' });
  // A withdrawal that came back never left.
  const returned = new Set(all.filter(({ kind }) => kind === 'withdrawalReturn').map(({ reference }) => reference));
  const moved = all.filter(
    ({ at, kind, reference }) =>
      at >= since && (kind === 'deposit' || (kind === 'withdrawal' && !returned.has(reference))),
  );
  const lent = depositsOf(world, customer)
    .filter(({ createdAt, promotion }) => createdAt >= since && promotion === 'high_interest_rate')
    .flatMap(({ parts }) => parts.filter(({ isPromoted, status }) => isPromoted && status !== 'cancelled'));
  const left = BigNumber.sum(0, ...moved.map(({ amount }) => amount)).minus(total(lent));
  return left.gte(leastAmount) ? left.dp(2, BigNumber.ROUND_DOWN) : new BigNumber(0);
}

/** Lottery tickets for half a year: off until a developer lets it run at /outside/lottery. */
export const halfYearOffer = (world: World) =>
  world.keep('halfYearOffer', () => ({ runs: false, terms: 6, price: 100, most: 10_000 }));

export const firstInvestment = { terms: 1, amount: 1000 };
export function isFirstInvestment(world: World, { ID }: Customer): boolean {
  // What was cancelled is back, and adds up to nothing.
  const invested = world.ledger
    .of(ID, { asset: 'USD', account: 'available' })
    .filter(({ kind }) => kind === 'invest' || kind === 'investCancel');
  return (
    world.ledger.of(ID, { kind: 'deposit' }).length > 0 &&
    BigNumber.sum(0, ...invested.map(({ amount }) => amount)).isZero()
  );
}

/** The promotion that raises the rate of a term for this customer, and up to which amount. */
export function promotionOn(world: World, customer: Customer, months: number) {
  if (months === firstInvestment.terms) {
    const limit = new BigNumber(isFirstInvestment(world, customer) ? firstInvestment.amount : 0);
    return { promotion: 'first_invest', limit } as const;
  }
  return { promotion: 'high_interest_rate', limit: newMoney(world, customer) } as const;
}
