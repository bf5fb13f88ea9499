/*
 * Lets a customer see tickets, choose their numbers and look up prizes and past weeks. The small
 * helpers at the top narrow the shared lottery book to the caller's own tickets, then to one ref
 * or one week, and the routes build on them. Picking is the only route here that changes a ticket;
 * the others read and page. A ticket counts as pending while its number is empty, so filling in
 * the number is what moves it from the pending lists to the others.
 */
import { type Area, type Call, refuseLower } from '../../api.ts';
import type { World } from '../../world.ts';
import { drawnTicketRecord, pendingGroups, periodRecord, rewardRecord, ticketRecord } from './records.ts';
import { isTicket } from './rules.ts';
import { isPending, lotteryOf, type Period, runningPeriod, type Ticket, takesPart } from './state.ts';
import { page, told } from './told.ts';

const own = 'saving-lottery-api/auth/';

/** Tickets and prizes of a customer. */
export const tickets: Area = (api, world) => {
  const book = lotteryOf(world);
  const held = ({ customer }: Pick<Call, 'customer'>) =>
    book.tickets.filter(({ customerID }) => customerID === customer.ID);
  const group = (call: Call) => held(call).filter(({ ref }) => ref === call.query.ref);
  // An unknown period gives an empty list, not an error. Whether a ticket belongs to the week is
  // left to takesPart, which drops those voided before the week closed.
  const inWeek = (call: Call, period: Period | undefined) =>
    period
      ? held(call)
          .filter((ticket) => takesPart(ticket, period))
          .map((ticket) => drawnTicketRecord(world, ticket, period))
      : [];
  const record = (ticket: Ticket) => ticketRecord(world, ticket);

  api.get(`${own}pending-tickets`, ({ customer, query }) => page(pendingGroups(world, customer), query));
  api.get(`${own}pending-tickets-by-ref`, (call) => told(group(call).filter(isPending).map(record)));
  api.get(`${own}tickets-by-ref`, (call) => told(group(call).map(record)));

  api.post(`${own}pick-pending-tickets-by-ref`, ({ customer, body }) => {
    const wanted: { ticket_id?: unknown; number?: unknown }[] = Array.isArray(body.tickets) ? body.tickets : [];
    // Nothing is written in this pass: one bad entry throws and leaves all the tickets of the
    // request pending.
    const found = wanted.map(({ ticket_id, number }) => {
      const ticket = held({ customer }).find(({ id, ref }) => id === Number(ticket_id) && ref === body.ref);
      if (!ticket || !isPending(ticket)) {
        throw refuseLower('ticket_picked', 'The numbers of these tickets have already been chosen.');
      }
      if (!isTicket(number)) throw refuseLower('invalid_number', 'Please choose other numbers.');
      return { ticket, number };
    });
    // The same ticket named twice passes the checks above, since neither entry has been written
    // yet. Tickets are compared, not the IDs sent, because 7 and "7" find the same one.
    if (new Set(found.map(({ ticket }) => ticket)).size < found.length) {
      throw refuseLower('invalid_number', 'Please choose other numbers.');
    }
    for (const { ticket, number } of found) ticket.number = number;
    return told(true);
  });

  api.get(`${own}tickets`, (call) => {
    const statuses = call.query.status?.split(',') ?? [];
    // Pending tickets have an empty number and are left out. Without a status in the query nothing
    // matches, so the list is empty.
    const rows = held(call).filter(({ number, status }) => number && statuses.includes(status));
    return page(rows.reverse().map(record), call.query);
  });
  api.get(`${own}rewards`, ({ customer, query }) => {
    const statuses = query.status?.split(',') ?? [];
    const rows = book.prizes.filter((prize) => prize.customer === customer && statuses.includes(prize.status));
    return page(rows.reverse().map(rewardRecord), query);
  });

  api.get(`${own}closed-periods`, (call) => {
    const rows = book.periods
      .filter(({ closedAt }) => closedAt !== undefined)
      .reverse()
      .map((period) => {
        const drawn = inWeek(call, period);
        const reward_amount = drawn.reduce((sum, ticket) => sum + ticket.reward_amount, 0);
        return { ...periodRecord(period), user_ticket_num: drawn.length, reward_amount };
      });
    return page(rows, call.query, 10);
  });
  api.get(`${own}period-tickets`, (call) => {
    const period = book.periods.find(({ id }) => String(id) === call.query.period_id);
    // The large size puts a whole week on one page unless the query sets a limit.
    return page(inWeek(call, period), call.query, 9999);
  });
  api.get(`${own}picked-period-tickets`, (call) => page(inWeek(call, runningPeriod(book)), call.query));
  api.get(`${own}picked-period-valid`, (call) => told(inWeek(call, runningPeriod(book)).length > 0));
};

/** For whoever wants to know what was won in a week. */
export const prizesOf = (world: World, period: Period) =>
  lotteryOf(world).prizes.filter((prize) => prize.period === period);
