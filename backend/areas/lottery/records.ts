/*
 * Turns the objects of the lottery into plain records for the answers, with dates as text and sums
 * as numbers. The record of a ticket is the base on which those of terms and of drawn weeks build.
 * The groups of waiting tickets are worked out anew from the book at each call, and the summary
 * counts from them. Nothing here makes draws that are due, so a caller has to let the lottery
 * catch up first.
 */
import BigNumber from 'bignumber.js';
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { drawTime, week } from './calendar.ts';
import { length, patternOf } from './rules.ts';
import {
  interestOf,
  isPending,
  lotteryOf,
  type Period,
  type Prize,
  pickingPeriod,
  refOf,
  runningPeriod,
  type Term,
  type Ticket,
  termSetting,
  ticketsOf,
} from './state.ts';

/**
 * Numbers are joined without a separator, so 12 and 03 become 1203; this works because each has
 * two digits, and the live page splits them by pairs again. The count is capped at length, and the
 * date is that of the first ball, on Monday evening.
 */
export const periodRecord = ({ id, monday, numbers }: Period) => ({
  id,
  periodId: id,
  number: numbers.join(''),
  picked_number: Math.min(numbers.length, length),
  period_date: iso(drawTime(monday, 0)),
});

/** The week in which a ticket is drawn first. */
function firstDraw(world: World, { first }: Ticket): number {
  // Relies on ids that rise by one each week. If week 40 is running, a ticket whose first is 42 is
  // drawn from two weeks later, even if that period isn't in the book yet; an earlier one gives a
  // date in the past.
  const { id, monday } = runningPeriod(lotteryOf(world));
  return drawTime(monday + (first - id) * week, 0);
}

export const ticketRecord = (world: World, ticket: Ticket) => ({
  id: ticket.id,
  number: ticket.number,
  status: ticket.status,
  type: ticket.type,
  created_at: iso(ticket.createdAt),
  from_date: iso(firstDraw(world, ticket)),
});

/** A ticket beside the numbers of a week. */
export function drawnTicketRecord(world: World, ticket: Ticket, period: Period) {
  // Both ticket and period must be the same objects, since a ticket of several weeks can win in
  // more than one of them. Without a prize the amount is 0.
  const prize = lotteryOf(world).prizes.find((one) => one.ticket === ticket && one.period === period);
  return {
    ...ticketRecord(world, ticket),
    pattern_matched: patternOf(ticket.number, period.numbers),
    reward_amount: prize?.amount ?? 0,
  };
}

export const rewardRecord = ({ id, ticket, period, amount, status, at }: Prize) => ({
  id,
  ticket: { id: ticket.id, number: ticket.number },
  pattern_matched: patternOf(ticket.number, period.numbers),
  reward_amount: amount,
  status,
  created_at: iso(at),
});

/**
 * The end that really happened goes before the planned one, for the dates as well as for the
 * interest. Rate and length come from the setting that all terms share, so a cancelled term still
 * shows the full rate beside its smaller interest.
 */
export function termRecord(world: World, term: Term) {
  const { id, amount, status, createdAt, dueAt, endedAt, isRenewed } = term;
  const { rate, term: months } = termSetting;
  return {
    id,
    status,
    amount: amount.toNumber(),
    rate,
    term: months,
    from_date: iso(createdAt),
    to_date: iso(endedAt ?? dueAt),
    due_date: iso(endedAt ?? dueAt),
    // A cancelled one has earned less, and no longer.
    interest_amount: interestOf(term, endedAt ?? dueAt).toNumber(),
    re_invest_enabled: isRenewed,
    tickets: ticketsOf(lotteryOf(world), refOf(term)).map((ticket) => ticketRecord(world, ticket)),
    tickets_ref: refOf(term),
    created_at: iso(createdAt),
    iso_created_at: iso(createdAt),
  };
}

/** Tickets that came together and wait for their numbers: what goes first stands first. */
export function pendingGroups(world: World, { ID }: Customer) {
  const book = lotteryOf(world);
  const groups = new Map<string, { id: number; ticket_num: number }>();
  for (const ticket of book.tickets) {
    // Tickets that already have their numbers drop out one by one: with one of three chosen, the
    // group shows 2.
    if (ticket.customerID !== ID || !isPending(ticket)) continue;
    const { id, ticket_num } = groups.get(ticket.ref) ?? { id: ticket.id, ticket_num: 0 };
    // A Map keeps a key where it was first set, so a group stays at the place of its first waiting
    // ticket and carries that ticket's id.
    groups.set(ticket.ref, { id, ticket_num: ticket_num + 1 });
  }
  // The reference leads back to the loan. Free tickets have no term behind them, so their amount
  // is 0.
  return [...groups].map(([reference, group]) => ({
    ...group,
    amount: book.terms.find((term) => refOf(term) === reference)?.amount.toNumber() ?? 0,
    // The last moment of Sunday.
    expire_at: iso(pickingPeriod(book).monday - 1000),
    reference,
    tickets_ref: reference,
  }));
}

export function summaryOf(world: World, customer: Customer) {
  const book = lotteryOf(world);
  const now = world.clock.now();
  // A running term counts with its interest up to now, an ended one only up to its end.
  const interest = book.terms
    .filter((term) => term.customer === customer)
    .map((term) => interestOf(term, term.endedAt ?? now));
  // A prize counts from the moment it is won, also while its money waits for the end of the term.
  const won = book.prizes.reduce((sum, prize) => (prize.customer === customer ? sum + prize.amount : sum), 0);
  // The prizes come first in the sum, so it has an argument even for a customer without terms.
  // Adding as BigNumber keeps the cents exact: 5000 and 0.58 make 5000.58.
  return {
    total_invest_amount: world.ledger.balance(customer.ID, 'lottery').toNumber(),
    total_earning_amount: BigNumber.sum(won, ...interest).toNumber(),
    ticket_pending_num: pendingGroups(world, customer).reduce((sum, { ticket_num }) => sum + ticket_num, 0),
    period_date: periodRecord(pickingPeriod(book)).period_date,
  };
}
