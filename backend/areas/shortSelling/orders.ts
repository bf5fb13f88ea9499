/*
 * Serves short sales in which each order is a position with its own collateral and prices. A
 * request is checked against the market, the customer's dollars and the order's debt, and then
 * goes on to open, fund or close, which do the booking. The checks throw, so they have to stay
 * ahead of those calls. Whether an order is practice is asked of the request when it is created,
 * and read from the order afterwards.
 */
import { type Area, type Call, paged } from '../../api.ts';
import { needCaptcha } from '../captcha.ts';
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
import { dollarsOf, fund, heldBy, type Order, orderByID, ordersOf, priceOf } from './book.ts';
import { orderRecord } from './records.ts';
import { close, open, totalOf } from './trades.ts';

/** The simple mode: each order has its own collateral, counted in dollars. */
export const orders: Area = (api, world) => {
  const orderOf = ({ customer, params }: Call): Order => {
    const order = orderByID(world, customer, params.id);
    if (!order) throw invalid;
    return order;
  };
  // Guards the routes that change an order; reading one goes through orderOf, so finished orders
  // can still be looked at.
  const running = (call: Call): Order => {
    const order = orderOf(call);
    if (order.isDone) throw invalid;
    return order;
  };

  api.get(`${group}/orders/list`, (call) => {
    const { customer, query, headers } = call;
    const rows = ordersOf(world, customer, isDemo(call))
      .map((order) => orderRecord(world, order, headers))
      .filter(({ Status }) => !query.status || query.status === String(Status));
    return paged(rows, query);
  });
  api.get(`${group}/orders/info/:id`, (call) => orderRecord(world, orderOf(call), call.headers));

  api.post(`${group}/orders/create`, (call) => {
    const { customer, body, headers } = call;
    needCaptcha(world, headers);
    needAbroad(call);
    const pair = pairOf(call);
    const amount = sent(body.BorrowAmount);
    const fee = sent(body.BorrowFeeAmount);
    const collateral = sent(body.CollateralAmount);
    const own = sent(body.FiatCollateralAmount);
    // At a rate of 0.2 percent, 0.5 coins cost a fee of 0.001; two units of 10^-8 are left for
    // rounding.
    if (body.TradeType !== 0 || !isAbout(fee, amount.times(pair.BorrowFeeRate).div(100), 2e-8)) throw invalid;
    const price = priceMeant(world, pair, amount, collateral);
    // The sale's proceeds stay in the position, so the customer adds just the rest: at a rate of
    // 150, a sale for 1000 needs 500 of their own, and 1500 is held.
    if (!isAbout(own, collateral.times(pair.LtvRate / 100 - 1), 0.01) || own.lt(pair.MinTradeValue)) throw invalid;
    if (own.gt(dollarsOf(world, customer, isDemo(call)))) throw notEnough;
    const prices = pricesOf(world, call, pair, own.plus(collateral), amount.plus(fee));
    if (!prices.stopPrice) throw invalid;
    const order = open(world, customer, isDemo(call), pair, { amount, fee, collateral, price, own, ...prices });
    return orderRecord(world, order, headers);
  });

  api.post(`${group}/orders/top-up/:id`, (call) => {
    needCaptcha(world, call.headers);
    const order = running(call);
    const amount = sent(call.body.CollateralAmount);
    if (amount.gt(dollarsOf(world, call.customer, order.isDemo))) throw notEnough;
    // Dollars and collateral coins are taken one for one in this mode, so the same amount is
    // booked on both sides.
    fund(world, order, amount, amount);
    return true;
  });
  api.post(`${group}/orders/recall/:id`, (call) => {
    needCaptcha(world, call.headers);
    const order = running(call);
    const amount = sent(call.body.CollateralAmount);
    const held = heldBy(world, order);
    // What has to stay: a debt worth 1000 at a rate of 150 binds 1500. With 1800 held, 300 is
    // free, and up to 315 passes below.
    const bound = order.owed.times(priceOf(world, order.pair)).times(order.pair.LtvRate).div(100);
    // The price may have moved a little since the customer saw what is free.
    if (amount.gt(0) && amount.gt(held.minus(bound.times(0.99)))) throw notEnough;
    // Less collateral lowers the highest stop price allowed, so both prices are checked against
    // what remains. A take profit that isn't sent becomes 0.
    Object.assign(order, pricesOf(world, call, order.pair, held.minus(amount), order.owed.plus(order.interest)));
    fund(world, order, amount.negated(), amount.negated());
    return true;
  });
  api.post(`${group}/orders/price/:id`, (call) => {
    needCaptchaForPrices(world, call);
    const order = running(call);
    const prices = pricesOf(world, call, order.pair, heldBy(world, order), order.owed.plus(order.interest));
    if (!prices.stopPrice) throw invalid;
    Object.assign(order, prices);
    return true;
  });
  api.post(`${group}/orders/sell/:id`, (call) => {
    needCaptcha(world, call.headers);
    const order = running(call);
    const repayment = repaymentOf(call, order);
    // A repayment could be a part elsewhere; an order is closed as a whole.
    if (!repayment.amount.eq(order.owed)) throw invalid;
    const cost = sent(call.body.CollateralAmount);
    // Called for its check alone: the cost has to be within about 1 percent of what the coins cost
    // now.
    priceMeant(world, order.pair, totalOf(repayment), cost);
    close(world, order, repayment, cost);
    return true;
  });
};
