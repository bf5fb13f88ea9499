import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { drawTime, mondayOf, week } from './calendar.ts';

/** What is lent, and for how long. Rates are parts of one, for a year of 360 days. */
export const termSetting = { id: 1, term: 1, rate: 0.02, amount_per_ticket: 100 };
/** A year, for the days that have passed, when a term is cancelled. */
const cancelledRate = 0.01;
/** Weeks in which a ticket takes part. */
export const weeks = { terms: 4, rewards: 1 } as const;

export interface Ticket {
  id: number;
  customerID: number;
  ref: string;
  type: keyof typeof weeks;
  /** Empty until it is picked. */
  number: string;
  createdAt: number;
  /** The first week that it takes part in. */
  first: number;
  status: 'picked' | 'voided' | 'closed';
  voidedAt?: number;
}

export interface Term {
  id: number;
  customer: Customer;
  amount: BigNumber;
  createdAt: number;
  dueAt: number;
  status: 'created' | 'closed' | 'voided';
  endedAt?: number;
  isRenewed: boolean;
}

export interface Prize {
  id: number;
  customer: Customer;
  ticket: Ticket;
  period: Period;
  amount: number;
  status: 'created' | 'transferred';
  at: number;
}

export interface Period {
  id: number;
  monday: number;
  numbers: string[];
  closedAt?: number;
}

export interface Book {
  /** The last one is drawn now, or waits for the next Monday. */
  periods: Period[];
  nextDraw: number;
  /** What comes next, whatever chance would say: `lotteryOf(world).coming.push('07')`. */
  coming: string[];
  chance: () => number;
  lastID: number;
  terms: Term[];
  tickets: Ticket[];
  prizes: Prize[];
  /** What was given for a friend's first investment, by the friend. */
  friendTickets: Map<number, number>;
}

/** So many weeks lie behind. */
export const pastWeeks = 25;

export const lotteryOf = (world: World) =>
  world.keep<Book>('lottery', () => {
    const monday = mondayOf(world.clock.now()) - pastWeeks * week;
    return {
      periods: [{ id: 300, monday, numbers: [] }],
      nextDraw: drawTime(monday, 0),
      coming: [],
      chance: Math.random,
      lastID: 41_000,
      terms: [],
      tickets: [],
      prizes: [],
      friendTickets: new Map(),
    };
  });

/** The week whose numbers are drawn. After the seventh it stays until the next one begins. */
export const runningPeriod = (book: Book) => book.periods.at(-1) as Period;

/** The week for which tickets can be picked: the one after. */
export function pickingPeriod(book: Book): Period {
  const { id, monday } = runningPeriod(book);
  return { id: id + 1, monday: monday + week, numbers: [] };
}

/** Whether a ticket takes part, or did. */
export function takesPart({ number, type, first, voidedAt }: Ticket, { id, closedAt = Infinity }: Period): boolean {
  return number !== '' && id >= first && id < first + weeks[type] && !(voidedAt && voidedAt < closedAt);
}

export const isPending = ({ number, status }: Ticket) => number === '' && status === 'picked';

/** What a term has earned until a moment, by whole days and whole cents. */
export function interestOf({ amount, createdAt, dueAt, status }: Term, until: number): BigNumber {
  const days = Math.max(Math.floor((Math.min(until, dueAt) - createdAt) / day), 0);
  const rate = status === 'voided' ? cancelledRate : termSetting.rate;
  return amount.times(rate).times(days).div(360).dp(2, BigNumber.ROUND_DOWN);
}

export const refOf = ({ id }: Pick<Term, 'id'>) => `terms_${id}`;
export const ticketsOf = (book: Book, ref: string) => book.tickets.filter((ticket) => ticket.ref === ref);
