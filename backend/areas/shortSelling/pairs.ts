/*
 * Serves short sales that share one account per pair, where the collateral secures the whole debt.
 * Dollars are first moved into the pair, then borrow sells against them, and repay or sell brings
 * the debt down with the customer's own coins or with the collateral. Each route finds the
 * account, checks the amounts sent, has pricesOf judge the stop loss and take profit for the
 * position as it will be, and then leaves the booking to trades. Since prices are worked out from
 * the state before the booking, that order of steps matters.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, paged } from '../../api.ts';
import { needCaptcha } from '../captcha.ts';
import { balanceOf, type Coin, coinBySymbol, toUnits } from '../coins.ts';
import {
  group,
  invalid,
  isAbout,
  isDemo,
  needAbroad,
  needCaptchaForPrices,
  notEnough,
  pairOf,
  priceMeant,
  pricesOf,
  repaymentOf,
  coinsOf as sent,
} from './asked.ts';
import { type Account, accountOf, accountsOf, dollarsOf, heldBy, isSecured, priceOf } from './book.ts';
import { pairs as offered, type Pair, poolOf } from './offer.ts';
import { accountRecord, movementRecord, pairRecord } from './records.ts';
import { borrow, pendingOf, type Repayment, repay, sell, totalOf, transfer } from './trades.ts';

/** The advanced mode: collateral lies in a pair, and secures everything that is sold short there. */
export const pairs: Area = (api, world) => {
  // Gives the stored account itself, not a copy: what is assigned to it below stays.
  const asked = (call: Call, demo = isDemo(call)) => accountOf(world, call.customer, demo, pairOf(call));

  api.get(`${group}/pairs`, ({ headers }) => offered.map((pair) => pairRecord(world, pair, headers)));
  api.get(`${group}/users`, (call) =>
    accountsOf(world, call.customer, isDemo(call)).map((account) => accountRecord(world, account)),
  );
  /** Cents of practice money. */
  api.get(`${group}/trials`, ({ customer }) => ({
    TrialBalance: dollarsOf(world, customer, true).times(100).integerValue(BigNumber.ROUND_DOWN).toNumber(),
  }));

  api.post(`${group}/borrow`, (call) => {
    const { body, headers } = call;
    needCaptcha(world, headers);
    needAbroad(call);
    const pair = pairOf(call);
    const account = asked(call);
    const [amount, fee, collateral] = [
      sent(body.BorrowAmount),
      sent(body.BorrowFeeAmount),
      sent(body.CollateralAmount),
    ] as const;
    if (!amount.gt(0) || !isAbout(fee, amount.times(pair.BorrowFeeRate).div(100), 2e-8)) throw invalid;
    if (![0, 1, 2].includes(body.TradeType)) throw invalid;
    // 0 sells at once and leaves this undefined; 1 waits for the price to rise, 2 for it to fall.
    const waits = ([undefined, 'above', 'below'] as const)[body.TradeType as number];
    const market = priceOf(world, pair);
    // A waiting sale names its price through its two amounts: 500 of collateral for 0.005 coins
    // means 100,000.
    const price = waits ? collateral.div(amount).dp(8) : priceMeant(world, pair, amount, collateral);
    // The limit of 10 percent plus 1 for tolerance: at a market price of 100,000, from 89,000 to
    // 111,000.
    const farthest = market.times(pair.LimitPickPriceRate + 1).div(100);
    if (waits && !isAbout(price, market, farthest)) throw invalid;
    // The pool is in dollars, the amount in coins: at 100,000 dollars a coin, one sale can borrow
    // up to 10.
    const pool = new BigNumber(poolOf).div(world.prices.of(pair.borrowed) ?? 1);
    // One percent of slack at both ends, for a price that has moved a little: 9.9 to 50,500.
    const isInside = collateral.gte(pair.MinTradeValue * 0.99) && collateral.lte(pair.MaxTradeValue * 1.01);
    if (!isInside || amount.gt(pool)) throw invalid;
    // The proceeds don't count here, just what already lies in the pair: 500 with nothing owed
    // secures a sale for 1000 at a rate of 150, or 1010 with the slack.
    if (!isSecured(world, account, amount, price)) throw notEnough;
    // For the prices the proceeds do count, as does the new debt with its fee.
    const held = heldBy(world, account).plus(collateral);
    const prices = pricesOf(world, call, pair, held, BigNumber.sum(account.owed, account.interest, amount, fee));
    if (!prices.stopPrice) throw invalid;
    // The account has one stop loss and one take profit, so these replace those of earlier sales.
    Object.assign(account, prices);
    borrow(world, account, { amount, fee, collateral, price }, waits);
    return true;
  });

  /** What is left after a repayment needs its prices anew. */
  const setPrices = (call: Call, account: Account, repayment: Repayment, spent: BigNumber.Value = 0) => {
    // Has to run before the repayment is booked: afterwards it would be taken off twice, and a
    // refused price would come too late.
    const owed = account.owed.minus(repayment.amount);
    // Once nothing is owed there is nothing to close, so the prices sent aren't looked at.
    if (owed.isZero()) return;
    const held = heldBy(world, account).minus(spent);
    const interest = account.interest.minus(repayment.interest);
    Object.assign(account, pricesOf(world, call, account.pair, held, owed.plus(interest)));
  };
  api.post(`${group}/repay`, (call) => {
    needCaptcha(world, call.headers);
    // Practice accounts are left out, as this is paid from the customer's real coins.
    const account = asked(call, false);
    const repayment = repaymentOf(call, account);
    const coin = coinBySymbol(account.pair.borrowed) as Coin;
    if (totalOf(repayment).gt(balanceOf(world, call.customer, coin))) throw notEnough;
    setPrices(call, account, repayment);
    repay(world, account, repayment);
    return true;
  });
  api.post(`${group}/sell`, (call) => {
    needCaptcha(world, call.headers);
    const account = asked(call);
    const repayment = repaymentOf(call, account);
    const cost = sent(call.body.CollateralAmount);
    priceMeant(world, account.pair, totalOf(repayment), cost);
    // Buying back is paid from the pair's collateral, not from the dollars outside it.
    if (cost.gt(heldBy(world, account))) throw notEnough;
    setPrices(call, account, repayment, cost);
    sell(world, account, repayment, cost);
    return true;
  });

  /** Dollars and the collateral that they are worth: both sides name both. */
  const movedOf = ({ body }: Call, { margin }: Pair) => {
    // Never more than the coins are worth: but for a hair, which their own last digit has cost.
    const dollars = new BigNumber(body.FiatAmount).div(100).dp(6).dp(2, BigNumber.ROUND_DOWN);
    const coins = sent(body.CollateralAmount);
    // Without a price this is NaN, which is about equal to nothing, so the request is refused.
    const worth = coins.times(world.prices.of(margin) ?? Number.NaN);
    // Each way at the same price: nobody gains by going to and fro.
    if (!dollars.gte(0) || !isAbout(worth, dollars, 0.01)) throw invalid;
    return { dollars, coins };
  };
  api.post(`${group}/convert-fiat2crypto-and-transfer`, (call) => {
    needCaptcha(world, call.headers);
    const account = asked(call);
    const { dollars, coins } = movedOf(call, account.pair);
    if (dollars.gt(dollarsOf(world, call.customer, account.isDemo))) throw notEnough;
    transfer(world, account, dollars, coins);
    return true;
  });
  api.post(`${group}/recall-and-convert-crypto2fiat`, (call) => {
    needCaptcha(world, call.headers);
    const account = asked(call);
    const { dollars, coins } = movedOf(call, account.pair);
    const held = heldBy(world, account);
    // With no debt this is 0, and the whole collateral can leave.
    const bound = account.owed.times(priceOf(world, account.pair)).times(account.pair.LtvRate).div(100);
    // The price may have moved a little since the customer saw what is free.
    if (coins.gt(held) || coins.gt(held.minus(bound.times(0.99)))) throw notEnough;
    // A smaller collateral brings the highest possible stop price down, so an open debt needs its
    // prices checked again.
    if (account.owed.gt(0)) {
      const owed = account.owed.plus(account.interest);
      Object.assign(account, pricesOf(world, call, account.pair, held.minus(coins), owed));
    }
    transfer(world, account, dollars.negated(), coins.negated());
    return true;
  });
  api.post(`${group}/price`, (call) => {
    needCaptchaForPrices(world, call);
    const account = asked(call);
    const owed = account.owed.plus(account.interest);
    const prices = pricesOf(world, call, account.pair, heldBy(world, account), owed);
    // pricesOf lets a stop price of 0 pass while nothing is owed; this route insists on one.
    if (!prices.stopPrice) throw invalid;
    Object.assign(account, prices);
    return true;
  });
  api.post(`${group}/cancel/:id`, ({ customer, params, headers }) => {
    needCaptcha(world, headers);
    // The path tells just the number, so real and practice accounts are both searched.
    const found = [true, false]
      .flatMap((demo) => accountsOf(world, customer, demo).flatMap(pendingOf))
      .find(({ id }) => String(id) === params.id);
    if (!found) throw invalid;
    // The entry stays in the account's movements, where the history still shows it.
    found.state = 'cancelled';
    return true;
  });

  api.get(`${group}/user-transactions`, (call) => {
    const { customer, query, headers } = call;
    // Without types this is one empty text, which matches no movement: the list comes back empty.
    const types = (query.types ?? '').split(',');
    // Newest first, and by number within the same moment. Status is filtered last because the
    // record works it out.
    const rows = accountsOf(world, customer, isDemo(call))
      .flatMap((account) => account.movements.map((one) => ({ account, one })))
      .filter(({ one }) => types.includes(String(one.type)) && (!query.id || query.id === String(one.id)))
      .sort((one, other) => other.one.at - one.one.at || other.one.id - one.one.id)
      .map(({ account, one }) => movementRecord(world, account, one, headers))
      .filter(({ Status }) => !query.status || query.status === String(Status));
    return paged(rows, query);
  });
  // A day has a row for each pair that earned interest on it; the dates are ISO texts, so
  // comparing them as text puts the latest first.
  api.get(`${group}/user-transactions-by-date`, (call) => {
    const rows = accountsOf(world, call.customer, isDemo(call)).flatMap(({ days, pair }) =>
      [...days].map(([date, interest]) => ({
        Date: date,
        BorrowCollateralSymbol: pair.borrowed,
        CollateralSymbol: pair.margin,
        InterestAmount: toUnits(interest),
      })),
    );
    return paged(
      rows.sort((one, other) => other.Date.localeCompare(one.Date)),
      call.query,
    );
  });
};
