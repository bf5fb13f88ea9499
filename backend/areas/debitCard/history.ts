/*
 * Lists the money that moved on a card and the requests that funded it, both newest first and in
 * pages. Rows are shaped and sorted before paging, so that page one holds the latest.
 */
import type { Area } from '../../api.ts';
import { iso } from '../../time.ts';
import { bookOf } from './book.ts';
import { listed } from './credit.ts';
import { cardOf } from './programme.ts';

/** What has come onto a card and gone from it. */
export const history: Area = (api, world) => {
  api.get('spending-api/debit/cards/:id/transactions/', (call) => {
    cardOf(world, call);
    // Entries are found by customer and account; the card's id in the path is only checked.
    const entries = world.ledger.of(call.customer.ID, { account: 'card' });
    const rows = entries.map(({ id, amount, at, kind, note }) => ({
      id,
      description: note ?? (kind === 'cardFunding' ? 'Money added' : kind),
      billing_amount: kind === 'cardPurchase' ? { amount, currency: 'USD' } : null,
      amount,
      // In seconds.
      created_at: Math.floor(at / 1000),
    }));
    return listed(newestFirst(rows), call.query);
  });

  api.get('spending-api/debit/fund-requests/', ({ customer, query }) => {
    const rows = bookOf(world, customer).fundings.map(({ id, amount, isCredit, at }) => ({
      id,
      amount: amount.toFixed(2),
      use_credit: isCredit,
      created_at: iso(at),
    }));
    return listed(newestFirst(rows), query);
  });
};

/**
 * Sorts in place, which is harmless as both callers pass a fresh array from map.
 */
const newestFirst = <Row extends { created_at: number | string }>(rows: Row[]) =>
  rows.sort((one, other) => (one.created_at < other.created_at ? 1 : -1));
