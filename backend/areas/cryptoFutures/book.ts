import BigNumber from 'bignumber.js';
import { second } from '../../time.ts';
import type { Customer, World } from '../../world.ts';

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

export const feeRate = 0.002;
export const lossRate = ({ multiple }: FuturesCoin) => new BigNumber(1).div(multiple);
export const winRate = (coin: FuturesCoin) => lossRate(coin).times(1.5);

export interface FuturesOrder {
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

export const book = (world: World) =>
  world.keep('cryptoFutures', () => ({ last: 70_100, orders: [] as FuturesOrder[] }));
export const ordersOf = (world: World, { ID }: Customer, isDemo: boolean) =>
  book(world).orders.filter((order) => order.customerID === ID && order.isDemo === isDemo);

/** What a position has brought at a price, in whole cents. Nobody loses more than the stake. */
export function resultAt({ type, price, size, stake }: FuturesOrder, at: BigNumber): BigNumber {
  const move = type === 'future_up' ? at.minus(price) : price.minus(at);
  return BigNumber.max(move.times(size), stake.negated()).dp(2, BigNumber.ROUND_HALF_UP);
}

export const statusOf = ({ close, openedAt }: FuturesOrder, now: number) => {
  if (close) return close.at > now ? 'liquidating' : 'done';
  return now < openedAt + opening ? 'created' : 'borrowed';
};

/** What is left to practise with: the stakes of running positions are out of it. */
export const demoBalance = (world: World, customer: Customer) =>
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

export function open(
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
export function watch(world: World, order: FuturesOrder, until: number) {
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
export function end(world: World, order: FuturesOrder, at: number) {
  watch(world, order, at);
  if (order.close) return;
  const price = new BigNumber(world.prices.of(order.coin.asset, at) ?? order.price);
  order.close = { price, from: at, at: futuresExchange(world).isSlow ? at + closing : at };
  watch(world, order, at);
}
