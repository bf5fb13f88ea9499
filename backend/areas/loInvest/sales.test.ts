/*
 * Checks the resale of loan investments between two customers, by the status of each investment
 * and by where the money lies in the ledger. Each test starts from a fresh market and lends as the
 * seller; most then offer the investment, let the buyer join the pool and move the clock until the
 * draw is settled. Where the outcome depends on who wins, the market's draw is replaced by a fixed
 * choice.
 */
import BigNumber from 'bignumber.js';
import { withoutBadges } from '../../forTests';
import { day, minute } from '../../time.ts';
import type { Customer, World } from '../../world';
import { openMarket } from '../secondaryMarket/forTests';
import { marketOf, offerForSale } from '../secondaryMarket/market';
import { dueAt, type Investment, investmentsOf, lend, loanByID, passInvestments, paymentsOf } from './book';
import { buy, keep, leave, offerOf, sell } from './sales';

let world: World;
let seller: Customer;
let buyer: Customer;
let close: () => Promise<void>;

beforeEach(async () => {
  ({ world, seller, buyer, close } = await openMarket());
  withoutBadges(world);
});
afterEach(() => close());

/** Time passes as it does before a request. */
const pass = (milliseconds: number) => {
  // The clock moves first, because the steps after it settle whatever is due by the new time. Both
  // customers' investments are brought up to date before the shared hooks run.
  world.clock.move(milliseconds);
  for (const customer of [seller, buyer]) passInvestments(world, customer);
  for (const run of world.passing) run(buyer);
};
/**
 * Gives the balances in the order available, holding, originator; the expected triples below rely
 * on it.
 */
const money = ({ ID }: Customer) =>
  ['available', 'holding', 'originator'].map((account) => world.ledger.balance(ID, account).dp(2).toNumber());
const invest = (loanID: number, amount: number) =>
  lend(world, seller, loanByID(world, loanID)!, { amount: new BigNumber(amount) });
const left = (): [number, string][] =>
  investmentsOf(world, seller).map(({ amount, status }: Investment) => [amount.toNumber(), status]);

test('a part is sold, the rest stays, and not a cent is lost on the way', () => {
  const investment = invest(508, 250.5);
  sell(world, investment, '100');
  expect(left()).toEqual([
    [100, 'voiding'],
    [150.5, 'ready'],
  ]);
  // Splitting moves the kept share to another reference within the same account, so the seller's
  // totals don't change yet.
  expect(money(seller)).toEqual([749.5, 0, 250.5]);
  // The buyer is the only customer in the pool.
  marketOf(world).draw = (members) => members.find(({ customerID }) => customerID === buyer.ID);
  const bought = buy(world, buyer, investment.loan, offerOf(world, investment)!);
  expect(money(buyer)).toEqual([900, 100, 0]);
  for (let round = 0; round < 3; round += 1) pass(10 * minute);
  expect([investment.status, bought.status]).toEqual(['voided', 'active']);
  // The seller gets exactly 100 back: interest of 2% a year on 100 for half an hour is far below a
  // cent and is rounded down to nothing.
  expect(money(seller)).toEqual([849.5, 0, 150.5]);
  expect(money(buyer)).toEqual([900, 0, 100]);
});

test('what was lent of the trial bonus comes back as a bonus, from the part that is sold and the one that stays', () => {
  world.ledger.post({ customerID: seller.ID, asset: 'USD', account: 'trial', kind: 'trialBonus', amount: 200 });
  const investment = lend(world, seller, loanByID(world, 508)!, {
    amount: new BigNumber(250),
    bonus: new BigNumber(200),
  });
  const held = () => ['trial', 'available'].map((account) => world.ledger.balance(seller.ID, account).toNumber());
  const interest = () =>
    BigNumber.sum(...investmentsOf(world, seller).map(({ receivedInterest }) => receivedInterest)).toNumber();
  // The part that stays, 150, takes as much of the 200 bonus as it can hold, and the other 50 go
  // with the part sold. That sale therefore returns 50 to the trial account and 50 of the seller's
  // own money, which makes 1000 available again.
  sell(world, investment, '100');
  marketOf(world).draw = ([first]) => first;
  buy(world, buyer, investment.loan, offerOf(world, investment)!);
  for (let round = 0; round < 3; round += 1) pass(10 * minute);
  expect([investment.status, ...held()]).toEqual(['voided', 50, 1000]);
  pass(800 * day);
  expect(held()).toEqual([200, 1000 + interest()]);
});

// The columns are name, loan, amount asked, days to wait and expected code. Selling 200.01 of 250
// would leave 49.99, which is too little to stand alone. In the last case the amount itself would
// do, but the closed status is checked first.
test.each([
  ['too little', 508, '49.99', 0, 'invalid_amount'],
  ['a rest that is too little', 508, '200.01', 0, 'invalid_amount'],
  ['more than there is', 508, '250.01', 0, 'invalid_amount'],
  ['no amount', 508, undefined, 0, 'invalid_amount'],
  ['what has been repaid', 508, '250', 800, 'already_paid_principal'],
])('nobody can sell %s', (_case, loanID, amount, days, code) => {
  const investment = invest(loanID, 250);
  pass(days * day);
  const before = money(seller);
  expect(() => sell(world, investment, amount)).toThrow(
    expect.objectContaining({ body: expect.objectContaining({ code }) }),
  );
  // A refused sale must leave neither a split investment nor a ledger entry behind.
  expect([left().length, money(seller)]).toEqual([1, before]);
});

test('what is repaid before the sale is paid once, and the buyer pays for the rest', () => {
  const investment = invest(501, 240);
  const [first] = paymentsOf(investment);
  // Credited two days later, while a buyer waits.
  pass(first!.at + 2 * day - minute - world.clock.now());
  sell(world, investment, '240');
  const early = buy(world, buyer, investment.loan, offerOf(world, investment)!);
  // Steps over the moment when the repayment is credited. The offer of 240 no longer matches what
  // is owed, so it is withdrawn, which cancels the waiting buyer and frees the held money, and a
  // new offer for the rest takes its place.
  pass(2 * minute);
  const rest = new BigNumber(240).minus(first!.principal);
  expect([early.status, money(buyer)[1], investment.status]).toEqual(['cancelled', 0, 'voiding']);
  marketOf(world).draw = (members) => members.find(({ customerID }) => customerID === buyer.ID);
  const bought = buy(world, buyer, investment.loan, offerOf(world, investment)!);
  expect(bought.amount.toNumber()).toBe(rest.toNumber());
  for (let round = 0; round < 3; round += 1) pass(10 * minute);
  expect([investment.status, money(seller)[2], money(buyer)[2]]).toEqual(['voided', 0, rest.toNumber()]);
});

test('who buys the last days of a loan has the money back at its end', () => {
  const investment = invest(501, 100);
  pass(dueAt(investment.loan) - 3 * day - world.clock.now());
  marketOf(world).draw = (members) => members.find(({ customerID }) => customerID === buyer.ID);
  const dueOf = { kind: 'loan', amount: new BigNumber(100), rate: 9, dueAt: dueAt(investment.loan) } as const;
  const bought = buy(world, buyer, investment.loan, offerForSale(world, dueOf));
  for (let round = 0; round < 3; round += 1) pass(10 * minute);
  expect([bought.status, money(buyer)[2]]).toEqual(['active', 100]);
  // Ends three days after the due date, which leaves time for the repayment to be credited.
  pass(6 * day);
  expect([bought.status, money(buyer)[2], money(buyer)[0]! > 1000]).toEqual(['closed', 0, true]);
});

test('who takes a sale or a purchase back has everything as before', () => {
  const investment = invest(508, 250);
  sell(world, investment, '250');
  const offer = offerOf(world, investment)!;
  const bought = buy(world, buyer, investment.loan, offer);
  leave(world, buyer, bought);
  expect([bought.status, ...money(buyer)]).toEqual(['cancelled', 1000, 0, 0]);
  expect(() => leave(world, buyer, bought)).toThrow();

  // The offer is still open after the buyer has left, so the same one can be joined again. Taking
  // the sale back must then cancel this waiting order too.
  const waiting = buy(world, buyer, investment.loan, offer);
  keep(world, investment);
  expect([investment.status, waiting.status, ...money(buyer)]).toEqual(['void_cancelled', 'cancelled', 1000, 0, 0]);
  expect(() => keep(world, investment)).toThrow();
  // It goes on as if nothing had been: all of it comes back.
  pass(800 * day);
  expect([investment.status, money(seller)[2]]).toEqual(['closed', 0]);
});
