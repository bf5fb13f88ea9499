import BigNumber from 'bignumber.js';
import { day, iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { postCard } from '../chatSupport/cards.ts';
import { tell } from '../inbox.ts';
import { inviteesOf } from '../referral/book.ts';
import { drawTime, week } from './calendar.ts';
import { drawNext, length, matchedOf, patternOf, pickNumbers, rewardRules } from './rules.ts';
import {
  type Book,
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
  takesPart,
  termSetting,
  ticketsOf,
  weeks,
} from './state.ts';

/** For the other areas. */
export { lotteryOf };

/** From here on the group of the chat hears of a win. */
const largeWin = 1000;
const link = 'tarvelle://lottery';
/** Where winnings and tickets stand. */
const overview = `${link}?screen=LOTTERY_DASHBOARD` as const;

function nextID(book: Book) {
  book.lastID += 1;
  return book.lastID;
}

function addTickets(book: Book, ticket: Pick<Ticket, 'customerID' | 'ref' | 'type' | 'createdAt'>, count: number) {
  const first = pickingPeriod(book).id;
  const tickets = Array.from({ length: count }, (): Ticket => {
    return { id: nextID(book), ...ticket, number: '', first, status: 'picked' };
  });
  // A large loan has more of them than one call can take.
  for (const one of tickets) book.tickets.push(one);
  return tickets;
}

const many = (count: number) => `${count} ticket${count > 1 ? 's' : ''}`;

function tellOfTickets(world: World, customerID: number, count: number, at: number) {
  const text = `Pick the numbers of your ${many(count)} by Sunday. What is left then is picked at random.`;
  tell(world, customerID, { about: 'lottery', title: 'Your lottery tickets are here', text, link: overview, at });
}

/** Where free tickets come from. */
export type TicketSource = 'prizeWheel' | 'badge' | 'card' | 'deposit' | 'investment' | 'mission' | 'friend' | 'prize';

/**
 * Free tickets for one week's draws, whose numbers the customer picks:
 * `giveTickets(world, customer, 5, 'badge')`. Gives the name of their group.
 */
export function giveTickets(world: World, customer: Customer, count: number, source: TicketSource): string {
  passLottery(world);
  return addFree(world, customer, count, source, world.clock.now());
}

function addFree(world: World, { ID }: Customer, count: number, source: TicketSource, at: number): string {
  const book = lotteryOf(world);
  const ref = `${source === 'prizeWheel' ? 'spinwheel' : 'lotteryprize'}_${nextID(book)}`;
  addTickets(book, { customerID: ID, ref, type: 'rewards', createdAt: at }, count);
  tellOfTickets(world, ID, count, at);
  return ref;
}

function post(world: World, { id, customer }: Term, at: number) {
  const entry = { customerID: customer.ID, asset: 'USD', at, reference: `lottery-${id}` };
  return {
    pay: (kind: string, amount: BigNumber.Value) => {
      if (!new BigNumber(amount).isZero()) world.ledger.post({ ...entry, account: 'available', kind, amount });
    },
    /** From one of the customer's accounts to another. */
    move: (kind: string, amount: BigNumber, from: string, to: string) => {
      world.ledger.post({ ...entry, kind, account: from, amount: amount.negated() });
      world.ledger.post({ ...entry, kind, account: to, amount });
    },
  };
}

/** Takes the amount off the balance, and gives a ticket for every hundred dollars. */
export function lend(world: World, customer: Customer, amount: BigNumber, at = world.clock.now()): Term {
  const book = lotteryOf(world);
  const dueAt = at + termSetting.term * 30 * day;
  const term: Term = {
    id: nextID(book),
    customer,
    amount,
    createdAt: at,
    dueAt,
    status: 'created',
    isRenewed: false,
  };
  book.terms.push(term);
  post(world, term, at).move('lottery', amount, 'available', 'lottery');
  const count = amount.idiv(termSetting.amount_per_ticket).toNumber();
  addTickets(book, { customerID: customer.ID, ref: refOf(term), type: 'terms', createdAt: at }, count);
  return term;
}

function payPrize(world: World, prize: Prize, at: number) {
  prize.status = 'transferred';
  const entry = { customerID: prize.customer.ID, asset: 'USD', account: 'available', kind: 'lotteryPrize', at };
  world.ledger.post({ ...entry, amount: prize.amount, reference: `lottery-prize-${prize.id}` });
}

/** What came to a customer by a term, once it is over. */
function payOut(world: World, term: Term, kind: string, at: number) {
  const { pay, move } = post(world, term, at);
  term.endedAt = at;
  move(kind, term.amount, 'lottery', 'available');
  pay('lotteryInterest', interestOf(term, at));
  for (const prize of lotteryOf(world).prizes) {
    if (prize.ticket.ref === refOf(term) && prize.status === 'created') payPrize(world, prize, at);
  }
}

/** The money comes back with half of the interest and what was won so far; the tickets are gone. */
export function cancel(world: World, term: Term, at = world.clock.now()) {
  term.status = 'voided';
  payOut(world, term, 'lotteryCancel', at);
  for (const ticket of ticketsOf(lotteryOf(world), refOf(term))) {
    if (ticket.status === 'picked') Object.assign(ticket, { status: 'voided', voidedAt: at });
  }
}

/** Tickets for a friend's first investment, once it has ended: for both. */
const forFriends = 25;

function thankFriends(world: World, customer: Customer, at: number) {
  const { friendTickets } = lotteryOf(world);
  const invitee = inviteesOf(world).find(({ customerID }) => customerID === customer.ID);
  const referrer = invitee && world.customer(invitee.referrerID);
  if (!referrer || friendTickets.has(customer.ID)) return;
  friendTickets.set(customer.ID, forFriends);
  for (const one of [customer, referrer]) addFree(world, one, forFriends, 'friend', at);
}

function end(world: World, term: Term) {
  const { customer, amount, dueAt: at, isRenewed } = term;
  term.status = 'closed';
  payOut(world, term, 'lotteryEnd', at);
  const interest = `$${interestOf(term, at).toFormat(2)} of interest`;
  const next = isRenewed
    ? `It was lent again, for new tickets. In your balance you find ${interest}.`
    : `It is back in your balance, with ${interest}.`;
  const text = `Your investment of $${amount.toFormat()} has ended. ${next}`;
  tell(world, customer.ID, { about: 'lottery', title: 'Your lottery term has ended', text, link, at });
  thankFriends(world, customer, at);
  if (isRenewed) {
    const renewed = lend(world, customer, amount, at);
    renewed.isRenewed = true;
    tellOfTickets(world, customer.ID, ticketsOf(lotteryOf(world), refOf(renewed)).length, at);
  }
}

/** The next week begins: what nobody has picked for it is picked now. */
function begin(book: Book) {
  const period = pickingPeriod(book);
  for (const ticket of book.tickets) {
    if (isPending(ticket) && ticket.first <= period.id) ticket.number = pickNumbers(book.chance);
  }
  book.periods.push(period);
}

/** The week is over: prizes are found, and tickets that have had their last draw. */
function close(world: World, period: Period, at: number) {
  const book = lotteryOf(world);
  period.closedAt = at;
  const won = new Map<Customer, { amount: number; tickets: number; isLater: boolean }>();
  for (const ticket of book.tickets) {
    if (ticket.status !== 'picked' || !takesPart(ticket, period)) continue;
    if (period.id + 1 === ticket.first + weeks[ticket.type]) ticket.status = 'closed';
    const matched = matchedOf(patternOf(ticket.number, period.numbers));
    const rule = rewardRules.find(({ num_matched }) => num_matched === matched);
    const customer = world.customer(ticket.customerID);
    if (!rule || !customer) continue;
    const sum = won.get(customer) ?? { amount: 0, tickets: 0, isLater: false };
    sum.amount += rule.reward_amount;
    sum.tickets += rule.reward_ticket_num;
    if (rule.reward_amount) {
      const prize: Prize = {
        id: nextID(book),
        customer,
        ticket,
        period,
        amount: rule.reward_amount,
        status: 'created',
        at,
      };
      book.prizes.push(prize);
      // Who still lends gets it at the end of the term.
      const isLent = book.terms.some((term) => refOf(term) === ticket.ref && term.status === 'created');
      if (!isLent) payPrize(world, prize, at);
      sum.isLater ||= isLent;
    }
    won.set(customer, sum);
  }
  for (const [customer, { amount, tickets, isLater }] of won) {
    if (tickets) addFree(world, customer, tickets, 'prize', at);
    if (amount) tellOfWin(world, customer, amount, isLater, at);
  }
}

function tellOfWin(world: World, { ID, profile }: Customer, amount: number, isLater: boolean, at: number) {
  const dollars = `$${new BigNumber(amount).toFormat()}`;
  const when = isLater ? 'It is paid at the end of your term.' : 'It is in your balance.';
  const text = `Your tickets have won ${dollars} in this week’s draw. ${when}`;
  tell(world, ID, { about: 'lottery', title: `You won ${dollars}`, text, link: overview, at });
  if (amount >= largeWin && world.clock.now() - at < day) {
    postCard(world, 'lotteryWin', { user_full_name: String(profile.FullName), prize_amount: amount });
  }
}

function draw(world: World, at: number) {
  const book = lotteryOf(world);
  if (runningPeriod(book).numbers.length === length) begin(book);
  const period = runningPeriod(book);
  period.numbers.push(book.coming.shift() ?? drawNext(period.numbers, book.chance));
  const isLast = period.numbers.length === length;
  if (isLast) close(world, period, at);
  book.nextDraw = isLast ? drawTime(period.monday + week, 0) : drawTime(period.monday, period.numbers.length);
}

/** Everything that has happened by now, in its order: draws, weeks that begin, terms that end. */
export function passLottery(world: World, now = world.clock.now()) {
  const book = lotteryOf(world);
  for (;;) {
    const { monday: begun, closedAt } = runningPeriod(book);
    const monday = closedAt === undefined ? Infinity : begun + week;
    const term = book.terms
      .filter(({ status }) => status === 'created')
      .reduce<Term | undefined>((first, one) => (first && first.dueAt <= one.dueAt ? first : one), undefined);
    const next = Math.min(monday, book.nextDraw, term?.dueAt ?? Infinity);
    if (next > now) return;
    if (next === monday) begin(book);
    else if (term?.dueAt === next) end(world, term);
    else draw(world, next);
  }
}

/** Lets the next number fall at another time; the one after has its own day again. */
export function setNextDraw(world: World, at: number) {
  passLottery(world);
  lotteryOf(world).nextDraw = at;
}

export const nextDrawTime = (world: World) => iso(lotteryOf(world).nextDraw);
