/*
 * Checks what a customer asks for against the current terms, balance and promotions before
 * anything is booked. An order takes one of two ways: a borrow_pool_id in the query buys an
 * existing offer, otherwise a new amount is lent. Selling starts from a matched part of a deposit.
 * Refusals are thrown before book.ts is asked to place, buy or sell, so a refused request books
 * nothing.
 */
import BigNumber from 'bignumber.js';
import { type Call, refuseFlat } from '../../api.ts';
import type { Customer, World } from '../../world.ts';
import { membershipLevel } from '../membership/levels.ts';
import { offerByID } from '../secondaryMarket/market.ts';
import { buy, leastAmount, type Part, place, sellPart, type TermDeposit, terms } from './book.ts';
import { halfYearOffer, promotionOn } from './promotions.ts';

/** Sells a part before its end, or some of it. */
export function sell(world: World, customer: Customer, deposit: TermDeposit, part: Part | undefined, asked: string) {
  const [first, ...others] = deposit.parts.filter(({ status }) => status === 'matched');
  // Without a named part the sale is clear only if exactly one is matched. With two or more, sold
  // stays undefined and is refused below.
  const sold = part ?? (others.length === 0 ? first : undefined);
  const amount = new BigNumber(asked);
  if (sold?.status !== 'matched') throw refuseFlat('unable_to_sell', 'This investment can’t be sold now.');
  const rest = sold.amount.minus(amount);
  // Text that is no number becomes NaN, for which gte is false, so the negated test refuses it
  // where amount.lt would let it through.
  if (!amount.gte(leastAmount) || rest.lt(0) || (amount.dp() ?? 0) > 2) {
    throw refuseFlat('invalid_amount', `The least you can sell is $${leastAmount}.`);
  }
  // A rest of zero is a whole sale and passes. If the least were 50, selling 60 of 100 would leave
  // 40 and be refused.
  if (rest.gt(0) && (sold.isPromoted || rest.lt(leastAmount))) {
    throw refuseFlat('cannot_split_amount', 'This investment can only be sold whole.');
  }
  sellPart(world, customer, deposit, sold, amount);
}

/** Buys what another investor sells, as it was offered. */
function buyOffer(world: World, customer: Customer, id: string, body: Call['body']) {
  const offer = offerByID(world, id);
  const agreed = [body.amount, body.term_rate, body.term_days].map(Number);
  // A figure missing from the body becomes NaN, which equals nothing, so it is refused like a
  // changed one.
  const isSame = [offer.amount.toNumber(), offer.rate, offer.days].every((figure, index) => figure === agreed[index]);
  if (!isSame) throw refuseFlat('order_changed', 'This order has changed. Please look at it again.');
  return buy(world, customer, offer, membershipLevel(world, customer));
}

/** Lends a new amount, or buys what is offered. */
export function order(world: World, { customer, body, query }: Call) {
  if (query.borrow_pool_id) return buyOffer(world, customer, query.borrow_pool_id, body);
  const amount = new BigNumber(body.amount ?? '');
  const share = new BigNumber(body.promotion_amount || 0);
  const isInCents = [amount, share].every((one) => (one.dp() ?? 0) <= 2);
  const term = terms.find(({ term_days }) => term_days === Number(body.term_days));
  if (!term) throw refuseFlat('invalid_term', 'Please choose another term.');
  if (!amount.gte(leastAmount) || !isInCents) {
    throw refuseFlat('invalid_amount', `The least you can lend is $${leastAmount}.`);
  }
  if (amount.gt(world.ledger.balance(customer.ID))) throw refuseFlat('not_enough_balance', 'Not enough balance.');
  // The rate sent is only compared. What gets booked is the term's own rate.
  if (Number(body.term_rate) !== term.rate) {
    throw refuseFlat('rate_changed', 'The rates have just changed. Please go back and look at them again.');
  }
  const offer = halfYearOffer(world);
  if (!share.gt(0)) {
    const deposit = place(world, customer, { amount, ...term });
    // The numbers are copied, so a later change of the offer leaves this deposit's tickets as they
    // are.
    if (offer.runs && term.terms === offer.terms) deposit.tickets = { price: offer.price, most: offer.most };
    return deposit;
  }

  const { promotion, limit } = promotionOn(world, customer, term.terms);
  // The limit is worked out anew here, and is 0 for whoever has no promotion left.
  if (share.gt(limit) || share.gt(amount)) {
    throw refuseFlat('promotion_ended', 'This promotion has just ended. Please go back and look at the rates again.');
  }
  // What is left beside new money is too little for a borrower of its own.
  const isWhole = promotion === 'high_interest_rate' && amount.minus(share).lt(leastAmount);
  // If the least were 50, 1030 with a share of 1000 would lend just 1000, and 1100 would be lent
  // in full.
  return place(world, customer, { amount: isWhole ? share : amount, ...term, promoted: { amount: share, promotion } });
}
