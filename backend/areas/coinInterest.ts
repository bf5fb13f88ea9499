import BigNumber from 'bignumber.js';
import type { Call } from '../api.ts';
import type { Entry } from '../ledger.ts';
import { day, hour, second } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { balanceOf, type Coin, coinBySymbol, coinRecord, coins } from './coins.ts';

const secondsOfYear = 360 * 86_400;

/** Interest in this coin is a little higher. */
const bonusCoin = 'QOX';

const payCoins = (world: World, { ID }: Customer) => world.keep(`payCoins.${ID}`, () => new Map<Coin, Coin>());

/** The coins in which the interest of this one can be paid. */
const choicesOf = (coin: Coin): Coin[] =>
  coin.flexRate ? coins.filter((one) => one === coin || one.Symbol === bonusCoin) : [];

const rateOf = (coin: Coin, pay: Coin) => (coin.flexRate ?? 0) + (pay.Symbol === bonusCoin && pay !== coin ? 1 : 0);

/** The coin in which the customer is paid the interest of another one: that one, until another is chosen. */
export const payCoinOf = (world: World, customer: Customer, coin: Coin): Coin | undefined =>
  payCoins(world, customer).get(coin);

/** Interest in another coin is worked out at the prices with which each hour begins, however often anybody looks. */
const hourOf = (time: number) => time - (time % hour);

/** Whether the coin can be paid so. */
export function choosePayCoin(world: World, customer: Customer, coin: Coin, pay: Coin | undefined): boolean {
  if (!pay || !choicesOf(coin).includes(pay)) return false;
  payCoins(world, customer).set(coin, pay);
  return true;
}

export const flexRecords = (world: World, coin: Coin, headers: Call['headers']) =>
  choicesOf(coin).map((pay) => {
    const Rate = rateOf(coin, pay);
    const apy = pay === coin && pay.Symbol !== bonusCoin ? Math.expm1(Rate / 100) * 100 : Rate;
    return {
      CollateralID: coin.ID,
      PayCollateralID: pay.ID,
      PayCollateral: coinRecord(world, pay, headers),
      Rate,
      ApyRate: Number(apy.toFixed(2)),
    };
  });

/** What an amount earns within so many seconds. Above the cap the growth is that of the capped amount, without its own. */
function grown(balance: BigNumber, coin: Coin, pay: Coin, seconds: number): BigNumber {
  const rate = rateOf(coin, pay) / 100 / secondsOfYear;
  const cap = new BigNumber(coin.flexCap ?? 0);
  if (pay !== coin || balance.gt(cap)) return BigNumber.min(balance, cap).times(seconds).times(rate);
  return balance.times(Math.expm1(seconds * Math.log1p(rate)));
}

interface Paid {
  until: number;
  /** The payments of the day that runs: they grow until it is over. */
  today: Map<string, Entry>;
}

/** Pays every coin its interest, second by second. A day of a coin is one entry, of kind "coinInterest". */
export function payCoinInterest(world: World, customer: Customer) {
  const held = world.ledger.of(customer.ID, { account: 'available' }).filter(({ asset }) => coinBySymbol(asset));
  const now = Math.floor(world.clock.now() / second) * second;
  const paid = world.keep<Paid>(`coinInterest.${customer.ID}`, () => ({
    until: Math.min(now, ...held.map(({ at }) => Math.floor(at / second) * second)),
    today: new Map(),
  }));
  if (paid.until >= now) return;

  // What came in meanwhile earns from its own moment on.
  const balances = new Map(coins.map((coin) => [coin, balanceOf(world, customer, coin)]));
  const later = held.filter(({ at }) => at > paid.until).sort((one, other) => one.at - other.at);
  for (const { asset, amount } of later) change(balances, asset, new BigNumber(amount).negated());

  const isConverted = [...payCoins(world, customer)].some(([coin, pay]) => coin !== pay);
  while (paid.until < now) {
    const endOfDay = paid.until - (paid.until % day) + day;
    const end = isConverted ? hourOf(paid.until) + hour : endOfDay;
    const next = later[0] ? Math.ceil(later[0].at / second) * second : now;
    const to = Math.min(now, end, Math.max(next, paid.until));
    payUntil(world, customer, paid, balances, to);
    while (later[0] && later[0].at <= to) {
      const { asset, amount } = later.shift() as Entry;
      change(balances, asset, amount);
    }
    if (to === endOfDay) paid.today.clear();
  }
}

function change(balances: Map<Coin, BigNumber>, asset: string, amount: BigNumber.Value) {
  const coin = coinBySymbol(asset);
  if (coin) balances.set(coin, (balances.get(coin) ?? new BigNumber(0)).plus(amount));
}

function payUntil(world: World, customer: Customer, paid: Paid, balances: Map<Coin, BigNumber>, to: number) {
  const seconds = (to - paid.until) / second;
  const interests = coins.flatMap((coin) => {
    const balance = balances.get(coin);
    if (!coin.flexRate || !balance?.gt(0) || seconds <= 0) return [];
    const pay = payCoinOf(world, customer, coin) ?? coin;
    const price = (one: Coin) => world.prices.of(one.Symbol, hourOf(paid.until)) ?? 1;
    const interest = grown(balance, coin, pay, seconds);
    return [{ coin, pay, amount: pay === coin ? interest : interest.times(price(coin)).div(price(pay)) }];
  });
  for (const { coin, pay, amount } of interests) {
    const interest = amount.decimalPlaces(16, BigNumber.ROUND_DOWN);
    if (!interest.gt(0)) continue;
    const name = `${coin.Symbol} ${pay.Symbol}`;
    const entry = paid.today.get(name);
    if (entry) Object.assign(entry, { amount: interest.plus(entry.amount).toFixed(), at: to });
    else {
      const posted = {
        customerID: customer.ID,
        asset: pay.Symbol,
        account: 'available',
        amount: interest,
        kind: 'coinInterest',
        reference: coin.Symbol,
        at: to,
      };
      paid.today.set(name, world.ledger.post(posted));
    }
    change(balances, pay.Symbol, interest);
  }
  paid.until = to;
}
