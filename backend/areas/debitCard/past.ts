/*
 * Gives some known customers a history of deposits, cards, funding and repayments, dated back from
 * the present. Each past is played through the same book functions that live requests use, so
 * ledger and book agree with it.
 */
import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { bookOf, fund, payCredits } from './book.ts';
import { issueCard, programmeOf } from './programme.ts';

type Deposit = [daysAgo: number, amount: number, asset?: string];
type Step = [daysAgo: number, what: 'balance' | 'credit' | 'repay', amount: number];

interface Past {
  email: string;
  deposits: Deposit[];
  /** When the card came; without it there is none. */
  issued?: number;
  /**
   * Played in the order of the list, not of their days: a repayment 38 days ago can stand before a
   * credit of 42 days ago.
   */
  steps?: Step[];
}

const pasts: Past[] = [
  {
    email: 'card@example.com',
    deposits: [
      [120, 3200],
      [118, 0.08, 'BTC'],
      [2, 600],
    ],
    issued: 75,
    steps: [
      [74, 'balance', 800],
      // Paid back late.
      [70, 'credit', 120],
      [38, 'repay', 121.2],
      [42, 'credit', 60.3],
      [20, 'balance', 450],
      [9, 'credit', 240],
    ],
  },
  {
    email: 'diamond@example.com',
    deposits: [
      [200, 9_876_543.21],
      [199, 210, 'BTC'],
    ],
    issued: 40,
    steps: [
      [39, 'balance', 4_812_345.67],
      [35, 'credit', 1_234_567.89],
      [12, 'credit', 2_345_678.9],
    ],
  },
  { email: 'applicant@example.com', deposits: [[60, 1500]] },
  { email: 'phone@example.com', deposits: [[60, 1500]], issued: 30, steps: [[29, 'balance', 300]] },
];

/** The people who pay by card. */
export function addCardHolders(world: World) {
  // Read once, so that all days are counted back from the same moment.
  const now = world.clock.now();
  const live = (customer: Customer, { deposits, issued, steps = [] }: Past) => {
    for (const [daysAgo, amount, asset = 'USD'] of deposits) {
      const note = asset === 'USD' ? 'Bank transfer' : undefined;
      const entry = { customerID: customer.ID, asset, account: 'available', kind: 'deposit', note, amount };
      world.ledger.post({ ...entry, at: now - daysAgo * day });
    }
    // Without a card the steps are left out too.
    if (issued === undefined) return;
    issueCard(world, customer, now - issued * day);
    for (const [daysAgo, what, amount] of steps) {
      const [dollars, at] = [new BigNumber(amount), now - daysAgo * day];
      // A repayment goes to the oldest entry in the book alone. The 121.2 are the 120 drawn 70
      // days ago and one percent of interest.
      if (what === 'repay') payCredits(world, customer, dollars, bookOf(world, customer).credits.slice(0, 1), at);
      else fund(world, customer, dollars, what === 'credit', at);
    }
  };
  for (const past of pasts) {
    const customer = world.customerByEmail(past.email);
    if (customer) live(customer, past);
  }
  const asked = world.customerByEmail('phone@example.com');
  if (asked) programmeOf(world, asked).asksPhone = true;
}
