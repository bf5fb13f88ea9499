/*
 * Plays the lottery on a real backend whose clock stands still and is moved by hand. Each test
 * lends money or gives tickets, jumps in time and then looks at the ledger, the tickets or the
 * prizes. Draws happen during a jump, so the coming numbers have to be queued before it. The book
 * is shared with other customers, which is why prizes and terms are filtered by customer 9001.
 */
import BigNumber from 'bignumber.js';
import { type Backend, startBackend } from '../../server.ts';
import { day } from '../../time.ts';
import { cancel, giveTickets, lend, passLottery } from './book.ts';
import { drawTime, mondayOf, week } from './calendar.ts';
import { pendingGroups, summaryOf } from './records.ts';
import { isTicket } from './rules.ts';
import { lotteryOf, refOf, runningPeriod, ticketsOf } from './state.ts';

let backend: Backend;
/**
 * Midnight UTC of that Wednesday is still Tuesday on the lottery's clock. The result is the Monday
 * of the same week, at 08:00 UTC.
 */
const monday = mondayOf(Date.UTC(2027, 0, 6));

/** A Wednesday, with a customer who has 1,000 dollars. */
beforeEach(async () => {
  // Replaced before the start, so that the world and its past weeks are built around this moment.
  // Once the world's clock has been stopped, the real function can come back.
  const today = jest.spyOn(Date, 'now').mockReturnValue(monday + 2 * day);
  backend = await startBackend();
  backend.world.log = () => undefined;
  backend.world.clock.stop();
  today.mockRestore();
  const Email = 'player';
  backend.world.customers.push({ ID: 9001, Email, password: '', profile: { FullName: 'Robin Vale' } });
  const entry = { customerID: 9001, asset: 'USD', account: 'available', kind: 'deposit' };
  backend.world.ledger.post({ ...entry, amount: 1000 });
});
afterEach(() => backend.close());

const robin = () => backend.world.customer(9001)!;
/**
 * Without an account this is the money that isn't lent: 650 dollars beside 350 under 'lottery'.
 */
const dollars = (account?: string) => backend.world.ledger.balance(9001, account).toNumber();
/**
 * The clock has to move first, as passLottery catches up with whatever has become due by then,
 * however many weeks lie between.
 */
const to = (time: number) => {
  backend.world.clock.stop(time);
  passLottery(backend.world);
};

test('a term gives tickets for four weeks; what they win is paid with the money at its end', () => {
  const { world } = backend;
  const book = lotteryOf(world);
  // One ticket for each full hundred dollars: 350 give three, yet all 350 leave the available
  // money.
  const term = lend(world, robin(), new BigNumber(350));
  const tickets = ticketsOf(book, refOf(term));
  expect([tickets.length, dollars(), dollars('lottery')]).toEqual([3, 650, 350]);
  expect(pendingGroups(world, robin())).toMatchObject([{ ticket_num: 3, amount: 350, reference: refOf(term) }]);

  // Seven pairs of digits: 12, 03, 45, 07, 70 and 33, then 12 as the bonus ball.
  tickets[0]!.number = '12034507703312';
  // Until midnight on Sunday somebody can still choose.
  to(monday + week - 1);
  expect(pendingGroups(world, robin())).toMatchObject([{ ticket_num: 3 - 1 }]);
  // At midnight the tickets without a number get one, and the week in which they first take part
  // begins without any balls.
  to(monday + week);
  expect(tickets.every(({ number }) => isTicket(number))).toBe(true);
  expect(runningPeriod(book).numbers).toEqual([]);

  // Three numbers and the bonus ball.
  for (const ticket of tickets.slice(1)) ticket.number = '01020304050601';
  // The first ticket has 12, 03 and 45 and the bonus ball 12. The other two share only 03 with
  // these balls, which wins nothing.
  book.coming = ['12', '03', '45', '60', '61', '62', '12'];
  // Position 5 is Saturday, the sixth ball. Prizes are given only with the seventh, on Sunday.
  to(drawTime(monday + week, 5));
  expect(book.prizes.filter(({ customer }) => customer.ID === 9001)).toEqual([]);
  to(drawTime(monday + week, 6));
  expect(book.prizes.filter(({ customer }) => customer.ID === 9001)).toMatchObject([
    { amount: 5000, status: 'created', ticket: { id: tickets[0]!.id } },
  ]);
  // The prize is recorded but not paid yet: the balance is still what was left after lending.
  expect(dollars()).toBe(650);

  // Nothing more is won.
  for (const ticket of tickets) ticket.status = 'closed';
  to(term.dueAt);
  // 350 dollars at 2 percent for 30 days of 360.
  expect([dollars(), dollars('lottery')]).toEqual([1000 + 0.58 + 5000, 0]);
  expect(summaryOf(world, robin())).toMatchObject({ total_invest_amount: 0, total_earning_amount: 5000.58 });
});

test('a very large loan gives all of its tickets', () => {
  const { world } = backend;
  const entry = { customerID: 9001, asset: 'USD', account: 'available', kind: 'deposit' };
  world.ledger.post({ ...entry, amount: 20_000_000 });
  // 20,000,000 / 100 = 200,000 tickets. With so many, spreading them into the arguments of a
  // single call can exceed the engine's stack.
  lend(world, robin(), new BigNumber(20_000_000));
  expect(pendingGroups(world, robin())).toMatchObject([{ ticket_num: 200_000, amount: 20_000_000 }]);
});

test('who cancels gets the money, half of the interest and the prizes so far; the tickets take part no more', () => {
  const { world } = backend;
  const book = lotteryOf(world);
  const term = lend(world, robin(), new BigNumber(900));
  for (const ticket of ticketsOf(book, refOf(term))) ticket.number = '01020304050601';
  // Five balls of the running week still fall, from Wednesday to Sunday, before the tickets take
  // part. So 60 to 64 use up that week, and the seven added below make the next one: 01 and 02
  // match, four others don't, and the bonus ball 59 isn't the tickets' 01.
  book.coming = Array.from({ length: 5 }, (_, index) => String(60 + index));
  book.coming.push(...['01', '02', '68', '67', '66', '65', '59']);
  to(drawTime(monday + week, 6));
  // A Friday in the middle of a draw week, so that week has given no prizes yet when the term is
  // cancelled.
  to(term.createdAt + 16 * day);
  cancel(world, term);
  // 900 dollars at 1 percent for 16 days of 360; nine tickets with two numbers.
  expect([dollars(), dollars('lottery')]).toEqual([1000 + 0.4 + 9 * 25, 0]);
  // Only three of these fall before the week ends: 03, 04 and the bonus ball 01. Tickets still
  // taking part would win again, so nine prizes prove that they don't.
  book.coming = ['03', '04', '01', '02', '05', '06', '01'];
  to(monday + 3 * week);
  expect(book.prizes.filter(({ customer }) => customer.ID === 9001)).toHaveLength(9);
});

test('a term that is renewed lends the same again, for new tickets, also when nobody looked for months', () => {
  const { world } = backend;
  lend(world, robin(), new BigNumber(500)).isRenewed = true;
  // Terms of 30 days that begin on day 2 end on days 32, 62 and 92. One jump to day 100 must
  // therefore renew three times and leave the fourth running.
  to(monday + 100 * day);
  const terms = lotteryOf(world).terms.filter(({ customer }) => customer.ID === 9001);
  expect(terms.map(({ status }) => status)).toEqual(['closed', 'closed', 'closed', 'created']);
  expect(dollars('lottery')).toBe(500);
  expect(lotteryOf(world).tickets.filter(({ ref }) => ref === refOf(terms[3]!))).toHaveLength(5);
});

test('free tickets wait in groups of their own, for one week', () => {
  const { world } = backend;
  const wheel = giveTickets(world, robin(), 2, 'prizeWheel');
  const badge = giveTickets(world, robin(), 1, 'badge');
  expect([wheel, badge]).toEqual([
    expect.stringMatching(/^spinwheel_\d+$/),
    expect.stringMatching(/^lotteryprize_\d+$/),
  ]);
  expect(pendingGroups(world, robin()).map(({ ticket_num }) => ticket_num)).toEqual([2, 1]);
  // The tickets wait through the running week and take part in the next, which ends at this
  // midnight.
  to(monday + 2 * week);
  expect(ticketsOf(lotteryOf(world), wheel).map(({ status }) => status)).toEqual(['closed', 'closed']);
});
