/*
 * Follows investments through their whole life and checks that no cent is lost on the way. run
 * lends once in a fresh world, moves the clock day by day and returns the balances beside what the
 * investment itself has recorded. The tests compare the two for loans that are repaid, bought back
 * or lost.
 */
import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import { World } from '../../world.ts';
import { type Investment, type Loan, lend, loanByID, passInvestments, scheduleOf } from './book.ts';

const customer = { ID: 1, Email: 'a@example.com', password: '', profile: {} };

/** Lends 333.33 dollars, 100 of them from the trial bonus, and lets time pass in steps, as somebody would look in. */
function run(change: Partial<Loan>, days: number) {
  const world = new World();
  world.clock.stop();
  world.ledger.post({ customerID: 1, asset: 'USD', account: 'available', kind: 'deposit', amount: 1000 });
  world.ledger.post({ customerID: 1, asset: 'USD', account: 'trial', kind: 'trialBonus', amount: 100 });
  const loan = loanByID(world, 501) as Loan;
  // The change is assigned last, so it overrides these defaults.
  Object.assign(loan, { issuedAt: world.clock.now() - day, months: 8, rate: 12, isGuaranteed: true }, change);
  const investment = lend(world, customer, loan, { amount: new BigNumber('333.33'), bonus: new BigNumber(100) });
  const seen = new Set<Investment['status']>();
  // Steps of a day are needed to see each status: one pass after a long gap would go from ready
  // straight to active.
  for (let passed = 0; passed <= days; passed += 1) {
    passInvestments(world, customer);
    seen.add(investment.status);
    world.clock.move(day);
  }
  const balance = (account: string) => world.ledger.balance(1, account).toNumber();
  return {
    investment,
    statuses: [...seen].join(' '),
    lent: balance('originator'),
    available: balance('available'),
    bonus: balance('trial'),
  };
}

test.each(['installments', 'interest_only'] as const)(
  'a loan of %s pays everything back, and its interest',
  (paymentType) => {
    const { investment, statuses, lent, available, bonus } = run({ paymentType }, 300);
    expect(statuses).toBe('ready activating active closed');
    expect([lent, bonus]).toEqual([0, 100]);
    expect(investment.receivedPrincipal.toNumber()).toBe(333.33);
    // Of the 333.33, 233.33 left this account and came back, so only the interest is added to the
    // 1000. The other 100 returned to the trial bonus.
    expect(available).toBe(investment.receivedInterest.plus(1000).toNumber());
    expect(investment.receivedInterest.toNumber()).toBeGreaterThan(10);
  },
);

test('whoever stops paying: the originator buys the loan back, or the money is lost', () => {
  const now = Date.now();
  // The first payment falls due before day 40 and is credited, the second is late. Buying back or
  // losing follows on day 100, within the 200 that are run.
  const lateSince = now + 40 * day;
  expect(run({ lateSince, isGuaranteed: true }, 200)).toMatchObject({
    statuses: 'ready activating active closed',
    lent: 0,
  });
  const lost = run({ lateSince, isGuaranteed: false }, 200);
  expect(lost.statuses).toBe('ready activating active bad_debt');
  // A lost loan posts nothing, so what was not repaid stays in the originator account.
  expect(lost.lent + lost.investment.receivedPrincipal.toNumber()).toBeCloseTo(333.33, 8);
});

test('the payments of a loan are its amount, to the cent', () => {
  const world = new World();
  for (const id of [501, 505, 512, 531]) {
    const loan = loanByID(world, id) as Loan;
    // Equal parts are cut to the cent and the last takes the remainder: loan 512 pays 3704.93
    // seven times, then 3704.99, together 29,639.50.
    const principal = BigNumber.sum(...scheduleOf(loan).map((payment) => payment.principal));
    expect(principal.toNumber()).toBe(loan.amount.toNumber());
  }
});
