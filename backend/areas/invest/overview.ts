/*
 * Adds up what a customer lent and earned in each calendar month of a period. monthsOf cuts the
 * period into pieces, and overview fills each one from ledger entries and from the parts of the
 * deposits. The summary adds the rows before they are cut to their decimals, so it can be slightly
 * more than the printed months together.
 */
import BigNumber from 'bignumber.js';
import { type Call, refuseFlat } from '../../api.ts';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { depositsOf, earned } from './book.ts';
import { text } from './records.ts';

/** The months that a range of days touches, as moments: [from, to). */
export function monthsOf(from: string | undefined, to: string | undefined) {
  const start = Date.parse(from ?? '');
  // The last day counts in full, so the end is the midnight after it.
  const end = Date.parse(to ?? '') + day;
  // A missing or unreadable date is NaN and fails this comparison too.
  if (!(start < end)) throw refuseFlat('invalid_date', 'Please choose another period.');
  const months: [number, number][] = [];
  // January 30 to March 2 gives [Jan 30, Feb 1), [Feb 1, Mar 1) and [Mar 1, Mar 3), all in UTC.
  // After December, Date.UTC rolls over into the next year.
  for (let at = start; at < end; ) {
    const date = new Date(at);
    const next = Math.min(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1), end);
    months.push([at, next]);
    at = next;
  }
  return months;
}

/** What was lent and earned in each month. */
export function overview(world: World, customer: Customer, { from_date, to_date, void: isMarket }: Call['query']) {
  const type = isMarket === '1' ? 'void' : 'crypto_bond';
  const deposits = depositsOf(world, customer).filter((deposit) => deposit.type === type);
  const references = new Set(deposits.map(({ id }) => `term-${id}`));
  const orders = world.ledger
    .of(customer.ID, { asset: 'USD', account: 'holding' })
    .filter(({ reference = '' }) => references.has(reference));
  const kinds = ['invest', 'investCancel'];
  // Interest is asked for only up to the present, so a running month counts none for days to come.
  const rows = monthsOf(from_date, to_date).map(([from, to]) => ({
    amount: BigNumber.sum(
      0,
      ...orders.filter(({ kind, at }) => kinds.includes(kind) && at >= from && at < to).map((entry) => entry.amount),
    ),
    interest_amount: BigNumber.sum(
      0,
      ...deposits.flatMap((deposit) =>
        deposit.parts
          .filter(({ status }) => status !== 'matching' && status !== 'cancelled')
          .map((part) => earned(deposit, part, from, Math.min(to, world.clock.now()))),
      ),
    ),
  }));
  const sum = (field: 'amount' | 'interest_amount') => BigNumber.sum(0, ...rows.map((row) => row[field]));
  const write = (row: (typeof rows)[number]) => ({
    amount: text(row.amount),
    interest_amount: text(row.interest_amount, 8),
  });
  const summary = { amount: sum('amount'), interest_amount: sum('interest_amount') };
  return {
    // Nothing at all is the number.
    summary:
      summary.amount.isZero() && summary.interest_amount.isZero() ? { amount: 0, interest_amount: 0 } : write(summary),
    by_month: rows.map(write),
  };
}
