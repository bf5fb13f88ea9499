import BigNumber from 'bignumber.js';
import type { Call } from '../../api.ts';
import type { Entry } from '../../ledger.ts';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';

/** Kinds that customers look for together. */
export const groups = {
  deposit: 'Deposits',
  withdrawal: 'Withdrawals',
  transfer: 'Transfers',
  investment: 'Investments',
  interest: 'Interest',
  other: 'Other',
} as const;

interface Kind {
  group: keyof typeof groups;
  /** The `ReserveType` of its records. */
  type: number;
  name: string;
  description?: string;
}

const kinds: Record<string, Kind> = {
  deposit: { group: 'deposit', type: 7, name: 'Deposit' },
  contribution: {
    group: 'deposit',
    type: 7,
    name: 'Investment plan',
    description: 'What your investment plan takes from your bank account.',
  },
  withdrawal: { group: 'withdrawal', type: 8, name: 'Withdrawal' },
  withdrawalFee: { group: 'withdrawal', type: 5, name: 'Withdrawal fee' },
  transfer: { group: 'transfer', type: 2, name: 'Transfer' },
  match: {
    group: 'investment',
    type: 3,
    name: 'Term deposit',
    description: 'Your money went to a borrower. It comes back with its interest at the end of the term.',
  },
  termEnd: { group: 'investment', type: 3, name: 'Term ended' },
  termSale: { group: 'investment', type: 3, name: 'Term deposit sold' },
  termInterest: { group: 'interest', type: 4, name: 'Term deposit interest' },
  interest: {
    group: 'interest',
    type: 13,
    name: 'Instant-access interest',
    description: 'Your balance earns interest each day. Parts of a cent are kept and paid once they make a whole one.',
  },
  loInvest: {
    group: 'investment',
    type: 3,
    name: 'Loan Originator investment',
    description: 'Your money goes to a borrower of one of our partners.',
  },
  loRepayment: { group: 'investment', type: 3, name: 'Loan Originator repayment' },
  loSale: { group: 'investment', type: 3, name: 'Loan Originator investment sold' },
  // Only term deposits are looked up by the type of their interest.
  loInterest: { group: 'interest', type: 19, name: 'Loan Originator interest' },
  loan: { group: 'other', type: 10, name: 'Loan' },
  loanRepayment: {
    group: 'other',
    type: 11,
    name: 'Loan repayment',
    description: 'What you borrowed, with its interest and fees.',
  },
  loanPurchase: {
    group: 'other',
    type: 22,
    name: 'Coins bought on credit',
    description: 'The part of a loan that bought your coins.',
  },
  cardFunding: {
    group: 'other',
    type: 19,
    name: 'Debit card',
    description: 'Money that you added to your debit card.',
  },
  cardPayment: {
    group: 'other',
    type: 19,
    name: 'Card credit payment',
    description: 'What you paid back of the credit on your debit card.',
  },
  futures: {
    group: 'investment',
    type: 3,
    name: 'Futures position',
    description: 'What you staked on the price of a coin. What it brings comes back when the position closes.',
  },
  futuresFee: { group: 'investment', type: 3, name: 'Futures fee' },
  futuresEnd: { group: 'investment', type: 3, name: 'Futures position closed' },
  shortSelling: {
    group: 'investment',
    type: 3,
    name: 'Short selling',
    description: 'What secures the coins that you have sold short, and what comes back of it.',
  },
  lottery: {
    group: 'investment',
    type: 3,
    name: 'Lending Lottery',
    description: 'Your money is lent, and you have a ticket for every $100. It comes back at the end of the term.',
  },
  lotteryEnd: { group: 'investment', type: 3, name: 'Lending Lottery ended' },
  lotteryCancel: { group: 'investment', type: 3, name: 'Lending Lottery cancelled' },
  lotteryInterest: { group: 'interest', type: 19, name: 'Lending Lottery interest' },
  lotteryPrize: { group: 'other', type: 19, name: 'Lottery prize', description: 'What your tickets have won.' },
  referralBonus: { group: 'other', type: 19, name: 'Referral bonus', description: 'For a friend whom you brought.' },
  referralInterest: {
    group: 'interest',
    type: 4,
    name: 'Friends’ interest',
    description: 'Your share of what your friends’ balances earn.',
  },
  referralMilestone: { group: 'other', type: 19, name: 'Affiliate milestone' },
  levelReward: { group: 'other', type: 19, name: 'Membership reward', description: 'For the level that you reached.' },
  badgeReward: { group: 'other', type: 19, name: 'Badge reward', description: 'For a badge that you have won.' },
  wheelPrize: { group: 'other', type: 19, name: 'Prize wheel', description: 'What you have won on the prize wheel.' },
  wireFee: { group: 'other', type: 12, name: 'Wire fee credit' },
};

/** What another area posts can be looked at before it has a name here. */
const kindOf = (kind: string): Kind =>
  kinds[kind] ?? {
    group: 'other',
    type: 19,
    name: kind.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`).replace(/^./, (first) => first.toUpperCase()),
  };

/** Money that came to the customer's dollars or left them, in whole cents. */
export interface Movement extends Kind {
  ID: number;
  cents: number;
  reference?: string;
  at: number;
}

/** The balance that customers see; money that was advanced on a deposit is part of it. */
const balance = ['available', 'instantCredit'];
/** The deposit itself only brings what has not been advanced. */
const sameKind: Partial<Record<string, string>> = { instantCredit: 'deposit' };

/** Whole cents of the balance, and of what is put aside for orders that are still open. */
export function centsOf(world: World, customer: Customer) {
  const whole = (dollars: BigNumber) => dollars.times(100).integerValue(BigNumber.ROUND_FLOOR).toNumber();
  const parts = balance.map((account) => world.ledger.balance(customer.ID, account));
  return {
    balance: whole(BigNumber.sum(...parts)),
    holding: whole(world.ledger.balance(customer.ID, 'holding')),
  };
}

/**
 * Every movement, the newest first. What only changes its place on the account is none; parts of a cent wait until they
 * make a whole one, so that the movements always add up to the balance that the customer sees.
 */
export function movementsOf(world: World, customer: Customer): Movement[] {
  const joined = new Map<string, { first: Omit<Entry, 'amount'>; amount: BigNumber }>();
  for (const entry of world.ledger.of(customer.ID, { asset: 'USD' })) {
    if (!balance.includes(entry.account) && entry.account !== 'holding') continue;
    const kind = sameKind[entry.kind] ?? entry.kind;
    const key = `${kind} ${entry.reference ?? entry.id} ${entry.at}`;
    const { first, amount } = joined.get(key) ?? { first: { ...entry, kind }, amount: new BigNumber(0) };
    joined.set(key, { first, amount: amount.plus(entry.amount) });
  }

  let sum = new BigNumber(0);
  let shown = 0;
  return [...joined.values()]
    .sort((one, other) => one.first.at - other.first.at || one.first.id - other.first.id)
    .map(({ first: { id, kind, reference, at }, amount }) => {
      sum = sum.plus(amount);
      const before = shown;
      shown = sum.times(100).integerValue(BigNumber.ROUND_FLOOR).toNumber();
      return { ...kindOf(kind), ID: id, cents: shown - before, reference, at };
    })
    .filter(({ cents }) => cents !== 0)
    .reverse();
}

/** Whether a moment lies in the range that a list is asked for. A day alone counts to its end. */
export function isWithin({ from_date = '', to_date = '' }: Call['query']) {
  const from = Date.parse(from_date) || 0;
  const to = Date.parse(to_date) || Number.POSITIVE_INFINITY;
  const end = to + (to_date.length > 10 ? 999 : day - 1);
  return (at: number) => at >= from && at <= end;
}

/** Whether a state is asked for: "0" is what still moves, "1" what has ended. */
export const hasState = (asked: string | undefined) => (isOver: boolean) =>
  !asked || asked.split(',').includes(isOver ? '1' : '0');
