import BigNumber from 'bignumber.js';
import type { Customer, World } from '../../world.ts';
import { depositsOf, leastAmount, total } from './book.ts';

const day = 86_400_000;

/** Since when deposits count as new money. */
export const promotionDays = 10;

/** New money that is not yet lent at the promotion's rate. */
export function newMoney(world: World, customer: Customer): BigNumber {
  const since = world.clock.now() - promotionDays * day;
  const moved = world.ledger
    .of(customer.ID, { asset: 'USD', account: 'available' })
    .filter(({ at, kind }) => at >= since && (kind === 'deposit' || kind === 'withdrawal'));
  const lent = depositsOf(world, customer)
    .filter(({ createdAt, promotion }) => createdAt >= since && promotion === 'high_interest_rate')
    .flatMap(({ parts }) => parts.filter(({ isPromoted, status }) => isPromoted && status !== 'cancelled'));
  const left = BigNumber.sum(0, ...moved.map(({ amount }) => amount)).minus(total(lent));
  return left.gte(leastAmount) ? left.dp(2, BigNumber.ROUND_DOWN) : new BigNumber(0);
}

export const firstInvestment = { terms: 1, amount: 1000 };
export function isFirstInvestment(world: World, customer: Customer): boolean {
  const cancelled = depositsOf(world, customer)
    .filter(({ parts }) => parts.every(({ status }) => status === 'cancelled'))
    .map(({ id }) => `term-${id}`);
  const invested = world.ledger.of(customer.ID, { kind: 'invest' });
  return (
    world.ledger.of(customer.ID, { kind: 'deposit' }).length > 0 &&
    invested.every(({ reference = '' }) => cancelled.includes(reference))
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
