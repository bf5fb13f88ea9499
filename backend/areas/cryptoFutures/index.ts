/*
 * Serves the routes for futures: the coins on offer, the practice balance, and a customer's orders
 * with their summary, opening and ending. Opening goes through a row of checks in place() before
 * the book is asked to open anything, and the routes for a single order look it up through
 * found(), which sees the caller's own orders only. Answers with orders pass through orderOnWire,
 * so they have one shape everywhere. A callback in world.passing brings the customer's unpaid
 * orders up to the present by the world's clock.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, Raw, refuseLower } from '../../api.ts';
import type { World } from '../../world.ts';
import { needCaptcha } from '../captcha.ts';
import {
  book,
  demoBalance,
  end,
  type FuturesOrder,
  feeRate,
  futuresCoins,
  open,
  ordersOf,
  resultAt,
  statusOf,
  watch,
} from './book.ts';
import { addPast } from './past.ts';
import { coinOnWire, orderOnWire } from './records.ts';

const invalid = () => refuseLower(-9000, 'invalid argument');

/** A new position, or why there is none. */
function place(world: World, { customer, body, headers }: Call): FuturesOrder {
  needCaptcha(world, headers, refuseLower(-1076, 'invalid recaptcha'));
  const { TaxCountry, AccountType, VerifiedLevel } = customer.profile;
  // Without a tax country there is no offer at all. US and VN are let in only with account type 2.
  const isOffered = TaxCountry && (!['US', 'VN'].includes(String(TaxCountry)) || AccountType === 2);
  if (!isOffered) throw refuseLower(-9000, 'Futures are not available in your country.');
  if (Number(VerifiedLevel) < 6) throw refuseLower(-1086, 'Please verify your identity first.');
  // Compared as text, so 3 and "3" find the same coin. The stake below is compared strictly: 50
  // may be on the list, "50" is not.
  const coin = futuresCoins(world).find(({ id }) => String(id) === String(body.setting_id));
  const type = body.order_type;
  if (!coin || (type !== 'future_up' && type !== 'future_down')) throw invalid();
  if (!coin.stakes.includes(body.fiat_amount)) throw invalid();
  if (!(type === 'future_up' ? coin.rise : coin.fall))
    throw refuseLower(-9000, 'This position is disabled at the moment.');
  // Only a real true means practice here. In the query of a GET it is the text "true" instead.
  const isDemo = body.trial === true;
  // One position per coin, whichever way it bets. Practice and real orders are looked at apart, so
  // one of each can run side by side.
  if (ordersOf(world, customer, isDemo).some((order) => order.coin === coin && !order.close)) {
    throw refuseLower(-9000, `You already have an open ${coin.asset} position.`);
  }
  // The fee is taken on the multiplied stake and paid on top of it. In the tests a stake of 50
  // costs 52, and a balance of exactly 52 is enough.
  const cost = new BigNumber(body.fiat_amount).times(new BigNumber(feeRate).times(coin.multiple).plus(1));
  const balance = isDemo ? demoBalance(world, customer) : world.ledger.balance(customer.ID);
  if (cost.gt(balance)) throw refuseLower(-2003, 'Not enough balance');
  return open(world, customer, { coin, isDemo, type }, body.fiat_amount, world.clock.now());
}

function found(world: World, { customer, params }: Call): FuturesOrder {
  // An order of another customer gives the same 404 as an id that doesn't exist, so the answer
  // doesn't tell that it is there.
  const order = book(world).orders.find(({ id, customerID }) => String(id) === params.id && customerID === customer.ID);
  if (!order) throw refuseLower('not_found', 'Not found', 404);
  return order;
}

/** Stakes on the next move of a coin's price, with dollars or to practise. */
export const cryptoFutures: Area = (api, world) => {
  // Put at the front, ahead of the callbacks that are already in the list.
  world.passing.unshift((customer) => {
    // addPast returns nothing, so the array gives keep a value to hold under this name.
    if (customer.Email === 'trader@example.com') world.keep('futuresPast', () => [addPast(world, customer)]);
    for (const order of book(world).orders) {
      if (order.customerID === customer.ID && !order.isPaid) watch(world, order, world.clock.now());
    }
  });

  const group = 'crypto-future-api';
  const isDemo = ({ trial }: Call['query']) => trial === 'true';
  api.get(`${group}/public/settings`, ({ headers }) => {
    return new Raw({ result: futuresCoins(world).map((coin) => coinOnWire(world, coin, headers)) });
  });
  api.get(`${group}/trial/users`, ({ customer }) => {
    return new Raw({ result: { trial_balance: demoBalance(world, customer).toNumber() } });
  });
  // Results count once an order is paid, stakes as long as it is not. An order that is being
  // liquidated therefore still adds its stake and no result. The 0 in the sum covers a customer
  // without orders.
  api.get(`${group}/orders/summary`, ({ customer, query }) => {
    const orders = ordersOf(world, customer, isDemo(query));
    const sum = (amounts: BigNumber[]) => BigNumber.sum(0, ...amounts).toNumber();
    return new Raw({
      pnl_amount: sum(
        orders.flatMap((order) => (order.isPaid && order.close ? resultAt(order, order.close.price) : [])),
      ),
      order_amount: sum(orders.flatMap(({ isPaid, stake }) => (isPaid ? [] : stake))),
    });
  });
  api.get(`${group}/orders`, ({ customer, query, headers }) => {
    const wanted = query.status?.split(',');
    const rows = ordersOf(world, customer, isDemo(query))
      .filter((order) => !wanted || wanted.includes(statusOf(order, world.clock.now())))
      .sort((one, other) => other.openedAt - one.openedAt);
    const limit = Number(query.limit) || 100;
    // Pages start at 1, and a missing page, 0 or less means the first: page 2 with a limit of 10
    // starts at row 10. The count in the answer is that of all rows that match, not of the page.
    const start = (Math.max(Number(query.page) || 1, 1) - 1) * limit;
    const result = rows.slice(start, start + limit).map((order) => orderOnWire(world, order, headers));
    return new Raw({ result, count: rows.length });
  });
  api.post(`${group}/orders`, (call) => new Raw({ result: orderOnWire(world, place(world, call), call.headers) }));
  api.get(`${group}/orders/:id/info`, (call) => {
    return new Raw({ result: orderOnWire(world, found(world, call), call.headers) });
  });
  api.post(`${group}/orders/:id/end`, (call) => {
    needCaptcha(world, call.headers, refuseLower(-1076, 'invalid recaptcha'));
    const order = found(world, call);
    // The order can still be "liquidating" after this when the exchange is slow. The answer then
    // has no selling price yet, and the client has to ask for it again.
    end(world, order, world.clock.now());
    return new Raw({ result: orderOnWire(world, order, call.headers) });
  });
};
