import BigNumber from 'bignumber.js';
import { day, minute, startOfDay } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { achAllowance } from '../buyOrders.ts';
import { creditOf } from '../collateral.ts';
import { withdrawable } from '../withdrawals/holds.ts';
import { programmeOf } from './programme.ts';

const month = 30 * day;

/** Money that was put on the card. */
export interface Funding {
  id: number;
  amount: BigNumber;
  isCredit: boolean;
  /** The part that came from deposits which can still be called back. */
  unsettled: BigNumber;
  at: number;
}

/** What was drawn on credit for the card. */
export interface Credit {
  id: number;
  amount: BigNumber;
  interest: BigNumber;
  paid: BigNumber;
  paidInterest: BigNumber;
  dueAt: number;
  /** For how many months after that its interest has been charged. */
  lateMonths: number;
  updatedAt: number;
}

export interface CreditPayment {
  id: number;
  amount: BigNumber;
  at: number;
  items: { credit: Credit; amount: BigNumber }[];
}

interface Book {
  fundings: Funding[];
  credits: Credit[];
  payments: CreditPayment[];
  /** Until when shops have been visited. */
  shoppedUntil?: number;
}

export const bookOf = (world: World, { ID }: Customer) =>
  world.keep<Book>(`cardBook.${ID}`, () => ({ fundings: [], credits: [], payments: [] }));

const zero = new BigNumber(0);
const sum = (amounts: BigNumber[]) => BigNumber.sum(0, ...amounts);
const cents = (dollars: BigNumber) => dollars.dp(2, BigNumber.ROUND_DOWN);

/** Moves dollars between the customer's accounts: "available", "card", and "cardDebt", which is never above zero. */
function move(
  world: World,
  { ID }: Customer,
  amount: BigNumber,
  [from, to]: [from?: string, to?: string],
  about: { kind: string; reference?: string; note?: string; at: number },
) {
  const entry = { customerID: ID, asset: 'USD', ...about };
  if (from) world.ledger.post({ ...entry, account: from, amount: amount.negated() });
  if (to) world.ledger.post({ ...entry, account: to, amount });
}

export const owedOf = ({ amount, interest, paid, paidInterest }: Credit) =>
  amount.plus(interest).minus(paid).minus(paidInterest);
export const isPaid = (credit: Credit) => owedOf(credit).isZero();

/** The most that can be taken a day from deposits which can still be called back, by the customer's ACH score. */
const dailyLimits = [
  [30, 2500],
  [15, 1000],
  [5, 500],
  [0, 250],
] as const;

/** Deposits from banks that can still be called back, as far as their money is still there. */
function pendingDeposits(world: World, { ID }: Customer) {
  return world.ledger
    .of(ID, { asset: 'USD', account: 'available', kind: 'deposit', note: 'Bank transfer' })
    .filter(({ at }) => at > world.clock.now() - 7 * day);
}

/** What can be put on the card from the balance: all that is settled, and of the rest so much a day. */
export function allowanceOf(world: World, customer: Customer) {
  const now = world.clock.now();
  const total = BigNumber.max(cents(world.ledger.balance(customer.ID)), 0);
  const settled = BigNumber.min(cents(withdrawable(world, customer)), total);
  const { score } = achAllowance(world, customer);
  const limit = dailyLimits.find(([from]) => score >= from)?.[1] ?? 0;
  const today = bookOf(world, customer).fundings.filter(({ at }) => at >= startOfDay(now));
  const left = BigNumber.max(new BigNumber(limit).minus(sum(today.map(({ unsettled }) => unsettled))), 0);
  return {
    total,
    settled,
    amount: BigNumber.min(settled.plus(left), total),
    score,
    pending: settled.lt(total) ? pendingDeposits(world, customer) : [],
    resetsAt: startOfDay(now) + day,
  };
}

/** Dollars of credit that the card can still draw: what the coins are good for, less what is owed. */
export const creditLeft = (world: World, customer: Customer) =>
  BigNumber.max(
    cents(new BigNumber(creditOf(world, customer)).div(100).plus(world.ledger.balance(customer.ID, 'cardDebt'))),
    0,
  );

/** Puts dollars on the card. Whether they are there is for the caller to ask. */
export function fund(world: World, customer: Customer, amount: BigNumber, isCredit: boolean, at = world.clock.now()) {
  const book = bookOf(world, customer);
  const unsettled = isCredit ? zero : BigNumber.max(amount.minus(cents(withdrawable(world, customer))), 0);
  const funding = { id: 7100 + book.fundings.length + customer.ID * 1000, amount, isCredit, unsettled, at };
  book.fundings.push(funding);
  const about = { kind: 'cardFunding', reference: `card-${funding.id}`, at };
  move(world, customer, amount, [isCredit ? 'cardDebt' : 'available', 'card'], about);
  if (!isCredit) return;
  const open = { interest: zero, paid: zero, paidInterest: zero, lateMonths: 0 };
  book.credits.push({ ...open, id: funding.id, amount, dueAt: at + month, updatedAt: at });
}

/** Pays credits back, what is due first: of each the interest, then the rest. */
export function payCredits(
  world: World,
  customer: Customer,
  amount: BigNumber,
  credits: Credit[],
  at = world.clock.now(),
) {
  chargeInterest(world, customer, at);
  const { payments } = bookOf(world, customer);
  let left = amount;
  const items = [...credits]
    .sort((one, other) => one.dueAt - other.dueAt)
    .flatMap((credit) => {
      const part = BigNumber.min(left, owedOf(credit));
      if (!part.gt(0)) return [];
      const interest = BigNumber.min(part, credit.interest.minus(credit.paidInterest));
      credit.paidInterest = credit.paidInterest.plus(interest);
      credit.paid = credit.paid.plus(part).minus(interest);
      credit.updatedAt = at;
      left = left.minus(part);
      return { credit, amount: part };
    });
  const payment = { id: 9100 + payments.length + customer.ID * 1000, amount, at, items };
  payments.push(payment);
  const about = { kind: 'cardPayment', reference: `card-payment-${payment.id}`, at };
  move(world, customer, amount, ['available', 'cardDebt'], about);
}

/** One percent of what is still owed for each month that begins after a credit is due. */
function chargeInterest(world: World, customer: Customer, until: number) {
  for (const credit of bookOf(world, customer).credits) {
    for (;;) {
      const at = credit.dueAt + credit.lateMonths * month;
      if (isPaid(credit) || at > until) break;
      credit.lateMonths += 1;
      const interest = credit.amount.minus(credit.paid).div(100).dp(2, BigNumber.ROUND_HALF_UP);
      if (!interest.gt(0)) continue;
      credit.interest = credit.interest.plus(interest);
      move(world, customer, interest, ['cardDebt'], { kind: 'cardInterest', reference: `card-${credit.id}`, at });
    }
  }
}

const shops = [
  ['Copperleaf Coffee', 6.4],
  ['Harvest Lane Grocers', 58.23],
  ['Bramble Books', 21.95],
  ['Prairie Fuel', 44.1],
  ['Lantern Pizza Co.', 27.5],
  ['Peachtree Pharmacy', 12.79],
  ['Velvet Row Cinemas', 31],
] as const;

/** The first purchase comes ten minutes after the card, and then one a day while there is money on it. */
function goShopping(world: World, customer: Customer) {
  const { card } = programmeOf(world, customer);
  if (!card) return;
  const book = bookOf(world, customer);
  let at = book.shoppedUntil ?? card.issuedAt + 10 * minute;
  for (; at <= world.clock.now(); at += day) {
    const visits = Math.round((at - card.issuedAt) / day);
    const [note, price] = shops[visits % shops.length] ?? shops[0];
    const money = sum(
      world.ledger
        .of(customer.ID, { account: 'card' })
        .filter((entry) => entry.at <= at)
        .map((entry) => new BigNumber(entry.amount)),
    );
    if (money.gte(price)) move(world, customer, new BigNumber(price), ['card'], { kind: 'cardPurchase', note, at });
  }
  book.shoppedUntil = at;
}

/** What time does to a card and its credits. */
export function passTime(world: World, customer: Customer) {
  chargeInterest(world, customer, world.clock.now());
  goShopping(world, customer);
}

/** Everything that was bought, the oldest first. */
export const purchasesOf = (world: World, { ID }: Customer) =>
  world.ledger.of(ID, { account: 'card', kind: 'cardPurchase' });

/** What the card can spend in a day. */
export const spendingLimit = 5000;

export function spendableOf(world: World, customer: Customer) {
  const total = world.ledger.balance(customer.ID, 'card');
  const today = purchasesOf(world, customer).filter(({ at }) => at >= startOfDay(world.clock.now()));
  const spent = sum(today.map(({ amount }) => new BigNumber(amount).negated()));
  return { total, today: BigNumber.max(BigNumber.min(total, new BigNumber(spendingLimit).minus(spent)), 0) };
}
