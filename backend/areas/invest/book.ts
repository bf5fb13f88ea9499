import BigNumber from 'bignumber.js';
import { day, minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { dateFor, dollars, tell, wordsFor } from '../inbox.ts';
import { giveTickets } from '../lottery/book.ts';
import { joinPool, type Offer, offerForSale, passMarket, withdrawOffer } from '../secondaryMarket/market.ts';

/** Rates count for a year of 360 days. */
const year = 360 * day;

/** Percent a year by months. */
export const terms = [
  { terms: 1, rate: 6 },
  { terms: 3, rate: 6.25 },
  { terms: 6, rate: 6.5 },
  { terms: 12, rate: 7 },
].map((term) => ({ ...term, term_days: term.terms * 30 }));

export const leastAmount = 50;
/** Percent a year for the time that has passed, when a part is sold before its end. */
const soldRate = 2;
/** Borrowers are found in minutes, which stand for the days of the real market. */
export const patience = minute;
/** From here on even the first borrower has to be found. */
const largeAmount = 10_000;

export type Renewal = 'principal' | 'principal_interest' | null;

/** What one borrower takes of a deposit. */
export interface Part {
  id: number;
  amount: BigNumber;
  rate: number;
  status: 'matching' | 'matched' | 'voiding' | 'voided' | 'closed' | 'cancelled';
  matchesAt: number;
  /** While it is for sale, and when it has been sold. */
  offer?: Offer;
  endedAt?: number;
  /** At the rate of a promotion: it stays whole. */
  isPromoted: boolean;
}

export interface TermDeposit {
  id: number;
  /** "void" for one that another investor sold before its end. */
  type: 'crypto_bond' | 'void';
  /** The pool in which it is, or was, bought. */
  poolID?: number;
  amount: BigNumber;
  rate: number;
  terms: number;
  createdAt: number;
  dueAt: number;
  parts: Part[];
  renewal: Renewal;
  promotion: Promotion | '';
  isCancelled: boolean;
  /** Brings a lottery ticket for so many dollars, up to an amount. */
  tickets?: { price: number; most: number };
  /** What STAR added to the rate, and since when. */
  reward?: { rate: number; at: number };
}

/** Percent a year. */
export const promotedRates = { high_interest_rate: 10, first_invest: 18 };
type Promotion = keyof typeof promotedRates;

interface Order {
  amount: BigNumber;
  terms: number;
  rate: number;
  /** The share that earns a promotion's rate. */
  promoted?: { amount: BigNumber; promotion: Promotion };
  renewal?: Renewal;
  at?: number;
}

export const depositsOf = (world: World, { ID }: Customer) => world.keep<TermDeposit[]>(`termDeposits.${ID}`, () => []);

const nextID = (world: World) => {
  const last = world.keep('termDepositID', () => ({ ID: 71_200 }));
  last.ID += 1;
  return last.ID;
};

export const works = ({ status }: Part) => status === 'matched' || status === 'voiding';
const waits = ({ status }: Part) => status === 'matching';
export const isRunning = ({ parts }: TermDeposit) => parts.some((part) => works(part) || waits(part));

export function statusOf(deposit: TermDeposit): string {
  const running = deposit.parts.filter((part) => works(part) || waits(part));
  if (deposit.type === 'void' && running.some(waits)) return 'pending';
  if (running.length > 0 && running.every(({ status }) => status === 'voiding')) return 'voiding';
  if (deposit.isCancelled) return 'cancelled';
  if (deposit.type === 'void' && deposit.parts.every(({ status }) => status === 'voided')) return 'voided';
  if (running.length === 0) return 'closed';
  return running.some(works) ? 'matched' : 'matching';
}

function interestAt(rate: number, deposit: TermDeposit, part: Part, from: number, to: number): BigNumber {
  const time = Math.min(part.endedAt ?? deposit.dueAt, to) - Math.max(deposit.createdAt, from);
  return part.amount.times(rate).times(Math.max(time, 0)).div(year).div(100);
}

/** What STAR adds to the interest of a part that nobody sold or cancelled. */
export function earnedByStar(deposit: TermDeposit, part: Part, from = 0, to = Number.POSITIVE_INFINITY): BigNumber {
  const { reward } = deposit;
  if (!reward || part.status === 'cancelled' || part.status === 'voided') return new BigNumber(0);
  return interestAt(reward.rate, deposit, part, Math.max(from, reward.at), to);
}

/** What a part has earned between two moments. */
export function earned(deposit: TermDeposit, part: Part, from = 0, to = Number.POSITIVE_INFINITY): BigNumber {
  // Nobody ever had what was cancelled.
  if (part.status === 'cancelled') return new BigNumber(0);
  const rate = part.status === 'voided' ? soldRate : part.rate;
  return interestAt(rate, deposit, part, from, to).plus(earnedByStar(deposit, part, from, to));
}

export const total = (parts: Part[]) => BigNumber.sum(0, ...parts.map(({ amount }) => amount));

function post(world: World, { ID }: Customer, { id }: TermDeposit, kind: string, at: number) {
  const entry = { customerID: ID, asset: 'USD', kind, at, reference: `term-${id}` };
  return {
    pay: (amount: BigNumber) => world.ledger.post({ ...entry, account: 'available', amount }),
    /** From one of the customer's accounts to another. */
    move: (amount: BigNumber, from: string, to: string) => {
      world.ledger.post({ ...entry, account: from, amount: amount.negated() });
      world.ledger.post({ ...entry, account: to, amount });
    },
  };
}

/** One borrower takes most of it, a second one the rest. */
function shares(amount: BigNumber): BigNumber[] {
  if (amount.lt(3 * leastAmount)) return amount.gt(0) ? [amount] : [];
  const small = BigNumber.max(amount.times(0.15).dp(0, BigNumber.ROUND_DOWN), leastAmount);
  return [amount.minus(small), small];
}

/** Takes the amount off the balance and looks for borrowers. */
export function place(world: World, customer: Customer, order: Order): TermDeposit {
  const { amount, terms: months, rate, promoted, renewal = null, at = world.clock.now() } = order;
  const rest = amount.minus(promoted?.amount ?? 0);
  const promotedRate = promoted ? promotedRates[promoted.promotion] : rate;
  const first = amount.gte(largeAmount) ? at + patience : at;
  const part = (share: BigNumber, position: number, isPromoted: boolean): Part => ({
    id: nextID(world),
    amount: share,
    rate: isPromoted ? promotedRate : rate,
    status: 'matching',
    matchesAt: first + position * patience,
    isPromoted,
  });
  const deposit: TermDeposit = {
    id: nextID(world),
    type: 'crypto_bond',
    amount,
    rate: rest.gt(0) ? rate : promotedRate,
    terms: months,
    createdAt: at,
    dueAt: at + months * 30 * day,
    parts: [
      ...(promoted ? [part(promoted.amount, 0, true)] : []),
      ...shares(rest).map((share, position) => part(share, position, false)),
    ],
    renewal,
    promotion: promoted?.promotion ?? '',
    isCancelled: false,
  };
  post(world, customer, deposit, 'invest', at).move(amount, 'available', 'holding');
  depositsOf(world, customer).push(deposit);
  return deposit;
}

/** Joins the pool of an offer. Its term begins when this customer is drawn, and never if somebody else is. */
export function buy(world: World, customer: Customer, offer: Offer, membership: number): TermDeposit {
  const { amount, rate, days, dueAt, poolID } = offer;
  const part: Part = {
    id: nextID(world),
    amount,
    rate,
    status: 'matching',
    matchesAt: Number.POSITIVE_INFINITY,
    isPromoted: false,
  };
  const deposit: TermDeposit = {
    id: nextID(world),
    type: 'void',
    poolID,
    amount,
    rate,
    terms: days / 30,
    createdAt: world.clock.now(),
    dueAt,
    parts: [part],
    renewal: null,
    promotion: '',
    isCancelled: false,
  };
  joinPool(world, customer, offer, membership, {
    reference: `term-${deposit.id}`,
    account: 'invested',
    onDrawn: (at) => {
      part.status = 'matched';
      deposit.createdAt = at;
      world.log(`E-mail to ${customer.Email}: you were selected, and your investment of $${amount} has started.`);
    },
    onMissed: () => {
      part.status = 'cancelled';
      deposit.isCancelled = true;
    },
  });
  depositsOf(world, customer).push(deposit);
  return deposit;
}

const history = 'tarvelle://investment-history';

/** Borrowers are found one after the other: each is told. */
function tellMatch(world: World, { ID }: Customer, deposit: TermDeposit, part: Part) {
  const values = { amount: dollars(deposit.amount), matchedAmount: dollars(part.amount), rate: part.rate };
  const isLast = !deposit.parts.some(waits);
  const event = deposit.parts.length === 1 ? 'match' : isLast ? 'partialMatchLast' : 'partialMatch';
  tell(world, ID, {
    about: 'investment',
    ...wordsFor(`invest.${event}`, values),
    link: history,
    at: part.matchesAt,
  });
}

/** Pays the parts back that ran to the end, and invests them again where that was asked for. */
function end(world: World, customer: Customer, deposit: TermDeposit) {
  const { dueAt: at, terms: months, rate, renewal } = deposit;
  const parts = deposit.parts.filter(works);
  const principal = total(parts);
  const interest = BigNumber.sum(...parts.map((part) => earned(deposit, part))).dp(8, BigNumber.ROUND_DOWN);
  for (const part of parts) Object.assign(part, { status: 'closed', endedAt: at });
  post(world, customer, deposit, 'termEnd', at).move(principal, 'invested', 'available');
  post(world, customer, deposit, 'termInterest', at).pay(interest);
  const values = {
    amount: dollars(principal),
    expiredDate: dateFor(world, at),
    interestAmount: dollars(interest),
    totalAmount: dollars(principal.plus(interest)),
  };
  const amount = renewal === 'principal_interest' ? principal.plus(interest).dp(2, BigNumber.ROUND_DOWN) : principal;
  const isRenewed = renewal && amount.gte(leastAmount);
  const words = wordsFor('invest.done', values);
  if (isRenewed) {
    words.text = `Your investment of $${values.amount} matured on ${values.expiredDate} and earned $${values.interestAmount}. As you asked, we’re investing $${dollars(amount)} again.`;
  }
  tell(world, customer.ID, { about: 'investment', ...words, link: history, at });
  if (isRenewed) place(world, customer, { amount, terms: months, rate, renewal, at });
}

/** What can still be cancelled brings none. */
const ticketsFor = ({ tickets, parts }: TermDeposit) =>
  tickets
    ? BigNumber.min(total(parts.filter(works)), tickets.most)
        .idiv(tickets.price)
        .toNumber()
    : 0;

/** Everything that has happened to a customer's deposits by now. */
export function passTerms(world: World, customer: Customer) {
  passMarket(world);
  const now = world.clock.now();
  // Deposits that are renewed on the way join the list.
  for (const deposit of depositsOf(world, customer)) {
    for (const part of deposit.parts) {
      if (waits(part) && part.matchesAt <= now) {
        const before = ticketsFor(deposit);
        part.status = 'matched';
        const tickets = ticketsFor(deposit) - before;
        if (tickets > 0) giveTickets(world, customer, tickets, 'investment');
        post(world, customer, deposit, 'match', part.matchesAt).move(part.amount, 'holding', 'invested');
        tellMatch(world, customer, deposit, part);
      }
    }
    if (deposit.dueAt <= now && deposit.parts.some(works)) end(world, customer, deposit);
  }
}

/** Gives back what has found no borrower yet; says whether there was anything. Who is in a pool stays there. */
export function cancelRest(world: World, customer: Customer, deposit: TermDeposit, at = world.clock.now()): boolean {
  if (deposit.type === 'void') return false;
  const waiting = deposit.parts.filter((part) => waits(part) && part.matchesAt > at);
  if (waiting.length === 0) return false;
  for (const part of waiting) part.status = 'cancelled';
  deposit.isCancelled = true;
  post(world, customer, deposit, 'investCancel', at).move(total(waiting), 'holding', 'available');
  return true;
}

/** Offers a part, or some of it, to other investors. */
export function sellPart(world: World, customer: Customer, deposit: TermDeposit, part: Part, amount: BigNumber) {
  const rest = part.amount.minus(amount);
  if (rest.gt(0)) deposit.parts.push({ ...part, id: nextID(world), amount: rest });
  const { rate } = part;
  const onSold = (at: number) => {
    Object.assign(part, { status: 'voided', endedAt: at });
    post(world, customer, deposit, 'termSale', at).move(part.amount, 'invested', 'available');
    const interest = earned(deposit, part).dp(8, BigNumber.ROUND_DOWN);
    post(world, customer, deposit, 'termInterest', at).pay(interest);
    const values = { amount: dollars(part.amount), interestAmount: dollars(interest) };
    tell(world, customer.ID, { about: 'investment', ...wordsFor('invest.sold', values), link: history, at });
  };
  const sale = { kind: 'term', sellerID: customer.ID, amount, rate, dueAt: deposit.dueAt, onSold } as const;
  Object.assign(part, { amount, status: 'voiding', offer: offerForSale(world, sale) });
  const words = wordsFor('invest.selling', { amount: dollars(amount) });
  tell(world, customer.ID, { about: 'investment', ...words, link: history });
}

/** Takes what is offered off the market; says whether there was anything. */
export function keep(world: World, parts: Part[]): boolean {
  const offered = parts.filter(({ status }) => status === 'voiding');
  for (const part of offered) {
    if (part.offer) withdrawOffer(world, part.offer);
    part.status = 'matched';
  }
  return offered.length > 0;
}
