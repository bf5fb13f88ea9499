/*
 * Serves the lending side of the lottery: balances and the setting of a term, then creating,
 * listing, exporting, cancelling and renewing terms. Terms live in the world's lottery book, and
 * requests for a single one go through a lookup that also checks the owner. Changes to an existing
 * term pass a second check that it still runs. Lending and cancelling themselves are left to the
 * book's functions, which are called only after the checks here have passed.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, Raw, refuseLower } from '../../api.ts';
import { spreadsheet } from '../../spreadsheet.ts';
import { day } from '../../time.ts';
import type { World } from '../../world.ts';
import { needCaptcha } from '../captcha.ts';
import { cancel, lend } from './book.ts';
import { summaryOf, termRecord } from './records.ts';
import { lotteryOf, type Term, termSetting } from './state.ts';
import { page, told } from './told.ts';

const own = 'saving-lottery-api/auth/';

/**
 * A missing or unreadable date leaves that side open. One day is added to the end and the
 * comparison is strict, so terms made on the last day still count. Filtering makes a new array, so
 * reversing it to show the newest first leaves the book's own order alone.
 */
function listed(world: World, { customer, query }: Call): Term[] {
  const statuses = query.status?.split(',');
  const from = Date.parse(query.from_date ?? '') || 0;
  const to = (Date.parse(query.to_date ?? '') || Number.POSITIVE_INFINITY) + day;
  return lotteryOf(world)
    .terms.filter((term) => term.customer === customer && (!statuses || statuses.includes(term.status)))
    .filter(({ createdAt }) => createdAt >= from && createdAt < to)
    .reverse();
}

function found(world: World, { customer, params }: Call): Term {
  const term = lotteryOf(world).terms.find(({ id }) => String(id) === params.id);
  // A term that doesn't exist gives undefined here, which differs from the customer too, so it
  // gets the same answer as somebody else's term.
  if (term?.customer !== customer) throw refuseLower('not_found', 'This investment can’t be found.', 404);
  return term;
}

function running(world: World, call: Call): Term {
  const term = found(world, call);
  if (term.status !== 'created') throw refuseLower('term_ended', 'This investment has already ended.');
  return term;
}

/** Money that is lent for tickets. */
export const terms: Area = (api, world) => {
  api.get(`${own}summary`, ({ customer }) => told(summaryOf(world, customer)));
  api.get(`${own}balance`, ({ customer }) =>
    told({ balance: world.ledger.balance(customer.ID, 'lottery').toNumber() }),
  );
  api.open.get('saving-lottery-api/public/term-settings', () => told([termSetting]));

  api.post(`${own}terms`, (call) => {
    const { customer, body, headers } = call;
    needCaptcha(world, headers, refuseLower(-1076, 'invalid recaptcha'));
    const amount = new BigNumber(body.amount ?? '');
    if (Number(customer.profile.VerifiedLevel) < 6) {
      throw refuseLower('not_verified', 'Please verify your identity first.', 403);
    }
    if (body.term_setting_id !== termSetting.id) throw refuseLower('invalid_term', 'Please choose another term.');
    // Text that is no number becomes NaN, for which gte is false, so it is refused here as well.
    // 100 and 100.25 pass, while 99.99 is too little and 100.005 has too many decimals.
    if (!amount.gte(termSetting.amount_per_ticket) || (amount.dp() ?? 0) > 2) {
      throw refuseLower('invalid_amount', `The least you can lend is $${termSetting.amount_per_ticket}.`);
    }
    if (amount.gt(world.ledger.balance(customer.ID))) {
      throw refuseLower('not_enough_balance', 'You don’t have enough in your balance.');
    }
    return told(termRecord(world, lend(world, customer, amount)));
  });
  api.get(`${own}terms`, (call) =>
    page(
      listed(world, call).map((term) => termRecord(world, term)),
      call.query,
    ),
  );
  api.get(`${own}terms/:id`, (call) => told(termRecord(world, found(world, call))));
  api.get(`${own}terms-export`, (call) => {
    const rows = listed(world, call).map((term) => termRecord(world, term));
    // Takes the same filters as the list, and refuses instead of sending a sheet with headings
    // only.
    if (rows.length === 0) throw refuseLower('not_found', 'Nothing to export.', 404);
    return spreadsheet('Lending Lottery', [
      ['ID', 'Created', 'Term ends', 'Days', 'Amount (USD)', 'APR (%)', 'Interest (USD)', 'Tickets', 'Status'],
      ...rows.map((row) => [
        row.id,
        row.from_date.slice(0, 10),
        row.to_date.slice(0, 10),
        row.term * 30,
        row.amount,
        row.rate * 100,
        row.interest_amount,
        row.tickets.length,
        row.status,
      ]),
    ]);
  });
  api.post(`${own}terms-void/:id`, (call) => {
    // The inner call throws for a foreign or ended term before cancel is reached.
    cancel(world, running(world, call));
    return new Raw({ result: true });
  });
  api.post(`${own}terms-reinvest-enabled/:id`, (call) => {
    // Only a real boolean passes, because a text such as "false" would count as true wherever the
    // flag is tested.
    if (typeof call.body.reinvest_enabled !== 'boolean') throw refuseLower('invalid', 'Please try again.');
    running(world, call).isRenewed = call.body.reinvest_enabled;
    return told(true);
  });
};
