/*
 * Holds the card's book to the ledger and the clock. The first two tests each build a world of
 * their own whose clock moves only when told to, and call the book directly. The last one asks a
 * running backend, to see a credit as the wire shows it.
 */
import BigNumber from 'bignumber.js';
import { askBackend, backendForTests, giveKey } from '../../forTests';
import { day } from '../../time.ts';
import { World } from '../../world';
import { addCustomers } from '../customers';
import { placeOf } from '../outside';
import { allowanceOf, bookOf, fund, owedOf, passTime, payCredits } from './book';
import { addCardHolders } from './past';
import { issueCard } from './programme';

/**
 * Customers come before card holders, who are looked up by email and passed over if they aren't
 * there.
 */
function start() {
  const world = new World();
  world.log = () => undefined;
  world.prices.stop();
  world.clock.stop(Date.UTC(2027, 0, 10, 12));
  addCustomers(world);
  addCardHolders(world);
  const of = (email: string) => world.customerByEmail(email)!;
  return { world, of };
}

test('what is owed for each credit is what the ledger says, whatever is paid and however late', () => {
  const { world, of } = start();
  const customer = of('applicant@example.com');
  // This customer's past has a deposit but no card, so the test issues one.
  issueCard(world, customer);
  fund(world, customer, new BigNumber(100), true);
  fund(world, customer, new BigNumber('33.33'), true);
  const { credits, payments } = bookOf(world, customer);
  const owed = () => credits.map((credit) => owedOf(credit).toNumber());
  const check = (expected: number[]) => {
    // Interest is booked up to the present before the book and the ledger are compared.
    passTime(world, customer);
    expect(owed()).toEqual(expected);
    const total = BigNumber.sum(0, ...credits.map(owedOf));
    expect(world.ledger.balance(customer.ID, 'cardDebt').negated().toNumber()).toBe(total.toNumber());
  };
  world.clock.move(29 * day);
  check([100, 33.33]);
  // Due, and a month later.
  world.clock.move(day);
  // One percent, in whole cents: 33.33 gains 0.33 and makes 33.66.
  check([101, 33.66]);
  world.clock.move(30 * day);
  // Interest is on the sum drawn, not on earlier interest: 100 becomes 102, not 102.01.
  check([102, 33.99]);
  payCredits(world, customer, new BigNumber('120.5'), credits);
  // Of the 120.5, 102 clear the first credit and 18.5 go to the second: 33.99 - 18.5 = 15.49.
  check([0, 15.49]);
  expect(payments[0]?.items.map(({ amount }) => amount.toNumber())).toEqual([102, 18.5]);
  world.clock.move(30 * day);
  // A credit that is paid back gains nothing more; the other gains 0.15.
  check([0, 15.64]);
});

test('of a deposit that can be called back, only so much reaches the card in a day', () => {
  const { world, of } = start();
  const customer = of('applicant@example.com');
  const deposit = {
    customerID: customer.ID,
    asset: 'USD',
    account: 'available',
    kind: 'deposit',
    note: 'Bank transfer',
  };
  world.ledger.post({ ...deposit, amount: 2000 });
  const left = () => allowanceOf(world, customer).amount.toNumber();
  // 1,500 are settled; his score allows 500 more.
  expect(left()).toBe(2000);
  fund(world, customer, new BigNumber(1700), false);
  expect(left()).toBe(300);
  world.clock.move(day);
  // A new day allows another 500, though 3,500 - 1,700 = 1,800 are there.
  expect(left()).toBe(500);
  world.clock.move(7 * day);
  expect(allowanceOf(world, customer)).toMatchObject({ pending: [] });
  // Nothing is pending any more, so the whole 1,800 can go.
  expect(left()).toBe(1800);
});

const backend = backendForTests();

test('a credit is not overdue before the day that is shown', async () => {
  const { world } = backend;
  placeOf(world).timezone = 'Pacific/Honolulu';
  const customer = world.customerByEmail('applicant@example.com')!;
  giveKey(world, customer);
  // In Honolulu the new day is ten hours away.
  world.clock.stop(Date.UTC(2027, 0, 10));
  fund(world, customer, new BigNumber(100), true);
  world.clock.move(30 * day);
  const { told } = await askBackend(`${backend.url}spending-api/credit/credits/`);
  // Thirty days on it is midnight UTC of 9 February, but 14:00 on the 8th in Honolulu: the credit
  // is overdue on the very day it shows.
  expect(told.results[0]).toMatchObject({ status: 'overdue', due_date: '2027-02-08' });
});
