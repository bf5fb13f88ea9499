/*
 * Turns term deposits and their parts into the records that the application reads. A deposit's
 * record contains those of its matched parts, and both kinds take their interest fields from the
 * same helper. States and interest are worked out from the deposit at each call, and nothing is
 * written back to it.
 */
import BigNumber from 'bignumber.js';
import { iso } from '../../time.ts';
import type { World } from '../../world.ts';
import { earned, earnedByStar, isRunning, type Part, statusOf, type TermDeposit, works } from './book.ts';

/**
 * It may use text before the line that defines it, because it runs only once the module has
 * loaded.
 */
const extraRate = ({ reward }: TermDeposit) => text(new BigNumber(reward?.rate ?? 0));
/**
 * Cuts instead of rounding: 1.999 is written as 1.99, so an amount never looks larger than it is.
 */
export const text = (amount: BigNumber, decimals = 2) => amount.toFixed(decimals, BigNumber.ROUND_DOWN);

const interest = (world: World, deposit: TermDeposit, parts: Part[]) => {
  const sum = (to?: number) => BigNumber.sum(0, ...parts.map((part) => earned(deposit, part, 0, to)));
  const extra = BigNumber.sum(0, ...parts.map((part) => earnedByStar(deposit, part)));
  // An empty list is not over. One part that still works or waits keeps paid_interest_amount at
  // '0'.
  const isOver = parts.length > 0 && !parts.some((part) => works(part) || part.status === 'matching');
  // Who waits for the draw of a pool has bought nothing yet.
  const now = statusOf(deposit) === 'pending' ? deposit.createdAt : world.clock.now();
  // Only interest_amount leaves the extra out. The amounts for today and paid out are written
  // without taking it off.
  return {
    interest_amount: text(sum().minus(extra), 8),
    interest_amount_today: text(sum(now), 8),
    paid_interest_amount: isOver ? text(sum(), 8) : '0',
    extra_interest_amount: text(extra, 8),
  };
};

/** The share of one borrower, as the application reads it. */
export const partRecord = (world: World, deposit: TermDeposit, part: Part) => ({
  id: part.id,
  amount: text(part.amount),
  rate: text(new BigNumber(part.rate)),
  extra_rate: extraRate(deposit),
  term: deposit.terms,
  status: part.status,
  created_at: iso(deposit.createdAt),
  due_date: iso(part.endedAt ?? deposit.dueAt),
  trial: false,
  can_sell: part.status === 'matched',
  ...interest(world, deposit, [part]),
});

export function depositRecord(world: World, deposit: TermDeposit) {
  const { parts, amount, promotion, renewal } = deposit;
  const isBought = deposit.type === 'void';
  // Wider than the status 'matched': whatever is neither waiting nor cancelled counts, while
  // can_sell asks for 'matched' itself.
  const matched = parts.filter(({ status }) => status !== 'matching' && status !== 'cancelled');
  const sum = (some: Part[]) => text(BigNumber.sum(0, ...some.map((part) => part.amount)));
  const waiting = parts.filter(({ status }) => status === 'matching');
  // A deposit matched in part can still be cancelled, since one waiting part is enough. With
  // nothing matched, interest is worked out over all parts.
  return {
    id: deposit.id,
    type: deposit.type,
    ...(deposit.poolID && { picked_borrow_id: deposit.poolID }),
    status: statusOf(deposit),
    amount: text(amount),
    matched_amount: sum(matched),
    hold_amount: sum(waiting),
    rate: text(new BigNumber(deposit.rate)),
    extra_rate: extraRate(deposit),
    term: deposit.terms,
    created_at: iso(deposit.createdAt),
    due_date: iso(deposit.dueAt),
    matched_term_deposits: matched.map((part) => partRecord(world, deposit, part)),
    promotion_type: promotion,
    auto_renew: renewal !== null,
    can_auto_renew: isRunning(deposit) && !promotion && !isBought,
    can_cancel: waiting.length > 0 && !isBought,
    can_delete: !isRunning(deposit) && matched.length === 0,
    can_apply_reward: parts.some(works) && !deposit.reward,
    ...interest(world, deposit, matched.length > 0 ? matched : parts),
  };
}
