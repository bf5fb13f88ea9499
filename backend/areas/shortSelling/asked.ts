import type BigNumber from 'bignumber.js';
import { type Call, refuse } from '../../api.ts';
import { second } from '../../time.ts';
import type { World } from '../../world.ts';
import { needCaptcha } from '../captcha.ts';
import { fromUnits } from '../coins.ts';
import { type Account, interestWithin, type Order, priceOf } from './book.ts';
import { type Pair, pairByID } from './offer.ts';
import { type Repayment, repayFeeOf, totalOf } from './trades.ts';

/** Where all of it is asked. */
export const group = 'api/collateral-pairs';
export const invalid = refuse(-9000, 'invalid argument');
export const notEnough = refuse(-2003, 'Please make sure your balance is sufficient.');
const outOfPrice = refuse(-9036, 'The price has changed.');
const outOfDate = refuse(-9035, 'The interest has changed.');
const notInUS = refuse(-9040, 'Short selling is only available to customers outside the US.');

/** An interest that was read this long ago can still be paid. */
const interestLasts = 30 * second;
/** Amounts are worked out at a price that may be off by so much, in percent. */
const tolerance = 1;

export const isDemo = ({ query, body }: Call) =>
  ['true', '1'].includes(String(query.trial)) || body?.Trial === true || body?.Trial === 1;

export function pairOf({ body }: Call): Pair {
  const pair = pairByID(body.CollateralPairID);
  if (!pair) throw invalid;
  return pair;
}

/** Coins, sent as units of 10^-8. */
export function coinsOf(value: unknown): BigNumber {
  if (typeof value !== 'number' || !Number.isFinite(value) || value < 0) throw invalid;
  return fromUnits(value);
}

/** New positions are for people elsewhere; closing is open to all. */
export function needAbroad({ customer, headers }: Call) {
  if (customer.profile.TaxCountry === 'US' || headers.country === 'US') throw notInUS;
}

/** The prices page takes a refused captcha for a refused visit. */
export const needCaptchaForPrices = (world: World, { headers }: Call) =>
  needCaptcha(world, headers, refuse(-1076, 'invalid recaptcha', 403));

/** Whether two amounts are the same but for how each side rounds. */
export const isAbout = (one: BigNumber, other: BigNumber, slack: BigNumber.Value) => one.minus(other).abs().lte(slack);

/** Refuses amounts that were worked out at a price of long ago. Answers the price that was meant. */
export function priceMeant(world: World, pair: Pair, coins: BigNumber, collateral: BigNumber): BigNumber {
  const worth = coins.times(priceOf(world, pair));
  const cent = 0.01;
  if (!coins.gt(0) || !isAbout(worth, collateral, worth.times(tolerance).div(100).plus(cent))) throw outOfPrice;
  const now = world.clock.now();
  for (let at = now; at > now - 60 * second; at -= second) {
    const price = priceOf(world, pair, at);
    if (isAbout(coins.times(price), collateral, cent)) return price;
  }
  return collateral.div(coins).dp(8);
}

/** What somebody wants to pay back, unless the interest has changed since they saw it. */
export function repaymentOf({ body }: Call, one: Account | Order): Repayment {
  const [amount, fee, interest] = [body.BorrowAmount, body.BorrowFeeAmount, body.InterestAmount].map(coinsOf) as [
    BigNumber,
    BigNumber,
    BigNumber,
  ];
  if (one.owed.isZero()) throw invalid;
  const unit = fromUnits(1);
  const oldest = one.interest.minus(interestWithin(one, interestLasts)).minus(unit);
  // Whoever pays less than the interest may: nothing else is paid then.
  if (interest.gt(one.interest) || (amount.gt(0) && interest.lt(oldest))) throw outOfDate;
  const isFeeRight = isAbout(fee, repayFeeOf(one, amount), unit.times(2));
  if (amount.gt(one.owed) || !isFeeRight || totalOf({ amount, fee, interest }).isZero()) throw invalid;
  return { amount, fee, interest };
}

/** Stop loss and take profit for a position that holds and owes so much. Without a take profit it is 0. */
export function pricesOf(world: World, { body }: Call, pair: Pair, held: BigNumber, owed: BigNumber) {
  const [stopPrice, profitPrice] = [body.StopPrice, body.ProfitPrice].map((price) => Number(price ?? 0)) as [
    number,
    number,
  ];
  if (!(stopPrice >= 0) || !(profitPrice >= 0)) throw invalid;
  const market = priceOf(world, pair).toNumber();
  const highest = held.times(100 + tolerance).div(owed.times(pair.LiqRate));
  if (owed.gt(0) && (stopPrice <= market || highest.lt(stopPrice) || profitPrice >= market)) throw outOfPrice;
  return { stopPrice, profitPrice };
}
