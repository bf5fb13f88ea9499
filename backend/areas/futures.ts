import BigNumber from 'bignumber.js';
import { type Area, type Call, Raw, refuseLower } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { needCaptcha } from './captcha.ts';
import { coinBySymbol, coinRecord } from './coins.ts';

const second = 1000;
const day = 86_400 * second;
/** How long the exchange needs to open a position, and to close one whose limit was reached. */
const opening = 0.6 * second;
const closing = 3 * second;
/** Dollars that everybody has to practise with. */
const demoMoney = 10_000;

/** A coin whose price can be staked on. */
export interface FuturesCoin {
  id: number;
  asset: string;
  stakes: number[];
  /** How many times the stake the position is. A stake is lost when the price has moved by its inverse. */
  multiple: number;
  rise: boolean;
  fall: boolean;
}

const listed: [asset: string, multiple: number, more?: Partial<FuturesCoin>][] = [
  ['BTC', 50],
  ['ETH', 50],
  ['SOL', 20],
  ['XRP', 20],
  ['ADA', 20],
  // Nobody lends it at the moment.
  ['DOGE', 20, { fall: false }],
  ['LTC', 20],
  ['LINK', 20],
  ['DOT', 20, { rise: false, fall: false }],
  ['BCH', 20],
  ['QOX', 10, { stakes: [10, 20] }],
];

/** Which coins are offered, and how: tests change them. */
export const futuresCoins = (world: World): FuturesCoin[] =>
  world.keep('futuresCoins', () =>
    listed.map(([asset, multiple, more], index) => ({
      id: index + 1,
      asset,
      stakes: [10, 50, 100, 200, 500],
      multiple,
      rise: true,
      fall: true,
      ...more,
    })),
  );

/** The exchange behind it. While it is slow, positions that their customers end take as long as all others. */
export const futuresExchange = (world: World) => world.keep('futuresExchange', () => ({ isSlow: false }));

const feeRate = 0.002;
const lossRate = ({ multiple }: FuturesCoin) => new BigNumber(1).div(multiple);
const winRate = (coin: FuturesCoin) => lossRate(coin).times(1.5);

interface FuturesOrder {
  id: number;
  customerID: number;
  coin: FuturesCoin;
  isDemo: boolean;
  type: 'future_up' | 'future_down';
  stake: BigNumber;
  fee: BigNumber;
  /** Coins of the whole position. */
  size: BigNumber;
  openedAt: number;
  price: BigNumber;
  up: BigNumber;
  down: BigNumber;
  /** Until when its price has been watched. */
  watchedUntil: number;
  /** At which price it closes, since when, and when it is over. */
  close?: { price: BigNumber; from: number; at: number };
  isPaid?: boolean;
}

const book = (world: World) => world.keep('futures', () => ({ last: 70_100, orders: [] as FuturesOrder[] }));
const ordersOf = (world: World, { ID }: Customer, isDemo: boolean) =>
  book(world).orders.filter((order) => order.customerID === ID && order.isDemo === isDemo);

/** What a position has brought at a price, in whole cents. Nobody loses more than the stake. */
function resultAt({ type, price, size, stake }: FuturesOrder, at: BigNumber): BigNumber {
  const move = type === 'future_up' ? at.minus(price) : price.minus(at);
  return BigNumber.max(move.times(size), stake.negated()).dp(2, BigNumber.ROUND_HALF_UP);
}

const statusOf = ({ close, openedAt }: FuturesOrder, now: number) => {
  if (close) return close.at > now ? 'liquidating' : 'done';
  return now < openedAt + opening ? 'created' : 'borrowed';
};

/** What is left to practise with: the stakes of running positions are out of it. */
const demoBalance = (world: World, customer: Customer) =>
  ordersOf(world, customer, true).reduce((sum, order) => {
    const { isPaid, close, stake, fee } = order;
    return sum.minus(fee).plus(isPaid && close ? resultAt(order, close.price) : stake.negated());
  }, new BigNumber(demoMoney));

/** Live positions move dollars between the balance and what is at stake. */
function post(world: World, { customerID, id, isDemo }: FuturesOrder, kind: string, amounts: object, at: number) {
  if (isDemo) return;
  for (const [account, amount] of Object.entries(amounts)) {
    world.ledger.post({ customerID, asset: 'USD', account, amount, kind, reference: `futures-${id}`, at });
  }
}

function open(
  world: World,
  customer: Customer,
  wanted: Pick<FuturesOrder, 'coin' | 'isDemo' | 'type'>,
  stake: number,
  at: number,
) {
  const { coin, isDemo, type } = wanted;
  const price = new BigNumber(world.prices.of(coin.asset, at) ?? 0);
  const [up, down] = type === 'future_up' ? [winRate(coin), lossRate(coin)] : [lossRate(coin), winRate(coin)];
  const all = book(world);
  all.last += 1;
  const order: FuturesOrder = {
    id: all.last,
    customerID: customer.ID,
    coin,
    isDemo,
    type,
    stake: new BigNumber(stake),
    fee: new BigNumber(stake).times(feeRate).times(coin.multiple).dp(2, BigNumber.ROUND_HALF_UP),
    size: new BigNumber(stake).times(coin.multiple).div(price),
    openedAt: at,
    price,
    up: price.times(up.plus(1)),
    down: price.times(new BigNumber(1).minus(down)),
    watchedUntil: at,
  };
  all.orders.push(order);
  post(world, order, 'futures', { available: order.stake.negated(), futures: order.stake }, at);
  post(world, order, 'futuresFee', { available: order.fee.negated() }, at);
  return order;
}

/** Closes what has met one of its prices since it was looked at last, and pays what is over. */
function watch(world: World, order: FuturesOrder, until: number) {
  const { coin, stake, up, down } = order;
  // Every second of the last minutes; a long time is looked at more roughly.
  const step = Math.max(second, (until - order.watchedUntil) / 300);
  while (!order.close && order.watchedUntil < until) {
    const at = Math.min(order.watchedUntil + step, until);
    const price = world.prices.of(coin.asset, at) ?? 0;
    order.watchedUntil = at;
    if (up.lte(price) || down.gte(price))
      order.close = { price: up.lte(price) ? up : down, from: at, at: at + closing };
  }
  if (!order.close || order.isPaid || order.close.at > until) return;
  order.isPaid = true;
  const paid = stake.plus(resultAt(order, order.close.price));
  post(world, order, 'futuresEnd', { futures: stake.negated(), available: paid }, order.close.at);
}

/** The customer has had enough. One that is closing already goes on doing so. */
function end(world: World, order: FuturesOrder, at: number) {
  watch(world, order, at);
  if (order.close) return;
  const price = new BigNumber(world.prices.of(order.coin.asset, at) ?? order.price);
  order.close = { price, from: at, at: futuresExchange(world).isSlow ? at + closing : at };
  watch(world, order, at);
}

const iso = (time: number) => new Date(time).toISOString();

function coinOnWire(world: World, coin: FuturesCoin, headers: Call['headers']) {
  const known = coinBySymbol(coin.asset);
  return {
    id: coin.id,
    asset: coin.asset,
    asset_name: known?.Name,
    fiat_asset: 'USDT',
    symbol: `${coin.asset}USDT`,
    asset_url: known && coinRecord(world, known, headers).IconURL,
    price_values: coin.stakes,
    fee_rate: feeRate,
    multiple_rate: coin.multiple,
    tp_rate: winRate(coin).toNumber(),
    sl_rate: lossRate(coin).toNumber(),
    sl_gap_rate: 0.001,
    rise_enabled: coin.rise,
    fall_enabled: coin.fall,
  };
}

function orderOnWire(world: World, order: FuturesOrder, headers: Call['headers']) {
  const { coin, close, isPaid } = order;
  return {
    id: order.id,
    crypto_future_setting_id: coin.id,
    crypto_future_setting: coinOnWire(world, coin, headers),
    asset: coin.asset,
    fiat_asset: 'USDT',
    multiple_rate: coin.multiple,
    order_type: order.type,
    status: statusOf(order, world.clock.now()),
    order_amount: order.stake.toNumber(),
    order_fee_amount: order.fee.toNumber(),
    pnl_fiat_amount: isPaid && close ? resultAt(order, close.price).toNumber() : null,
    real_price: order.price.toNumber(),
    sold_real_price: isPaid ? close?.price.dp(8).toNumber() : null,
    future_crypto_amount: order.size.dp(16).toNumber(),
    tp_rate: winRate(coin).toNumber(),
    sl_rate: lossRate(coin).toNumber(),
    up_price: order.up.dp(8).toNumber(),
    down_price: order.down.dp(8).toNumber(),
    created_at: iso(order.openedAt),
    finished_at: isPaid && close ? iso(close.at) : null,
  };
}

const invalid = () => refuseLower(-9000, 'invalid argument');

/** A new position, or why there is none. */
function place(world: World, { customer, body, headers }: Call): FuturesOrder {
  needCaptcha(world, headers, refuseLower(-1076, 'invalid recaptcha'));
  const { TaxCountry, AccountType, VerifiedLevel } = customer.profile;
  const isOffered = TaxCountry && (!['US', 'VN'].includes(String(TaxCountry)) || AccountType === 2);
  if (!isOffered) throw refuseLower(-9000, 'Futures are not available in your country.');
  if (Number(VerifiedLevel) < 6) throw refuseLower(-1086, 'Please verify your identity first.');
  const coin = futuresCoins(world).find(({ id }) => String(id) === String(body.setting_id));
  const type = body.order_type;
  if (!coin || (type !== 'future_up' && type !== 'future_down')) throw invalid();
  if (!coin.stakes.includes(body.fiat_amount)) throw invalid();
  if (!(type === 'future_up' ? coin.rise : coin.fall))
    throw refuseLower(-9000, 'This position is disabled at the moment.');
  const isDemo = body.trial === true;
  if (ordersOf(world, customer, isDemo).some((order) => order.coin === coin && !order.close)) {
    throw refuseLower(-9000, `You already have an open ${coin.asset} position.`);
  }
  const cost = new BigNumber(body.fiat_amount).times(new BigNumber(feeRate).times(coin.multiple).plus(1));
  const balance = isDemo ? demoBalance(world, customer) : world.ledger.balance(customer.ID);
  if (cost.gt(balance)) throw refuseLower(-2003, 'Not enough balance');
  return open(world, customer, { coin, isDemo, type }, body.fiat_amount, world.clock.now());
}

function found(world: World, { customer, params }: Call): FuturesOrder {
  const order = book(world).orders.find(({ id, customerID }) => String(id) === params.id && customerID === customer.ID);
  if (!order) throw refuseLower('not_found', 'Not found', 404);
  return order;
}

/** Two months of one customer's positions: each coin, both ways, some ended and some left to run. */
function addPast(world: World, customer: Customer) {
  const now = world.clock.now();
  const deposit = {
    customerID: customer.ID,
    asset: 'USD',
    account: 'available',
    kind: 'deposit',
    note: 'Wire transfer',
  };
  world.ledger.post({ ...deposit, amount: 5000, at: now - 70 * day });
  const coins = futuresCoins(world);
  for (let index = 0; index < 34; index += 1) {
    const coin = coins[(index * 3) % 8] as FuturesCoin;
    const at = now - (60 - index * 1.7) * day;
    const stake = coin.stakes[index % 3] as number;
    const type = index % 5 < 3 ? 'future_up' : 'future_down';
    const order = open(world, customer, { coin, isDemo: index % 6 === 5, type }, stake, at);
    end(world, order, at + (0.02 + (index % 7) * 0.2) * day);
    // One that its limit has closed is over a moment later.
    watch(world, order, now);
  }
  const [bitcoin, ether] = coins as [FuturesCoin, FuturesCoin];
  open(world, customer, { coin: bitcoin, isDemo: false, type: 'future_up' }, 100, now - 120 * second);
  open(world, customer, { coin: ether, isDemo: true, type: 'future_down' }, 50, now - 90 * second);
}

/** Stakes on the next move of a coin's price, with dollars or to practise. */
export const futures: Area = (api, world) => {
  world.passing.unshift((customer) => {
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
    end(world, order, world.clock.now());
    return new Raw({ result: orderOnWire(world, order, call.headers) });
  });
};
