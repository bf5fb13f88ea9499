import BigNumber from 'bignumber.js';
import { day, hour } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { coinBySymbol } from '../coins.ts';
import { borrow, giveUp, interestOf, type Loan, type Match, moveCoins, moveOn, payBack } from './book.ts';

/** What she owned before she borrowed. */
const owned: [symbol: string, amount: number][] = [
  ['USD', 5200],
  ['BTC', 0.9],
  ['ETH', 9],
  ['USDT', 2600],
  ['LINK', 420],
  ['AAVE', 30],
  ['STAR', 5],
];

interface Past {
  daysAgo: number;
  amount: number;
  months: number;
  rate: number;
  collateral: [amount: number, symbol: string];
  isIsolated?: boolean;
  lenders?: number;
  buy?: [most: number, symbol: string];
  /** What became of it since. */
  since?: (world: World, loan: Loan) => unknown;
}

const setAside = (world: World, loan: Loan, symbol: string, amount: number) => {
  const coin = coinBySymbol(symbol);
  const match = loan.matches[0] as Match;
  if (!coin) return;
  moveCoins(world, loan, coin, new BigNumber(amount), ['collateral', match], match.at + hour);
  match.coin = coin;
};

/** Each shows something else that can be done with a loan. */
const past: Past[] = [
  {
    daysAgo: 210,
    amount: 900,
    months: 3,
    rate: 8.5,
    collateral: [0.03, 'BTC'],
    isIsolated: true,
    since: (world, loan) => {
      for (const match of loan.matches) {
        const at = match.dueAt - 4 * day;
        const interest = interestOf(loan, match, at);
        payBack(world, loan, match, match.amount.times(1.01).plus(interest), at);
      }
    },
  },
  // Overdue.
  { daysAgo: 33, amount: 600, months: 1, rate: 8.3, collateral: [0.5, 'ETH'] },
  // Three lenders: one match has been isolated.
  {
    daysAgo: 64,
    amount: 7500,
    months: 6,
    rate: 9,
    collateral: [0.35, 'BTC'],
    lenders: 3,
    since: (world, loan) => setAside(world, loan, 'BTC', 0.09),
  },
  // More security than it needs.
  { daysAgo: 21, amount: 2400, months: 3, rate: 7.5, collateral: [2, 'ETH'], isIsolated: true },
  // Its coin can't be recalled.
  { daysAgo: 12, amount: 500, months: 3, rate: 8.5, collateral: [20, 'AAVE'], isIsolated: true },
  // Two coins on credit: one bought, and one that the exchange still looks for.
  { daysAgo: 45, amount: 800, months: 6, rate: 9, collateral: [0.6, 'ETH'], buy: [54, 'LINK'] },
  {
    daysAgo: 0.01,
    amount: 6400,
    months: 12,
    rate: 9.5,
    collateral: [0.2, 'BTC'],
    buy: [0.1, 'BTC'],
    since: (world, { purchase }) => Object.assign(purchase ?? {}, { fillsAt: world.clock.now() + day }),
  },
  // Her coins came too late, and once she thought better of it.
  { daysAgo: 90, amount: 1200, months: 3, rate: 8.5, collateral: [25, 'LTC'] },
  {
    daysAgo: 75,
    amount: 350,
    months: 1,
    rate: 8.3,
    collateral: [7.5, 'LTC'],
    since: (world, loan) => giveUp(world, loan, 'cancelled', loan.createdAt + hour / 4),
  },
  // Still waits for them.
  { daysAgo: 0.004, amount: 450, months: 3, rate: 8.5, collateral: [10, 'LTC'] },
];

/** Somebody with a loan of every kind. */
export function addBorrower(world: World) {
  const customer = world.customerByEmail('borrower@example.com');
  if (!customer) return;
  const now = world.clock.now();
  for (const [asset, amount] of owned) {
    const entry = { customerID: customer.ID, account: 'available', kind: asset === 'STAR' ? 'reward' : 'deposit' };
    const note = asset === 'USD' ? 'Wire transfer' : undefined;
    world.ledger.post({ ...entry, asset, amount, note, at: now - 240 * day });
  }
  for (const one of past) add(world, customer, one);
}

function add(world: World, customer: Customer, { daysAgo, amount, collateral, buy, since, ...terms }: Past) {
  const coinOf = (symbol: string) => coinBySymbol(symbol) as NonNullable<ReturnType<typeof coinBySymbol>>;
  const loan = borrow(world, customer, {
    isIsolated: false,
    ...terms,
    amount: new BigNumber(amount),
    coin: coinOf(collateral[1]),
    collateral: new BigNumber(collateral[0]),
    buy: buy && { coin: coinOf(buy[1]), most: new BigNumber(buy[0]) },
    at: world.clock.now() - daysAgo * day,
  });
  since?.(world, loan);
  moveOn(world, customer);
}
