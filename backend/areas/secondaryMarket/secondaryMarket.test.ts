/*
 * Plays a seller and a buyer through the market and the deposits in invest/book, checking after
 * each step the round, the deposits' status and where the dollars lie. Every test gets its own
 * backend with a stopped clock and no strangers' offers, so balances are exact. Time moves only
 * through pass, and chooses takes chance out of the draw.
 */
import BigNumber from 'bignumber.js';
import { day, minute } from '../../time.ts';
import type { Customer, World } from '../../world';
import { buy, cancelRest, depositsOf, keep, passTerms, place, sellPart, statusOf } from '../invest/book';
import { openMarket } from './forTests';
import { isOpen, marketOf, type Offer, offerForSale, rounds } from './market';

let world: World;
let seller: Customer;
let buyer: Customer;
let close: () => Promise<void>;

beforeEach(async () => {
  ({ world, seller, buyer, close } = await openMarket());
});
afterEach(() => close());

const pass = (milliseconds: number) => {
  world.clock.move(milliseconds);
  // Both customers are brought up to date after each move, since moving the clock alone ends no
  // round and no term.
  for (const customer of [seller, buyer]) passTerms(world, customer);
};
const money = ({ ID }: Customer) =>
  ['available', 'holding', 'invested'].map((account) => world.ledger.balance(ID, account).toNumber());

/** 100 dollars of a half-year's deposit, offered in its middle. */
function sellSome() {
  const deposit = place(world, seller, { amount: new BigNumber(140), terms: 6, rate: 6.5 });
  // Half of the 180 days are over, which leaves the offer 90 to run.
  pass(90 * day);
  const [part] = deposit.parts;
  sellPart(world, seller, deposit, part!, new BigNumber(90));
  return { deposit, offer: part!.offer! };
}
/**
 * When nobody fits, the draw gives undefined and endRound starts another round instead of selling.
 */
const chooses = (isWinner: (customerID?: number) => boolean) => {
  marketOf(world).draw = (members) => members.find(({ customerID }) => isWinner(customerID));
};
const state = ({ round }: Offer) => round;

test('who is drawn earns the rest of the term, and the seller is paid by then, not before', () => {
  const { deposit, offer } = sellSome();
  chooses((customerID) => customerID === buyer.ID);
  expect([offer.days, state(offer)]).toEqual([90, rounds.notStarted]);
  // With rounds of ten minutes the pool starts its Diamond round after one minute, draws at eleven
  // and again at twenty-one.
  pass(2 * minute);
  const bought = buy(world, buyer, offer, 0);
  expect([state(offer), statusOf(bought), ...money(buyer)]).toEqual([rounds.diamond, 'pending', 910, 90, 0]);
  expect(() => buy(world, buyer, offer, 0)).toThrow();
  expect(() => buy(world, seller, offer, 0)).toThrow();

  // No member of the highest level came: everybody has a chance in the next round.
  pass(10 * minute);
  // The seller has 1000 less the 140 deposited; the 90 on offer stay invested until somebody is
  // drawn.
  expect([state(offer), statusOf(bought), ...money(seller)]).toEqual([rounds.open, 'pending', 860, 0, 140]);
  pass(10 * minute);
  expect([state(offer), statusOf(bought), ...money(buyer)]).toEqual([rounds.ended, 'matched', 910, 0, 90]);
  const [balance, ...rest] = money(seller);
  expect([balance?.toFixed(2), ...rest]).toEqual(['950.45', 0, 50]);

  pass(91 * day);
  expect(statusOf(deposit)).toBe('closed');
  const [earned, ...none] = money(buyer);
  // 6.5% a year on 90 dollars for a quarter.
  expect([earned?.toFixed(2), ...none]).toEqual(['1001.46', 0, 0]);
});

test.each<[string, (offer: Offer) => unknown]>([
  ['somebody else is drawn', () => chooses((customerID) => customerID !== buyer.ID)],
  ['the seller keeps it', () => keep(world, depositsOf(world, seller)[0]!.parts)],
  ['the term ends first', (offer) => Object.assign(offer, { dueAt: world.clock.now() + minute })],
])('a buyer has the money back when %s', (_case, happen) => {
  const { deposit, offer } = sellSome();
  const bought = buy(world, buyer, offer, 0);
  happen(offer);
  // Just long enough for the open round to be drawn: one minute and two rounds of ten. A made-up
  // member, there after two and a half minutes, can win by then.
  pass(21 * minute);
  expect([isOpen(offer), ...money(buyer)]).toEqual([false, 1000, 0, 0]);
  expect([statusOf(bought), statusOf(deposit)]).toEqual(['cancelled', 'matched']);
});

test('who waits in a pool has earned nothing, and can’t have the money back twice', () => {
  const { offer } = sellSome();
  const bought = buy(world, buyer, offer, 0);
  pass(minute);
  // The way out of a pool is not this one: only the seller's keep gives the 90 dollars back, once.
  expect(cancelRest(world, buyer, bought)).toBe(false);
  keep(world, depositsOf(world, seller)[0]!.parts);
  pass(minute);
  expect(money(buyer)).toEqual([1000, 0, 0]);
});

test('the first round belongs to Diamond members', () => {
  const { offer } = sellSome();
  chooses(() => true);
  buy(world, buyer, offer, 3);
  // Lower levels are in the pool by now, but endRound leaves them out of this draw, so taking the
  // first candidate means the buyer.
  pass(11 * minute);
  expect([state(offer), ...money(buyer)]).toEqual([rounds.ended, 910, 0, 90]);
});

test('strangers keep the market going, and an offer can be anything that ends', () => {
  marketOf(world).stock = 8;
  const onSold = jest.fn();
  const dueAt = world.clock.now() + 30 * day;
  offerForSale(world, { kind: 'loan', sellerID: seller.ID, amount: new BigNumber(50), rate: 9, dueAt, onSold });
  // Zero days just fills the stock, whose differing ages spread it over several rounds; 400
  // outlast the longest term in goods, 333 days.
  for (const days of [0, 1, 400]) {
    pass(days * day);
    const open = marketOf(world).offers.filter(isOpen);
    expect(open.length).toBeGreaterThan(5);
    expect(new Set(open.map(state)).size).toBeGreaterThan(1);
  }
  // The sold offer stays listed because it has a seller, but an ended round is not drawn again.
  expect(onSold).toHaveBeenCalledTimes(1);
});
