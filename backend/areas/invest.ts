/*
 * Answers the requests about dollars lent for a fixed term: it checks what is asked, hands the
 * change to the functions of termDeposits, and writes deposits as the records that the application
 * reads. A deposit consists of parts, one for each borrower, and many requests accept the id of
 * either. Figures stay BigNumber until they are written, and are then cut, not rounded up. The
 * can_ flags of depositRecord are more than display, since the requests for deleting, renewing and
 * redeeming STAR check them too. What time brings about happens in passTerms, which runs as the
 * world moves on and right after an order.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, Raw, Refusal } from '../api.ts';
import { spreadsheet } from '../spreadsheet.ts';
import type { Customer, World } from '../world.ts';
import { membershipLevel } from './account.ts';
import { borrowTerms } from './borrow/book.ts';
import { mostStar, takeStar } from './borrow/offers.ts';
import { offerByID } from './resale/market.ts';
import {
  addTermDeposits,
  buy,
  cancelRest,
  depositsOf,
  earned,
  earnedByStar,
  isRunning,
  keep,
  leastAmount,
  type Part,
  passTerms,
  place,
  promotionOn,
  type Renewal,
  sellPart,
  statusOf,
  type TermDeposit,
  terms,
  works,
} from './termDeposits.ts';

const day = 86_400_000;

/** As this group refuses. */
const no = (code: string, message: string, status = 400) => new Refusal(status, { code, message });

const extraRate = ({ reward }: TermDeposit) => text(new BigNumber(reward?.rate ?? 0));
/**
 * Cuts off what is beyond the last decimal, so no record shows more than there is: 1.999 becomes
 * "1.99".
 */
const text = (amount: BigNumber, decimals = 2) => amount.toFixed(decimals, BigNumber.ROUND_DOWN);
const iso = (time: number) => new Date(time).toISOString();

/**
 * Without an end, sum covers the whole term; with one, it stops at that moment. What earned gives
 * includes the part that comes from STAR, which is why extra is taken off to get the plain
 * interest.
 */
const interest = (world: World, deposit: TermDeposit, parts: Part[]) => {
  const sum = (to?: number) => BigNumber.sum(0, ...parts.map((part) => earned(deposit, part, 0, to)));
  const extra = BigNumber.sum(0, ...parts.map((part) => earnedByStar(deposit, part)));
  // Over means that there are parts and none of them works or still waits for a borrower. Only
  // then is the whole interest reported as paid; until then it is "0".
  const isOver = parts.length > 0 && !parts.some((part) => works(part) || part.status === 'matching');
  // Who waits for the draw of a pool has bought nothing yet.
  const now = statusOf(deposit) === 'pending' ? deposit.createdAt : world.clock.now();
  // The figure for today is all that has been earned until now, STAR included, and not the
  // interest of one day.
  return {
    interest_amount: text(sum().minus(extra), 8),
    interest_amount_today: text(sum(now), 8),
    paid_interest_amount: isOver ? text(sum(), 8) : '0',
    extra_interest_amount: text(extra, 8),
  };
};

/** The share of one borrower, as the application reads it. */
const partRecord = (world: World, deposit: TermDeposit, part: Part) => ({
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

function depositRecord(world: World, deposit: TermDeposit) {
  const { parts, amount, promotion, renewal } = deposit;
  const isBought = deposit.type === 'void';
  // Parts that have ended or are up for sale still count as matched, since only waiting and
  // cancelled ones are left out.
  const matched = parts.filter(({ status }) => status !== 'matching' && status !== 'cancelled');
  const sum = (some: Part[]) => text(BigNumber.sum(0, ...some.map((part) => part.amount)));
  // With 850 of 1,000 lent, matched_amount is "850.00" and hold_amount "150.00".
  const waiting = parts.filter(({ status }) => status === 'matching');
  // An order that has found no borrower yet shows the interest of all its parts, so that it
  // doesn't read as nothing. Renewal is open only to a running deposit that is neither promoted
  // nor bought, and deleting only to one that has ended without ever being lent.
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

/** What runs is listed as matched, whatever has been cancelled or offered of it. Bought ones are active, or over. */
function listedAs(deposit: TermDeposit) {
  // The filter goes by this name and not by the status in the record, so a deposit can be listed
  // under "matched" while its record says something else.
  if (deposit.type === 'void') return isRunning(deposit) ? 'active' : 'closed';
  return isRunning(deposit) ? 'matched' : statusOf(deposit);
}

function listed(world: World, { customer, query }: Call): TermDeposit[] {
  const { type, from_date, to_date } = query;
  // The status may come once, several times or not at all. Empty ones are dropped, and with none
  // left every status is listed.
  const statuses = ([query.status].flat() as (string | undefined)[]).filter(Boolean);
  const from = Date.parse(from_date ?? '') || 0;
  // The last day counts in full: up to the 4th means before midnight UTC at its end. Without a
  // date there is no end, as infinity plus a day is still infinity.
  const to = (Date.parse(to_date ?? '') || Number.POSITIVE_INFINITY) + day;
  return depositsOf(world, customer)
    .filter((deposit) => deposit.type === (type || 'crypto_bond'))
    .filter((deposit) => statuses.length === 0 || statuses.includes(listedAs(deposit)))
    .filter(({ createdAt }) => createdAt >= from && createdAt < to)
    .sort((one, other) => other.createdAt - one.createdAt);
}

/**
 * The id may be that of a deposit or of one of its parts. Only in the second case is part set, and
 * parts then holds that one alone; callers tell the two cases apart by this. Since only the
 * customer's own deposits are searched, somebody else's id ends in the same 404 as an unknown one.
 */
function found(world: World, { customer, params }: Call) {
  for (const deposit of depositsOf(world, customer)) {
    if (String(deposit.id) === params.id) return { deposit, parts: deposit.parts };
    const part = deposit.parts.find(({ id }) => String(id) === params.id);
    if (part) return { deposit, parts: [part], part };
  }
  throw no('not_found', 'Not found.', 404);
}

/** Sells a part before its end, or some of it. */
function sell(world: World, customer: Customer, deposit: TermDeposit, part: Part | undefined, asked: string) {
  const [first, ...others] = deposit.parts.filter(({ status }) => status === 'matched');
  // When the whole deposit is named, it has to have exactly one matched part. With several it
  // isn't clear which is meant, so nothing is chosen and the sale is refused.
  const sold = part ?? (others.length === 0 ? first : undefined);
  const amount = new BigNumber(asked);
  if (sold?.status !== 'matched') throw no('unable_to_sell', 'This investment can’t be sold now.');
  const rest = sold.amount.minus(amount);
  // Written as "not at least" so that an amount which is no number fails as well. More than the
  // part holds, or a fraction of a cent, is refused here too.
  if (!amount.gte(leastAmount) || rest.lt(0) || (amount.dp() ?? 0) > 2) {
    throw no('invalid_amount', `The least you can sell is $${leastAmount}.`);
  }
  // What stays behind must be large enough to stand alone. If the least were 100, a part of 250
  // could be sold as 150 or as 250, but not as 200, which would leave 50. A promoted part can't be
  // split at all.
  if (rest.gt(0) && (sold.isPromoted || rest.lt(leastAmount))) {
    throw no('cannot_split_amount', 'This investment can only be sold whole.');
  }
  sellPart(world, customer, deposit, sold, amount);
}

/** Buys what another investor sells, as it was offered. */
function buyOffer(world: World, customer: Customer, id: string, body: Call['body']) {
  const offer = offerByID(world, id);
  // Amount, rate and days as the customer saw them. A missing figure becomes NaN, which equals
  // nothing, so the purchase is refused.
  const agreed = [body.amount, body.term_rate, body.term_days].map(Number);
  const isSame = [offer.amount.toNumber(), offer.rate, offer.days].every((figure, index) => figure === agreed[index]);
  if (!isSame) throw no('order_changed', 'This order has changed. Please look at it again.');
  return buy(world, customer, offer, membershipLevel(world, customer));
}

function order(world: World, { customer, body, query }: Call) {
  if (query.borrow_pool_id) return buyOffer(world, customer, query.borrow_pool_id, body);
  // A missing amount becomes NaN and fails the check for the least amount further down.
  const amount = new BigNumber(body.amount ?? '');
  const term = terms.find(({ term_days }) => term_days === Number(body.term_days));
  if (!term) throw no('invalid_term', 'Please choose another term.');
  if (!amount.gte(leastAmount) || (amount.dp() ?? 0) > 2) {
    throw no('invalid_amount', `The least you can lend is $${leastAmount}.`);
  }
  if (amount.gt(world.ledger.balance(customer.ID))) throw no('not_enough_balance', 'Not enough balance.');
  // The customer sends the rate that they were shown. If it is no longer the term's rate, they
  // have to look again, and nothing is lent at a rate they haven't seen.
  if (Number(body.term_rate) !== term.rate) {
    throw no('rate_changed', 'The rates have just changed. Please go back and look at them again.');
  }
  // The share of the order that gets the promotion. Without one, or with something that is no
  // number, the order is placed as a plain one.
  const share = new BigNumber(body.promotion_amount || 0);
  if (!share.gt(0)) return place(world, customer, { amount, ...term });

  const { promotion, limit } = promotionOn(world, customer, term.terms);
  // Looked up again at the moment of ordering, since the limit may have changed after the page was
  // shown.
  if (share.gt(limit) || share.gt(amount)) {
    throw no('promotion_ended', 'This promotion has just ended. Please go back and look at the rates again.');
  }
  // What is left beside new money is too little for a borrower of its own.
  const isWhole = promotion === 'high_interest_rate' && amount.minus(share).lt(leastAmount);
  // If the least were 100, an order of 550 with a promoted share of 500 would leave 50. It is then
  // placed for 500, and the 50 stay where they are.
  return place(world, customer, { amount: isWhole ? share : amount, ...term, promoted: { amount: share, promotion } });
}

/** The months that a range of days touches, as moments: [from, to). */
export function monthsOf(from: string | undefined, to: string | undefined) {
  const start = Date.parse(from ?? '');
  const end = Date.parse(to ?? '') + day;
  // A date that can't be read is NaN, and the comparison fails for it as it does for a start after
  // the end.
  if (!(start < end)) throw no('invalid_date', 'Please choose another period.');
  const months: [number, number][] = [];
  for (let at = start; at < end; ) {
    const date = new Date(at);
    // Cuts at the first of the next month in UTC, or at the end if that comes sooner. From the
    // 20th to the 10th of the following month gives two ranges, both only part of a month. Month
    // 12 rolls over into January of the next year.
    const next = Math.min(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1), end);
    months.push([at, next]);
    at = next;
  }
  return months;
}

function overview(world: World, customer: Customer, { from_date, to_date, void: isMarket }: Call['query']) {
  const type = isMarket === '1' ? 'void' : 'crypto_bond';
  const deposits = depositsOf(world, customer).filter((deposit) => deposit.type === type);
  // Ledger entries know their deposit only by this reference, so it has to be written the same way
  // wherever a deposit posts money.
  const references = new Set(deposits.map(({ id }) => `term-${id}`));
  const orders = world.ledger
    .of(customer.ID, { asset: 'USD', account: 'holding' })
    .filter(({ reference = '' }) => references.has(reference));
  // Orders and what was taken back of them are added with their signs, each in the month in which
  // it was booked.
  const kinds = ['invest', 'investCancel'];
  // The interest of the current month stops at now, so that no month shows what has yet to be
  // earned.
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
  // Adds the exact figures, not the written ones, so the total can be slightly above the sum of
  // the months as shown.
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

/**
 * Typed as unknown so that whatever a request sends can be looked up in it. Null is a choice, no
 * renewal, while a missing option is undefined and is refused.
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
  // The new order is moved on before it is written, so the answer already shows whatever has found
  // a borrower at once.
  api.post('saving-api/saving/app-term-deposits/', (call) => {
    const deposit = order(world, call);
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
    // A missing size, or 0, means 20 rows. Page 3 then starts at row 40, and a page below 1 is
    // read as the first.
    const size = Number(page_size) || 20;
    const start = (Math.max(Number(page) || 1, 1) - 1) * size;
    const results = rows.slice(start, start + size).map((deposit) => depositRecord(world, deposit));
    // The count is that of all rows that fit the filters, not of the page.
    return new Raw({ count: rows.length, results });
  };
  api.get('saving-api/saving/paged-term-deposits/', list);
  api.get('saving-api/saving/paged-all-term-deposits/', list);
  api.get('saving-api/saving/export-term-deposits/', (call) => {
    // Takes the same filters as the list but every row, not one page.
    const rows = listed(world, call).map((deposit) => depositRecord(world, deposit));
    if (rows.length === 0) throw no('not_found', 'Nothing to export.', 404);
    // Figures are turned back into numbers so that the sheet can calculate with them. Days are
    // counted as 30 for each term.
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
    // The part's record is laid over the deposit's, so id, amount, status and interest are the
    // part's, while flags such as can_cancel remain those of the whole deposit. Turned round, the
    // deposit's values would win.
    return { ...depositRecord(world, deposit), ...partRecord(world, deposit, part), matched_term_deposits: [] };
  });
  api.delete('saving-api/saving/term-deposits/:id/', (call) => {
    const { deposit, part } = found(world, call);
    // A part can't be deleted by itself, and a deposit only once it has ended with nothing lent.
    if (part || !depositRecord(world, deposit).can_delete) throw no('unable_to_delete', 'This order can’t be deleted.');
    const all = depositsOf(world, call.customer);
    // Takes the deposit out in place, so this counts on depositsOf handing out the customer's own
    // list and not a copy.
    all.splice(all.indexOf(deposit), 1);
    return true;
  });
  // Without an amount it takes back an order or a sale, with one it sells.
  api.post('saving-api/saving/term-deposits/:id/cancel/', (call) => {
    const { deposit, parts, part } = found(world, call);
    // Decides what is taken back: the offer to sell if a part is named or the deposit is being
    // sold, otherwise the share of the order that still waits for a borrower.
    const isSale = part !== undefined || statusOf(deposit) === 'voiding';
    // An amount, even a wrong one, makes this a sale, and sell throws if it can't be done. The
    // other two report whether there was anything to take back.
    if (call.body.amount !== undefined) sell(world, call.customer, deposit, part, call.body.amount);
    else if (!(isSale ? keep(world, parts) : cancelRest(world, call.customer, deposit))) {
      throw no('unable_to_cancel', 'This order can’t be cancelled any more.');
    }
    return true;
  });
  api.post('saving-api/saving/term-deposits/:id/toggle-auto-renew/', (call) => {
    // The id of a part works here as well, but the choice is kept on the deposit and so holds for
    // all its parts.
    const { deposit } = found(world, call);
    const { auto_renew_option: option } = call.body;
    if (!renewals.includes(option) || !depositRecord(world, deposit).can_auto_renew) {
      throw no('unable_to_renew', 'This investment can’t be renewed.');
    }
    deposit.renewal = option;
    return true;
  });

  // STAR adds its number to the rate, once for each investment.
  api.post('saving-api/saving/term-deposits/:id/apply-referral/', (call) => {
    const { deposit, part } = found(world, call);
    // The flag needs a part that works and no reward so far, which is what limits STAR to once for
    // each investment.
    if (part || !depositRecord(world, deposit).can_apply_reward) {
      throw no('unable_to_apply', 'No STAR can be redeemed on this investment.');
    }
    // Comes after the check, because it takes the STAR from the customer. Without a rate in return
    // nothing is set on the deposit.
    const rate = takeStar(world, call, `term-${deposit.id}`);
    if (!rate) throw no('not_enough_balance', 'You can’t redeem that much STAR.');
    deposit.reward = { rate, at: world.clock.now() };
    return true;
  });
  // STAR is earned elsewhere.
  api.get('saving-api/reward/reward-user/', ({ customer }) => ({
    user: { balance: world.ledger.balance(customer.ID, 'available', 'STAR').toFixed() },
    config: { borrow_max_rate: mostStar },
  }));
};
