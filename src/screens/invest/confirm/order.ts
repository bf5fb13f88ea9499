import BigNumber from 'bignumber.js';
import type { OfferedPromotion } from '../../../api';
import { PROMOTION_TYPE } from '../../../tables';
import { covers, type Term } from '../terms';

/** What somebody is about to lend. */
export interface LendOrder {
  /** Dollars, as they were typed. */
  amount: string;
  term: Term;
  promotion?: OfferedPromotion;
}

/** The promotion that changes the rate of this order. */
const rateOf = ({ promotion, term }: LendOrder) => (covers(promotion, term) ? promotion.type : undefined);

/** Up to how many dollars the promotion goes; none when it doesn't say. */
function limitOf({ promotion, term }: LendOrder): BigNumber {
  if (!covers(promotion, term)) return new BigNumber(0);
  const { type, available_balance, promotion_amount } = promotion;
  return new BigNumber((type === PROMOTION_TYPE.HIGH_INTEREST ? available_balance : promotion_amount) || 0);
}

const least = 50;

/** The order in two parts: at the rate of a promotion, and at the usual one. */
export function splitOrder(order: LendOrder) {
  const amount = new BigNumber(order.amount || 0);
  const type = rateOf(order);
  const limit = limitOf(order);
  const left = amount.minus(limit);
  const isLent = type === PROMOTION_TYPE.HIGH_INTEREST ? left.gte(least) : left.gt(0);
  return { type, promoted: BigNumber.min(amount, limit), rest: isLent ? left : new BigNumber(0) };
}

/** What the platform is asked to lend. It works the promotion's rate out itself. */
export function orderBody(order: LendOrder, country: string | undefined) {
  const { amount, term } = order;
  const { type, promoted } = splitOrder(order);
  return {
    country,
    amount,
    term_days: term.term_days,
    term_rate: type ? (term.oldRate ?? term.rate) : term.rate,
    type: 'crypto_bond',
    ...(term.terms_code && { term: term.terms_code }),
    promotion_amount: promoted.toFixed(),
  };
}
