import BigNumber from 'bignumber.js';
import { day, minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { balanceOf, type Coin } from '../coins.ts';
import { dateFor, dollars, tell, wordsFor } from '../inbox.ts';
import { settingsOf } from '../system.ts';

/** What one lender gives. */
export interface Match {
  id: number;
  /** Dollars. */
  amount: BigNumber;
  /** Interest runs from here. */
  at: number;
  dueAt: number;
  state: 'running' | 'repaid' | 'liquidated';
  /** Its own security; the credit line secures all others. */
  coin?: Coin;
  isToppedUp: boolean;
  /** How often its customer has been told that it is due, and whether its security is known to be low. */
  reminders?: number;
  isLow?: boolean;
  sold: BigNumber;
  returned: BigNumber;
}

/** The coin that is bought with a loan. */
export interface Purchase {
  id: number;
  coin: Coin;
  most: BigNumber;
  /** Dollars. */
  borrowed: BigNumber;
  spent: BigNumber;
  bought: BigNumber;
  price: number;
  state: 'pending' | 'done' | 'cancelled';
  startedAt: number;
  fillsAt?: number;
}

export interface Loan {
  id: number;
  customerID: number;
  /** Dollars. */
  amount: BigNumber;
  /** Percent a year. */
  rate: number;
  /** What STAR took off the rate, and since when. */
  reward?: { rate: number; at: number };
  months: number;
  coin: Coin;
  /** What has to be pledged for it. */
  collateral: BigNumber;
  isIsolated: boolean;
  isToppedUp: boolean;
  createdAt: number;
  /** How many entries the ledger had: later ones can bring the missing coins. */
  openedAfter: number;
  /** "waiting" for coins, "matching" from then on until the last lender is found. */
  state: 'waiting' | 'matching' | 'matched' | 'cancelled' | 'timeout';
  lenders: { amount: BigNumber; at: number }[];
  matches: Match[];
  purchase?: Purchase;
}

export interface Order {
  amount: BigNumber;
  rate: number;
  months: number;
  coin: Coin;
  collateral: BigNumber;
  isIsolated: boolean;
  /** The coin in which the loan is paid out, and the most that is bought of it. */
  buy?: { coin: Coin; most: BigNumber };
  /** For people who have a past. */
  at?: number;
  /** How many share a loan; that depends on its amount when nothing is said. */
  lenders?: number;
}

/** Coins have to arrive within this time. */
const patience = 60 * minute;
/** From here on a purchase takes a while, and so does a second lender. */
const large = { purchase: 5000, loan: 1000 };
const purchaseLasts = 20 * minute;

/** Every loan of everybody, the oldest first. */
const bookOf = (world: World) => world.keep<Loan[]>('loans', () => []);
export const loansOf = (world: World, { ID }: Customer) => bookOf(world).filter(({ customerID }) => customerID === ID);

/** Takes an order that came to nothing off its customer's list. */
export const remove = (world: World, loan: Loan) => void bookOf(world).splice(bookOf(world).indexOf(loan), 1);

const nextID = (world: World) => {
  const last = world.keep('loanID', () => ({ ID: 52_300 }));
  last.ID += 1;
  return last.ID;
};

export const isRunning = ({ state }: Match) => state === 'running';
export const isOpen = ({ state }: Loan) => state === 'waiting' || state === 'matching';
export const sum = (amounts: BigNumber[]) => BigNumber.sum(0, ...amounts);
export const matchedOf = ({ matches }: Loan) => sum(matches.map(({ amount }) => amount));

/** Months and percent a year, and the dollars that lenders have for each. The longest is for buying coins only. */
export const borrowTerms = [
  { terms: 1, rate: 8.3, pool: 250_000 },
  { terms: 3, rate: 8.5, pool: 500_000 },
  { terms: 6, rate: 9, pool: 1_000_000 },
  { terms: 12, rate: 9.5, pool: 1_500_000 },
  { terms: 18, rate: 10, pool: 500_000, isForCoins: true },
].map((term) => ({ ...term, term_days: term.terms * 30 }));

/** What lenders still have for a term. */
export function poolOf(world: World, months: number): BigNumber {
  const pool = borrowTerms.find(({ terms }) => terms === months)?.pool ?? 0;
  const lent = bookOf(world)
    .filter((loan) => loan.months === months)
    .map((loan) => sum([...loan.matches.filter(isRunning), ...loan.lenders].map(({ amount }) => amount)));
  return BigNumber.max(new BigNumber(pool).minus(sum(lent)), 0);
}

const pledgedBy = (one: Loan | Match) => ('customerID' in one ? `loan-${one.id}` : `match-${one.id}`);

/** The coins that secure this loan or match alone. */
export const pledgedFor = (world: World, loan: Loan, one: Loan | Match = loan) =>
  sum(
    world.ledger
      .of(loan.customerID, { account: 'pledged', reference: pledgedBy(one) })
      .map(({ amount }) => new BigNumber(amount)),
  );

/** Where coins lie: on one of the customer's accounts, or pledged for one loan or match. */
type Place = 'available' | 'collateral' | Match | Loan;

/** Takes coins from one place to another, or away to be sold. */
export function moveCoins(
  world: World,
  { customerID }: Pick<Loan, 'customerID'>,
  coin: Coin,
  amount: BigNumber,
  [from, to]: [Place, Place | undefined],
  at = world.clock.now(),
) {
  const entry = { customerID, asset: coin.Symbol, kind: to ? 'collateral' : 'collateralSale', at };
  const post = (place: Place, sum: BigNumber) => {
    const where = typeof place === 'string' ? { account: place } : { account: 'pledged', reference: pledgedBy(place) };
    world.ledger.post({ ...entry, ...where, amount: sum });
  };
  if (!amount.gt(0)) return;
  post(from, amount.negated());
  if (to) post(to, amount);
}

const payOut = (world: World, { id, customerID }: Loan, account: string, kind: string, amount: BigNumber, at: number) =>
  world.ledger.post({ customerID, asset: 'USD', account, kind, amount, at, reference: `loan-${id}` });

/** Buys the coin with the borrowed dollars; what is left of them goes to the balance. */
function fill(world: World, loan: Loan, purchase: Purchase, at: number) {
  const price = world.prices.of(purchase.coin.Symbol, at) ?? 1;
  const { borrowed, most } = purchase;
  const bought = BigNumber.min(most.times(borrowed).div(loan.amount), borrowed.div(price)).dp(8, BigNumber.ROUND_DOWN);
  const spent = BigNumber.min(bought.times(price).dp(2, BigNumber.ROUND_UP), borrowed);
  Object.assign(purchase, { price, bought, spent, state: 'done', fillsAt: undefined });
  const entry = { customerID: loan.customerID, kind: 'loanPurchase', at, reference: `loan-${loan.id}` };
  world.ledger.post({ ...entry, account: 'available', asset: purchase.coin.Symbol, amount: bought });
  payOut(world, loan, 'holding', 'loanPurchase', borrowed.negated(), at);
  if (borrowed.gt(spent)) payOut(world, loan, 'available', 'loanPurchase', borrowed.minus(spent), at);
}

/** Gives the dollars instead, while the coin has not been bought. */
export function cancelPurchase(world: World, loan: Loan, purchase: Purchase) {
  const at = world.clock.now();
  Object.assign(purchase, { state: 'cancelled', fillsAt: undefined });
  payOut(world, loan, 'holding', 'loan', purchase.borrowed.negated(), at);
  payOut(world, loan, 'available', 'loan', purchase.borrowed, at);
}

/** Lenders are found one after the other: each is told. */
function tellMatch(world: World, loan: Loan, one: Match) {
  const isLast = loan.lenders.length === 0;
  const event = isLast && loan.matches.length === 1 ? 'match' : isLast ? 'partialMatchLast' : 'partialMatch';
  const values = {
    amount: dollars(loan.amount),
    matchedAmount: dollars(one.amount),
    dueDate: dateFor(world, one.dueAt),
  };
  const words = wordsFor(`loan.${event}`, values);
  tell(world, loan.customerID, { about: 'loan', ...words, link: 'tarvelle://loan-history', at: one.at });
}

/** A lender is found: the money goes to the customer, or buys their coin. */
function match(world: World, loan: Loan, amount: BigNumber, at: number) {
  const one: Match = {
    id: nextID(world),
    amount,
    at,
    dueAt: at + loan.months * 30 * day,
    state: 'running',
    coin: loan.isIsolated ? loan.coin : undefined,
    isToppedUp: false,
    sold: new BigNumber(0),
    returned: new BigNumber(0),
  };
  if (loan.isIsolated) {
    const pledged = pledgedFor(world, loan);
    const rest = sum([amount, ...loan.lenders.map((lender) => lender.amount)]);
    const share = pledged.times(amount).div(rest).dp(8, BigNumber.ROUND_DOWN);
    moveCoins(world, loan, loan.coin, loan.lenders.length ? share : pledged, [loan, one], at);
  }
  loan.matches.push(one);
  tellMatch(world, loan, one);
  payOut(world, loan, loan.purchase ? 'holding' : 'available', 'loan', amount, at);
  if (!loan.purchase) return;
  Object.assign(loan.purchase, { borrowed: amount, startedAt: at });
  if (amount.lt(large.purchase)) fill(world, loan, loan.purchase, at);
  else loan.purchase.fillsAt = at + purchaseLasts;
}

/** The coins are there: from now on lenders are looked for. */
function secure(world: World, loan: Loan, at: number) {
  loan.state = 'matching';
  if (!loan.isIsolated) moveCoins(world, loan, loan.coin, pledgedFor(world, loan), [loan, 'collateral'], at);
  for (const lender of loan.lenders) lender.at += at - loan.createdAt;
}

/** What is still to be sent for it. */
export const missingOf = (world: World, loan: Loan) =>
  loan.state === 'waiting' ? loan.collateral.minus(pledgedFor(world, loan)) : new BigNumber(0);

/** Puts the coins aside that are there, and waits for the others. */
export function borrow(world: World, customer: Customer, order: Order): Loan {
  const { buy, at = world.clock.now(), lenders: asked, ...terms } = order;
  const { amount, coin, collateral } = terms;
  const number = buy ? 1 : (asked ?? (amount.lt(large.loan) ? 1 : 2));
  const share = amount.div(number).dp(0, BigNumber.ROUND_DOWN);
  const purchase: Purchase | undefined = buy && {
    ...buy,
    id: nextID(world),
    borrowed: new BigNumber(0),
    spent: new BigNumber(0),
    bought: new BigNumber(0),
    price: 0,
    state: 'pending',
    startedAt: at,
  };
  const loan: Loan = {
    ...terms,
    id: nextID(world),
    customerID: customer.ID,
    isToppedUp: false,
    createdAt: at,
    openedAfter: 0,
    state: 'waiting',
    // The first one is there at once.
    lenders: Array.from({ length: number }, (_, index) => ({
      amount: index ? share : amount.minus(share.times(number - 1)),
      at: at + index * minute,
    })),
    matches: [],
    purchase,
  };
  const there = BigNumber.min(balanceOf(world, customer, coin).dp(8, BigNumber.ROUND_DOWN), collateral);
  moveCoins(world, loan, coin, there, ['available', loan], at);
  loan.openedAfter = world.ledger.entries.length;
  bookOf(world).push(loan);
  goOn(world, loan);
  return loan;
}

/** What has come in for a loan since: all that it misses, or a part of it. Only what came in time counts, and is still there. */
function arrivedFor(world: World, loan: Loan): { part: BigNumber; at: number } | undefined {
  const missing = missingOf(world, loan);
  const entries = world.ledger.of(loan.customerID, { asset: loan.coin.Symbol, account: 'available' });
  const held = sum(entries.map(({ amount }) => new BigNumber(amount))).dp(8, BigNumber.ROUND_DOWN);
  const part = BigNumber.min(missing, held);
  if (!part.gt(0)) return undefined;
  let there = new BigNumber(0);
  for (const { id, at, amount, kind } of entries) {
    there = there.plus(amount);
    // Interest comes each second: alone it is no part.
    const isLater = id > loan.openedAfter && at >= loan.createdAt && (kind !== 'coinInterest' || part.eq(missing));
    if (isLater && there.gte(part)) return at <= loan.createdAt + patience ? { part, at } : undefined;
  }
  return undefined;
}

/** Puts aside what has come in. Gives the moment at which nothing was missing any more. */
function collect(world: World, loan: Loan): number | undefined {
  if (!missingOf(world, loan).gt(0)) return loan.createdAt;
  const { part, at } = arrivedFor(world, loan) ?? {};
  if (!part || at === undefined) return undefined;
  moveCoins(world, loan, loan.coin, part, ['available', loan], at);
  loan.openedAfter = world.ledger.entries.length;
  return missingOf(world, loan).gt(0) ? undefined : at;
}

/** Ends a request that has no lender yet, and gives its coins back. */
export function giveUp(world: World, loan: Loan, state: 'cancelled' | 'timeout', at = world.clock.now()) {
  const isPooled = loan.state === 'matching' && !loan.isIsolated;
  const pledged = isPooled ? loan.collateral : pledgedFor(world, loan);
  moveCoins(world, loan, loan.coin, pledged, [isPooled ? 'collateral' : loan, 'available'], at);
  Object.assign(loan, { state, lenders: [] });
}

/** Everything that has happened to a loan by now, but for the end of its matches. */
function goOn(world: World, loan: Loan) {
  const now = world.clock.now();
  if (loan.state === 'waiting') {
    const at = collect(world, loan);
    if (at !== undefined) secure(world, loan, at);
    else if (now > loan.createdAt + patience) giveUp(world, loan, 'timeout', loan.createdAt + patience);
  }
  if (loan.state === 'matching') {
    for (let next = loan.lenders[0]; next && next.at <= now; next = loan.lenders[0]) {
      loan.lenders.shift();
      match(world, loan, next.amount, next.at);
    }
    if (loan.lenders.length === 0) loan.state = 'matched';
  }
  const { purchase } = loan;
  if (purchase?.fillsAt && purchase.fillsAt <= now) fill(world, loan, purchase, purchase.fillsAt);
}

export const moveOn = (world: World, customer: Customer) => {
  for (const loan of loansOf(world, customer)) goOn(world, loan);
};

/** Interest for the whole days that have passed. A year has 360 of them. */
export function interestOf({ rate, reward }: Loan, { amount, at, dueAt }: Match, until: number): BigNumber {
  const days = (from: number) => Math.max(Math.floor((Math.min(until, dueAt) - from) / day), 0);
  const less = reward ? days(Math.max(at, reward.at)) * reward.rate : 0;
  return amount
    .times(days(at) * rate - less)
    .div(36_000)
    .dp(2, BigNumber.ROUND_HALF_UP);
}

/** Dollars: what was borrowed and the interest so far. Fees come when it is paid. */
export const owedOf = (world: World, loan: Loan, one: Match) =>
  one.amount.plus(interestOf(loan, one, world.clock.now()));

/** Days of interest that a lender is owed when their money comes back early. */
const noticeDays = 15;

/** What has to be paid now, in dollars. */
export function billOf(world: World, loan: Loan, one: Match) {
  const now = world.clock.now();
  const cents = (dollars: BigNumber) => dollars.dp(2, BigNumber.ROUND_HALF_UP);
  const interest = interestOf(loan, one, now);
  const isLate = now >= one.dueAt;
  const notice = interestOf(loan, one, Math.min(one.dueAt, now + noticeDays * day)).minus(interest);
  const early = isLate ? new BigNumber(0) : notice;
  // A thousandth for each day that has begun.
  const late = isLate ? cents(one.amount.times(Math.floor((now - one.dueAt) / day) + 1).div(1000)) : new BigNumber(0);
  const fee = cents(one.amount.times(settingsOf(world).API_BORROW_MATCHING_FEE_PERCENT ?? 0).div(10_000));
  return { amount: one.amount, interest, early, late, fee, total: sum([one.amount, interest, early, late, fee]) };
}

/** A match is over: coins that secured it alone go back to the customer. */
export function end(world: World, loan: Loan, one: Match, state: 'repaid' | 'liquidated', at = world.clock.now()) {
  if (one.coin) {
    one.returned = pledgedFor(world, loan, one);
    moveCoins(world, loan, one.coin, one.returned, [one, 'available'], at);
  }
  one.state = state;
  if (state === 'repaid') return;
  const text = `We’ve sold collateral to repay your loan of $${dollars(one.amount)}. Anything left over from the sale is yours.`;
  const link = 'tarvelle://loan-history';
  tell(world, loan.customerID, { about: 'loan', title: 'Your collateral was sold', text, link, at });
}

/** The customer pays a match with dollars or stablecoins of theirs. */
export function payBack(
  world: World,
  loan: Loan,
  one: Match,
  amount: BigNumber,
  at = world.clock.now(),
  assets: { asset: string; amount: BigNumber }[] = [{ asset: 'USD', amount }],
) {
  const entry = { customerID: loan.customerID, account: 'available', kind: 'loanRepayment', at };
  for (const { asset, amount: part } of assets) {
    world.ledger.post({ ...entry, asset, amount: part.negated(), reference: `loan-${loan.id}` });
  }
  end(world, loan, one, 'repaid', at);
}
