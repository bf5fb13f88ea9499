/*
 * Answers the requests about a customer's term deposits: ordering, listing, exporting, cancelling,
 * selling, renewing and adding STAR to the rate. Handlers reach a deposit through listed or found,
 * which both read the calling customer's own list, and then leave the work to the functions of the
 * book and of the orders. Deposits and parts change with time only when passTerms runs, so it is
 * hooked in front of the other work in world.passing and called once more right after an order.
 * Whether a deposit may be deleted, renewed or given STAR is read from the flags of the same
 * depositRecord that is sent to the customer.
 */
import { type Area, type Call, Raw, refuseFlat } from '../../api.ts';
import { spreadsheet } from '../../spreadsheet.ts';
import { day } from '../../time.ts';
import type { World } from '../../world.ts';
import { borrowTerms } from '../borrow/book.ts';
import { mostStar, takeStar } from '../borrow/offers.ts';
import {
  cancelRest,
  depositsOf,
  isRunning,
  keep,
  passTerms,
  type Renewal,
  statusOf,
  type TermDeposit,
  terms,
  works,
} from './book.ts';
import { order, sell } from './orders.ts';
import { overview } from './overview.ts';
import { addTermDeposits } from './past.ts';
import { depositRecord, partRecord } from './records.ts';

/** What runs is listed as matched, whatever has been cancelled or offered of it. Bought ones are active, or over. */
function listedAs(deposit: TermDeposit) {
  if (deposit.type === 'void') return isRunning(deposit) ? 'active' : 'closed';
  // A deposit of 500 of which 75 was cancelled is listed as matched while the other 425 runs.
  // After its end statusOf looks at isCancelled before anything else that applies, so it is then
  // listed as cancelled, not closed.
  return isRunning(deposit) ? 'matched' : statusOf(deposit);
}

function listed(world: World, { customer, query }: Call): TermDeposit[] {
  const { type, from_date, to_date } = query;
  // One status arrives as a string and several as an array; flat makes a list of both. A missing
  // or empty one is dropped, which leaves an empty list and so no filter.
  const statuses = ([query.status].flat() as (string | undefined)[]).filter(Boolean);
  const from = Date.parse(from_date ?? '') || 0;
  // A day is added so that the last date counts in full: 2024-05-10 lets in everything before
  // midnight UTC at the start of 11 May. Without a date the limit stays infinite.
  const to = (Date.parse(to_date ?? '') || Number.POSITIVE_INFINITY) + day;
  // The filters make a new array, so the sort, newest first, leaves the order of the customer's
  // stored list alone.
  return depositsOf(world, customer)
    .filter((deposit) => deposit.type === (type || 'crypto_bond'))
    .filter((deposit) => statuses.length === 0 || statuses.includes(listedAs(deposit)))
    .filter(({ createdAt }) => createdAt >= from && createdAt < to)
    .sort((one, other) => other.createdAt - one.createdAt);
}

/**
 * An id may name a deposit or one of its parts; the book draws both from one counter. The result
 * has a part only in the second case, and callers rely on that to tell the two apart. An id from
 * another customer's list ends in the 404.
 */
function found(world: World, { customer, params }: Call) {
  for (const deposit of depositsOf(world, customer)) {
    if (String(deposit.id) === params.id) return { deposit, parts: deposit.parts };
    const part = deposit.parts.find(({ id }) => String(id) === params.id);
    if (part) return { deposit, parts: [part], part };
  }
  throw refuseFlat('not_found', 'Not found.', 404);
}

/**
 * Typed as unknown so that includes accepts whatever the body holds. Null is a valid choice and
 * ends the renewal, while a missing option is undefined and is refused.
 */
const renewals: unknown[] = ['principal', 'principal_interest', null] satisfies Renewal[];

/** Dollars that are lent for a fixed term. */
export const invest: Area = (api, world) => {
  addTermDeposits(world);
  // Before the balance's own interest is paid.
  world.passing.unshift((customer) => passTerms(world, customer));

  // With coins on the exchange these are terms of loans.
  api.get('saving-api/saving/term-deposit-settings/', ({ query }) =>
    query.is_exchange === 'true'
      ? borrowTerms.map(({ terms: months, term_days, rate }) => ({ terms: months, term_days, rate }))
      : terms,
  );
  api.post('saving-api/saving/app-term-deposits/', (call) => {
    const deposit = order(world, call);
    // Below 10,000 dollars the first part is due at the moment it is placed, so this run already
    // matches it and the record shows that.
    passTerms(world, call.customer);
    return depositRecord(world, deposit);
  });

  api.get('saving-api/saving/matched-term-deposits/', ({ customer }) =>
    depositsOf(world, customer).flatMap((deposit) =>
      deposit.parts.filter(works).map((part) => partRecord(world, deposit, part)),
    ),
  );
  const list = (call: Call) => {
    const { page, page_size } = call.query;
    const rows = listed(world, call);
    // A size that is missing, zero or no number becomes 20, and such a page becomes the first.
    // Page 3 with size 10 starts at row 20; count is the number of rows before the cut.
    const size = Number(page_size) || 20;
    const start = (Math.max(Number(page) || 1, 1) - 1) * size;
    const results = rows.slice(start, start + size).map((deposit) => depositRecord(world, deposit));
    return new Raw({ count: rows.length, results });
  };
  api.get('saving-api/saving/paged-term-deposits/', list);
  api.get('saving-api/saving/paged-all-term-deposits/', list);
  api.get('saving-api/saving/export-term-deposits/', (call) => {
    const rows = listed(world, call).map((deposit) => depositRecord(world, deposit));
    if (rows.length === 0) throw refuseFlat('not_found', 'Nothing to export.', 404);
    // Cells must keep the order of the headings. A term of 6 is written as 180 days, with the
    // months of 30 days that dueAt is built from.
    return spreadsheet('Investments', [
      ['ID', 'Created', 'Term ends', 'Days', 'Amount (USD)', 'APR (%)', 'Interest to date (USD)', 'Status'],
      ...rows.map((row) => [
        row.id,
        row.created_at.slice(0, 10),
        row.due_date.slice(0, 10),
        row.term * 30,
        Number(row.amount),
        Number(row.rate),
        Number(row.interest_amount_today),
        row.status,
      ]),
    ]);
  });
  api.get('saving-api/saving/total-term-deposits/', ({ customer, query }) => overview(world, customer, query));

  api.get('saving-api/saving/term-deposits/:id/', (call) => {
    const { deposit, part } = found(world, call);
    if (!part) return depositRecord(world, deposit);
    // The order of the spreads matters: fields of the part replace those of its deposit, and the
    // empty list comes last so that a part shows no parts of its own.
    return { ...depositRecord(world, deposit), ...partRecord(world, deposit, part), matched_term_deposits: [] };
  });
  api.delete('saving-api/saving/term-deposits/:id/', (call) => {
    const { deposit, part } = found(world, call);
    if (part || !depositRecord(world, deposit).can_delete)
      throw refuseFlat('unable_to_delete', 'This order can’t be deleted.');
    const all = depositsOf(world, call.customer);
    // The stored array itself is changed, and nothing is posted to the ledger.
    all.splice(all.indexOf(deposit), 1);
    return true;
  });
  // Without an amount it takes back an order or a sale, with one it sells.
  api.post('saving-api/saving/term-deposits/:id/cancel/', (call) => {
    const { deposit, parts, part } = found(world, call);
    // With a deposit's id it counts as a sale only if everything still running is on offer. If 425
    // is for sale and 75 is not, the status is matched, and the sale has to be taken back by the
    // part's id.
    const isSale = part !== undefined || statusOf(deposit) === 'voiding';
    if (call.body.amount !== undefined) sell(world, call.customer, deposit, part, call.body.amount);
    else if (!(isSale ? keep(world, parts) : cancelRest(world, call.customer, deposit))) {
      throw refuseFlat('unable_to_cancel', 'This order can’t be cancelled any more.');
    }
    return true;
  });
  api.post('saving-api/saving/term-deposits/:id/toggle-auto-renew/', (call) => {
    const { deposit } = found(world, call);
    const { auto_renew_option: option } = call.body;
    if (!renewals.includes(option) || !depositRecord(world, deposit).can_auto_renew) {
      throw refuseFlat('unable_to_renew', 'This investment can’t be renewed.');
    }
    // Sets the option that was sent instead of flipping the old one. A part's id changes its whole
    // deposit, and the choice is read when the term ends.
    deposit.renewal = option;
    return true;
  });

  // STAR adds its number to the rate, once for each investment.
  api.post('saving-api/saving/term-deposits/:id/apply-referral/', (call) => {
    const { deposit, part } = found(world, call);
    if (part || !depositRecord(world, deposit).can_apply_reward) {
      throw refuseFlat('unable_to_apply', 'No STAR can be redeemed on this investment.');
    }
    // Comes after the other refusals, so that no STAR is taken for an investment that can't have
    // it.
    const rate = takeStar(world, call, `term-${deposit.id}`);
    if (!rate) throw refuseFlat('not_enough_balance', 'You can’t redeem that much STAR.');
    // The moment is kept because earnedByStar counts from it: time that has already passed earns
    // nothing extra.
    deposit.reward = { rate, at: world.clock.now() };
    return true;
  });
  // STAR is earned elsewhere.
  api.get('saving-api/reward/reward-user/', ({ customer }) => ({
    user: { balance: world.ledger.balance(customer.ID, 'available', 'STAR').toFixed() },
    config: { borrow_max_rate: mostStar },
  }));
};
