/*
 * Turns a request for a loan into an Order, or throws a refusal at the first check that fails.
 * Permission comes first, then the shape of the request, its limits, the rate, the collateral and
 * last the coin to be bought, so this order decides which refusal somebody sees. Rates and prices
 * are worked out again here and compared with what the request names. The order goes to borrow,
 * which the create route calls with it.
 */
import BigNumber from 'bignumber.js';
import { type Call, refuse } from '../../api.ts';
import type { World } from '../../world.ts';
import { needCaptcha } from '../captcha.ts';
import { coinByID, fromUnits, remainingCapOf } from '../coins.ts';
import { needSecondFactor } from '../secondFactor.ts';
import { settingsOf } from '../system.ts';
import { borrowTerms, type Order, poolOf } from './book.ts';
import { coinsFor, creditLineOf, priceOf } from './creditLine.ts';
import { borrowPromotions, firstLoan, isFirstLoan } from './offers.ts';

/** Prices move while somebody reads them. */
const leeway = 0.02;

/**
 * One object made at load and thrown from several places, so nothing may write to it. noReserve
 * adds a field to its refusal and therefore makes a new one each time.
 */
const invalid = refuse(-9000, 'invalid argument');
/** The platform's own coin is rare: no more of it is bought at once. */
const stock: Partial<Record<string, number>> = { QOX: 100_000 };

/** Who may borrow at all. */
function needPermission(world: World, { customer, headers }: Call) {
  // A missing level becomes NaN and is refused, while the text '6' passes like the number.
  if (![6, 7].includes(Number(customer.profile.VerifiedLevel))) {
    throw refuse(-1086, 'Please verify your identity before you borrow.');
  }
  needCaptcha(world, headers);
  // Only one of the ways to a loan asks for codes.
  if (headers.otp !== undefined) needSecondFactor(world, customer, headers);
}

/** Percent a year that this order may name. */
function rateOf(world: World, { customer, body }: Call, rate: number): number {
  // This comes before the promotions, so a PromotionID sent along with a free first loan is
  // ignored.
  if (body.IsRefereeFirstFeeRate) {
    if (body.Period !== firstLoan.months || !isFirstLoan(world, customer)) throw invalid;
    return 0;
  }
  if (!body.PromotionID) return rate;
  const promotion = borrowPromotions(world).find(({ ID }) => ID === body.PromotionID);
  const now = world.clock.now();
  // The start counts as inside and the end as outside. Terms are split, so that a period of 1
  // doesn't match '12'. IsIsolated must be a real boolean here: left out, it equals neither true
  // nor false.
  const isGood =
    promotion &&
    Date.parse(promotion.FromDate) <= now &&
    Date.parse(promotion.ToDate) > now &&
    promotion.Terms.split(',').includes(String(body.Period)) &&
    Boolean(promotion.CollateralSymbols) === body.IsIsolated;
  if (!isGood) throw refuse(-9000, 'This promotion is over. Please have a look at the new rate.');
  // DiscountRate is in hundredths of a percent: 8.5 with a discount of 100 gives 7.5.
  return new BigNumber(rate).minus(promotion.DiscountRate / 100).toNumber();
}

/** The coin that is bought with the loan, and the most of it. */
function purchaseOf(world: World, { body }: Call, amount: BigNumber): Order['buy'] {
  if (body.Type !== 1) return undefined;
  const coin = coinByID(body.ExchangeCollateralID)?.coin;
  // Written as a negation so that a missing amount or NaN is refused too.
  if (!coin || !(body.ExchangeMaxAmount > 0)) throw invalid;
  const most = fromUnits(body.ExchangeMaxAmount);
  if (most.gt(stock[coin.Symbol] ?? Number.POSITIVE_INFINITY)) throw noReserve();
  // A loan of $800 may buy coins worth up to $816 at the present price.
  if (most.times(priceOf(world, coin)).gt(amount.times(1 + leeway))) {
    throw refuse(-9041, `The price of ${coin.Symbol} has changed.`);
  }
  return { coin, most };
}

function noReserve() {
  const refusal = refuse(-9030, 'We can’t create this order at the moment.');
  Object.assign((refusal.body as { Error: object }).Error, { code: 'insufficient_reserve' });
  return refusal;
}

/** The loan that somebody orders, unless something is wrong with it. */
export function judge(world: World, call: Call): Order {
  const { customer, body } = call;
  needPermission(world, call);
  const coin = coinByID(body.CollateralID)?.coin;
  if (!coin) throw refuse(-9009, 'This coin has no address.');
  const term = borrowTerms.find(({ terms }) => terms === body.Period);
  // Amounts arrive as whole cents and whole units of the coin; text, fractions and missing fields
  // fail. Zero collateral passes here and is weighed against the need below.
  const isWhole = [body.Amount, body.Collateral].every((one) => Number.isInteger(one) && one >= 0);
  if (!term || !isWhole || (term.isForCoins && body.Type !== 1)) throw invalid;

  // Both limits are in cents like body.Amount, so they are compared before the division by 100.
  const { API_BORROW_MIN_USD_LOAN: least, API_BORROW_MAX_USD_LOAN: most } = settingsOf(world);
  if (body.Amount < Number(least)) throw refuse(-9000, 'This amount is too small.');
  if (body.Amount > Number(most)) throw refuse(-9000, 'This amount is too large for one order.');
  const amount = new BigNumber(body.Amount).div(100);
  if (amount.gt(poolOf(world, term.terms))) throw noReserve();

  const rate = rateOf(world, call, term.rate);
  // The request names hundredths of a percent, 850 for 8.5. Less than one hundredth of difference
  // is let through, but the order carries the rate found here.
  if (Math.abs(body.InterestRate - rate * 100) >= 1) {
    throw refuse(-9000, 'The rate has changed. Please have a look at the new one.');
  }
  const isIsolated = Boolean(body.IsIsolated);
  const collateral = fromUnits(body.Collateral);
  if (collateral.gt(remainingCapOf(world, coin))) {
    throw refuse(-9024, `We can’t take more ${coin.Symbol} as collateral at the moment.`);
  }
  // What the credit line still has free lowers the need: $1,000 with $400 available asks for coins
  // worth $600, and never for less than none. An isolated loan has to be secured in full.
  const credit = isIsolated ? 0 : creditLineOf(world, customer).available;
  const needed = coinsFor(world, coin, BigNumber.max(amount.minus(credit), 0));
  if (collateral.lt(needed.times(1 - leeway))) {
    throw refuse(-9000, `The price of ${coin.Symbol} has changed. Please have a look at the collateral and try again.`);
  }
  const buy = purchaseOf(world, call, amount);
  return { amount, rate, months: term.terms, coin, collateral, isIsolated, buy };
}
