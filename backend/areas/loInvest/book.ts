import BigNumber from 'bignumber.js';
import { day, minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { type Originator, originators } from './originators.ts';

/** The least that can be lent to one borrower. */
export const leastAmount = 50;
/** The money waits for the next transfer to the originators, then travels. */
const untilSettled = 2 * day;
const untilActive = 6 * day;
/** A payment that the borrower has made is credited so much later. */
const untilCredited = 2 * day;
/** After so long without a payment the originator buys the loan back, or it is lost. */
const patience = 60 * day;

export interface Loan {
  id: number;
  originator: Originator;
  /** Its number at the originator. */
  number: string;
  countries: string;
  types: string;
  /** Percent a year. */
  rate: number;
  months: number;
  issuedAt: number;
  listedAt: number;
  paymentType: 'installments' | 'interest_only';
  amount: BigNumber;
  /** What is still open for investment. */
  available: BigNumber;
  investors: number;
  isGuaranteed: boolean;
  /** Nothing that was due since then has been paid. */
  lateSince?: number;
}

/** The same day of a later month, or its last one. */
function addMonths(time: number, months: number): number {
  const date = new Date(time);
  const asked = date.getUTCDate();
  date.setUTCDate(1);
  date.setUTCMonth(date.getUTCMonth() + months);
  const last = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 0)).getUTCDate();
  date.setUTCDate(Math.min(asked, last));
  return date.getTime();
}

export const dueAt = ({ issuedAt, months }: Loan) => addMonths(issuedAt, months);

export interface Payment {
  at: number;
  principal: BigNumber;
  interest: BigNumber;
}

/** What a share of a loan pays after a moment, to the cent. */
function payments({ issuedAt, months, rate, paymentType }: Loan, amount: BigNumber, after: number): Payment[] {
  const dates = Array.from({ length: months }, (_, month) => addMonths(issuedAt, month + 1)).filter((at) => at > after);
  const equal = amount.div(dates.length).dp(2, BigNumber.ROUND_DOWN);
  let owed = amount;
  let since = after;
  return dates.map((at, index) => {
    const isLast = index === dates.length - 1;
    const principal = isLast ? owed : paymentType === 'interest_only' ? new BigNumber(0) : equal;
    const interest = owed
      .times(rate)
      .times(at - since)
      .div(36_000 * day)
      .dp(2, BigNumber.ROUND_DOWN);
    owed = owed.minus(principal);
    since = at;
    return { at, principal, interest };
  });
}

/** What the borrower pays, from the first day on. */
export const scheduleOf = (loan: Loan) => payments(loan, loan.amount, loan.issuedAt);

/** How a payment of a loan stands: one that was made travels before it is credited. */
export function paymentState(world: World, { lateSince }: Loan, { at }: Payment) {
  const now = world.clock.now();
  if (lateSince !== undefined && at >= lateSince && at <= now) return 'late';
  if (at > now) return 'scheduled';
  return at + untilCredited > now ? 'pending' : 'paid';
}

/** The loan's own word for it. */
export function loanStatus(world: World, loan: Loan): string {
  const { lateSince, isGuaranteed } = loan;
  const now = world.clock.now();
  if (lateSince !== undefined && lateSince < now) {
    const days = (now - lateSince) / day;
    if (days > 60) return isGuaranteed ? 'paid' : 'bad_debt';
    return days > 30 ? 'late_31_60' : days > 15 ? 'late_16_30' : 'late_1_15';
  }
  if (dueAt(loan) <= now) return 'paid';
  return 'current';
}

export type InvestmentStatus =
  | 'ready'
  | 'activating'
  | 'active'
  | 'closed'
  | 'bad_debt'
  /** Waits in the pool of an offer. */
  | 'pending'
  | 'voiding'
  | 'voided'
  | 'void_cancelled'
  /** Was never bought. */
  | 'cancelled';

/** What one customer has lent to one borrower. */
export interface Investment {
  id: number;
  customerID: number;
  loan: Loan;
  /** Bought from another investor: "void". */
  type: 'original' | 'void';
  status: InvestmentStatus;
  amount: BigNumber;
  /** So much of what is still lent came from the trial bonus, and goes back there. */
  bonus?: BigNumber;
  at: number;
  /** How many of its payments have been credited, and how much they were. */
  paid: number;
  receivedPrincipal: BigNumber;
  receivedInterest: BigNumber;
  /** The standing plan that made it. */
  settingID?: number;
}

export const settledAt = ({ at }: Investment) => at + untilSettled;
/** What was bought from another investor works at once: the borrower has the money. */
export const activeAt = ({ at, type }: Investment) => (type === 'void' ? at : at + untilActive);
/** What it pays from the day on which it becomes active. */
export const paymentsOf = (investment: Investment) =>
  payments(investment.loan, investment.amount, activeAt(investment));

/** Of everybody, the oldest first. */
const allInvestments = (world: World) => world.keep<Investment[]>('loInvestments', () => []);
export const investmentsOf = (world: World, { ID }: Pick<Customer, 'ID'>) =>
  allInvestments(world).filter(({ customerID }) => customerID === ID);
export const addInvestment = (world: World, investment: Omit<Investment, 'id'>): Investment => {
  const all = allInvestments(world);
  const added = { ...investment, id: 7001 + all.length };
  all.push(added);
  return added;
};

/** Between two accounts of the customer: "available" and "originator" hold dollars. */
export function moveDollars(
  world: World,
  { id, customerID }: Investment,
  [from, to]: [string, string],
  { amount, kind, at = world.clock.now() }: { amount: BigNumber; kind: string; at?: number },
) {
  const entry = { customerID, asset: 'USD', kind, at, reference: `lo-${id}` };
  world.ledger.post({ ...entry, account: from, amount: amount.negated() });
  world.ledger.post({ ...entry, account: to, amount });
}

interface Wish {
  amount: BigNumber;
  /** So much of it comes from the trial bonus. */
  bonus?: BigNumber;
  settingID?: number;
  at?: number;
}

/** Takes the amount from the balance and from what is open of the loan. The caller has seen that both are there. */
export function lend(
  world: World,
  { ID }: Customer,
  loan: Loan,
  { amount, bonus = new BigNumber(0), settingID, at }: Wish,
): Investment {
  const investment = addInvestment(world, {
    customerID: ID,
    loan,
    type: 'original',
    status: 'ready',
    amount,
    bonus,
    at: at ?? world.clock.now(),
    paid: 0,
    receivedPrincipal: new BigNumber(0),
    receivedInterest: new BigNumber(0),
    settingID,
  });
  loan.available = loan.available.minus(amount);
  loan.investors += 1;
  const own = amount.minus(bonus);
  if (own.gt(0)) moveDollars(world, investment, ['available', 'originator'], { amount: own, kind: 'loInvest', at });
  if (bonus.gt(0)) moveDollars(world, investment, ['trial', 'originator'], { amount: bonus, kind: 'loInvest', at });
  return investment;
}

/** What is still lent. */
export const owedOf = ({ amount, receivedPrincipal }: Investment) => amount.minus(receivedPrincipal);

/** Principal comes back: the customer's own first, and what was lent of the trial bonus as a bonus again. */
export function returnPrincipal(world: World, investment: Investment, kind: string, amount: BigNumber, at: number) {
  const lent = investment.bonus ?? new BigNumber(0);
  const own = BigNumber.min(amount, owedOf(investment).minus(lent));
  const bonus = amount.minus(own);
  if (own.gt(0)) moveDollars(world, investment, ['originator', 'available'], { amount: own, kind, at });
  if (bonus.gt(0)) moveDollars(world, investment, ['originator', 'trial'], { amount: bonus, kind, at });
  investment.bonus = lent.minus(bonus);
  investment.receivedPrincipal = investment.receivedPrincipal.plus(amount);
}

/** Pays out principal and interest. */
function credit(world: World, investment: Investment, { at, principal, interest }: Payment) {
  returnPrincipal(world, investment, 'loRepayment', principal, at);
  if (interest.gt(0)) {
    const entry = { customerID: investment.customerID, asset: 'USD', account: 'available', kind: 'loInterest', at };
    world.ledger.post({ ...entry, amount: interest, reference: `lo-${investment.id}` });
  }
  investment.receivedInterest = investment.receivedInterest.plus(interest);
}

const total = (rows: Payment[], field: 'principal' | 'interest') =>
  BigNumber.sum(0, ...rows.map((payment) => payment[field]));

/** While it is offered or was, it still belongs to its owner, who is paid. */
const isHeld = ({ status }: Investment) => !['closed', 'bad_debt', 'pending', 'voided', 'cancelled'].includes(status);

/** Everything that has happened to a customer's investments by now. */
export function passInvestments(world: World, customer: Customer) {
  const now = world.clock.now();
  for (const investment of investmentsOf(world, customer).filter(isHeld)) {
    const { loan } = investment;
    if (investment.status === 'ready' && settledAt(investment) <= now) investment.status = 'activating';
    if (investment.status === 'activating' && activeAt(investment) <= now) investment.status = 'active';
    const all = paymentsOf(investment);
    for (const payment of all.slice(investment.paid)) {
      if (paymentState(world, loan, payment) !== 'paid') break;
      credit(world, investment, { ...payment, at: payment.at + untilCredited });
      investment.paid += 1;
    }
    const rest = all.slice(investment.paid);
    const lostAt = (loan.lateSince ?? Number.POSITIVE_INFINITY) + patience;
    if (rest.length > 0 && lostAt <= now) {
      if (loan.isGuaranteed) {
        const due = rest.filter(({ at }) => at <= lostAt);
        credit(world, investment, {
          at: lostAt,
          principal: total(rest, 'principal'),
          interest: total(due, 'interest'),
        });
        investment.paid = all.length;
      } else investment.status = 'bad_debt';
    }
    if (investment.paid === all.length) investment.status = 'closed';
  }
}

/** What a standing plan buys. */
export const packages = [
  { id: 1, name: 'short-term-strategy', from_term: '6.00', to_term: '9.00', from_rate: '11.00', to_rate: null },
  { id: 2, name: 'diversified-strategy', from_term: '6.00', to_term: '15.00', from_rate: '9.00', to_rate: '10.00' },
];

const middle = (list: readonly (Originator | undefined)[], index: number) => list[index % list.length] as Originator;

/** Every loan that has ever been listed, the oldest first. */
export const loansOf = (world: World) =>
  world.keep<Loan[]>('loLoans', () =>
    Array.from({ length: 34 }, (_, index): Loan => {
      const originator = middle(originators, index * 3 + Math.trunc(index / 4));
      const months = index === 4 ? 12 : 8 + ((index * 5) % 11);
      // From here on they are old ones, which only those who lent to them still see.
      const isOld = index >= 30;
      const age = (isOld ? 300 + index * 3 : (index * 11) % 75) * day;
      const issuedAt = world.clock.now() - age - ((index * 37) % 1300) * minute;
      const amount = new BigNumber(index === 4 ? 1_250_000 : 900 + ((index * 7919) % 240) * 125.5);
      const open = isOld || index === 9 ? 0 : index === 4 ? 0.98765432 : 0.15 + ((index * 29) % 80) / 100;
      return {
        id: 501 + index,
        originator,
        number: `${originator.name.slice(0, 2).toUpperCase()}-${40_210 + index * 173}`,
        countries: originator.markets.split(',')[index % 2] ?? originator.countries,
        types: index % 6 === 5 ? originator.types.join(',') : (originator.types[index % originator.types.length] ?? ''),
        rate: [9.5, 11.25, 12, 10, 8.4, 12.75, 9][index % 7] ?? 10,
        months,
        issuedAt,
        listedAt: issuedAt + day / 2,
        paymentType: index % 3 === 1 ? 'interest_only' : 'installments',
        amount,
        available: amount.times(open).dp(2, BigNumber.ROUND_DOWN),
        investors: (index * 17) % 41,
        isGuaranteed: index % 4 !== 3 && index !== 32,
        ...((index === 12 || index >= 32) && { lateSince: addMonths(issuedAt, isOld ? 7 : 1) }),
      };
    }),
  );
export const loanByID = (world: World, id: unknown) => loansOf(world).find((loan) => String(loan.id) === String(id));
