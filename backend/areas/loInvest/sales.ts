import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { membershipLevel } from '../membership/levels.ts';
import { isOpen, joinPool, leavePool, type Offer, offerForSale, withdrawOffer } from '../secondaryMarket/market.ts';
import {
  activeAt,
  addInvestment,
  dueAt,
  type Investment,
  type Loan,
  leastAmount,
  owedOf,
  returnPrincipal,
} from './book.ts';
import { no } from './loans.ts';

/** Percent a year for the time that has passed, when an investment is sold before its end. */
const soldRate = 2;

/** The offer by which an investment is sold, or bought. */
const offers = (world: World) => world.keep('loOffers', () => new Map<Investment, Offer>());
export const offerOf = (world: World, investment: Investment) => offers(world).get(investment);

/** The seller gets the principal back, and a little for the time in which it worked. */
export function paySeller(world: World, investment: Investment, at: number) {
  const owed = owedOf(investment);
  investment.status = 'voided';
  returnPrincipal(world, investment, 'loSale', owed, at);
  const worked = Math.max(at - activeAt(investment), 0);
  const interest = owed
    .times(soldRate)
    .times(worked)
    .div(36_000 * day)
    .dp(2, BigNumber.ROUND_DOWN);
  if (interest.isZero()) return;
  const { id, customerID } = investment;
  const entry = { customerID, asset: 'USD', account: 'available', kind: 'loInterest', reference: `lo-${id}`, at };
  world.ledger.post({ ...entry, amount: interest });
  investment.receivedInterest = investment.receivedInterest.plus(interest);
}

/** Offers an investment to others, or so much of it. What is kept becomes an investment of its own. */
export function sell(world: World, investment: Investment, asked: unknown) {
  const { status, amount, receivedPrincipal, receivedInterest, bonus = new BigNumber(0) } = investment;
  if (status === 'closed') throw no('already_paid_principal', 'The borrower has already repaid your principal.');
  if (['pending', 'voiding', 'voided', 'bad_debt'].includes(status)) {
    throw no('unable_to_sell', 'This investment can’t be sold now.');
  }
  const sold = new BigNumber(String(asked ?? ''));
  const rest = amount.minus(sold);
  if (!sold.gt(0) || rest.lt(0) || (sold.dp() ?? 0) > 2 || (rest.gt(0) && BigNumber.min(sold, rest).lt(leastAmount))) {
    throw no('invalid_amount', `Sell all of it, or a part of at least $${leastAmount} that leaves as much.`);
  }
  if (rest.gt(0)) {
    if (receivedPrincipal.gt(0)) {
      throw no('cannot_split_amount', 'The borrower has begun to repay: this investment can only be sold whole.');
    }
    const interest = receivedInterest.times(sold).div(amount).dp(2, BigNumber.ROUND_DOWN);
    const kept = addInvestment(world, {
      ...investment,
      amount: rest,
      bonus: BigNumber.min(bonus, rest),
      receivedInterest: receivedInterest.minus(interest),
    });
    const left = { bonus: BigNumber.max(bonus.minus(rest), 0), receivedInterest: interest };
    Object.assign(investment, { amount: sold, ...left });
    moveShare(world, investment, kept);
  }
  putOnSale(world, investment);
}

function putOnSale(world: World, investment: Investment) {
  const { customerID, loan } = investment;
  investment.status = 'voiding';
  const offer = offerForSale(world, {
    kind: 'loan',
    sellerID: customerID,
    amount: owedOf(investment),
    rate: loan.rate,
    dueAt: dueAt(loan),
    onSold: (at) => paySeller(world, investment, at),
  });
  offers(world).set(investment, offer);
}

/** In the ledger, the money that is kept belongs to the new investment. */
function moveShare(world: World, from: Investment, to: Investment) {
  const entry = { customerID: to.customerID, asset: 'USD', account: 'originator', kind: 'loSplit' };
  world.ledger.post({ ...entry, amount: to.amount.negated(), reference: `lo-${from.id}` });
  world.ledger.post({ ...entry, amount: to.amount, reference: `lo-${to.id}` });
}

/** Takes an investment off the market again. */
export function keep(world: World, investment: Investment) {
  const offer = offerOf(world, investment);
  if (investment.status !== 'voiding' || !offer || !isOpen(offer)) {
    throw no('unable_to_cancel', 'This sale can’t be cancelled any more.');
  }
  withdrawOffer(world, offer);
  investment.status = 'void_cancelled';
}

/** Waits in the pool of an offer for a share of a loan. */
export function buy(world: World, customer: Customer, loan: Loan, offer: Offer): Investment {
  const none = new BigNumber(0);
  const investment = addInvestment(world, {
    customerID: customer.ID,
    loan,
    type: 'void',
    status: 'pending',
    amount: offer.amount,
    at: world.clock.now(),
    paid: 0,
    receivedPrincipal: none,
    receivedInterest: none,
  });
  offers(world).set(investment, offer);
  joinPool(world, customer, offer, membershipLevel(world, customer), {
    reference: `lo-${investment.id}`,
    account: 'originator',
    onDrawn: (at) => Object.assign(investment, { status: 'active', at }),
    onMissed: () => {
      investment.status = 'cancelled';
    },
  });
  return investment;
}

export function leave(world: World, customer: Customer, investment: Investment) {
  const offer = offerOf(world, investment);
  if (investment.status !== 'pending' || !offer || !leavePool(world, customer, offer)) {
    throw no('unable_to_cancel', 'This order can’t be cancelled any more.');
  }
}

/** What the borrower repays before anybody buys is no longer for sale, and nothing is after the loan's end. */
export function passSales(world: World) {
  for (const [investment, offer] of offers(world)) {
    if (investment.status === 'closed' || investment.status === 'bad_debt') withdrawOffer(world, offer);
    if (investment.status !== 'voiding') continue;
    if (!isOpen(offer)) investment.status = 'void_cancelled';
    else if (!offer.amount.eq(owedOf(investment))) {
      withdrawOffer(world, offer);
      putOnSale(world, investment);
    }
  }
}
