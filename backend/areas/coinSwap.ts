/*
 * Swaps one coin for another within a customer's account. The customer sends both amounts and the
 * fee; judge holds them against the balance, the limits and the current prices, and carryOut then
 * posts the swap without checking anything again. A swap exists only as three ledger entries with
 * one reference, from which swapsOf puts the list of orders together. Setting up the area first
 * posts some earlier swaps for one customer.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, paged, refuse } from '../api.ts';
import { day, hour, iso } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { needCaptcha } from './captcha.ts';
import { balanceOf, type Coin, coinByID, coinBySymbol, coinRecord, coins, fromUnits, toUnits } from './coins.ts';
import { authenticatorsOf } from './secondFactor.ts';
import { settingsOf } from './system.ts';

/** Dollars above which the customer's account has to be protected by an authenticator. */
const protectedFrom = 2500;
/** The platform's own coin is rare: no more of it is sold at once. */
const stock: Partial<Record<string, number>> = { QOX: 100_000 };

/**
 * The list shown to customers and the check of an order both use this, so a fixed coin is neither
 * offered nor accepted.
 */
const swappable = coins.filter(({ isFixed }) => !isFixed);

/**
 * Amounts are in coins, not in units, and positive: carryOut gives them their signs.
 */
interface Swap {
  from: Coin;
  paid: BigNumber;
  to: Coin;
  /** After the fee, which is in the same coin. */
  received: BigNumber;
  fee: BigNumber;
}

const setting = (world: World, name: string) => new BigNumber(settingsOf(world)[name] ?? 0);
/**
 * The setting is in percent: 0.5 becomes a rate of 0.005.
 */
const feeRate = (world: World) => setting(world, 'API_COLLATERAL_SWAP_FEE_RATE').div(100);

/** What the fee on an amount is. */
const feeOn = (world: World, received: BigNumber) => received.times(feeRate(world)).dp(8, BigNumber.ROUND_HALF_UP);

/**
 * Expects a swap that has been judged, since nothing here looks at balance or price.
 */
function carryOut(world: World, { ID: customerID }: Customer, swap: Swap, at = world.clock.now()) {
  const { from, paid, to, received, fee } = swap;
  const numbers = world.keep('swapNumbers', () => ({ last: 0 }));
  numbers.last += 1;
  // All three entries share reference and time; swapsOf finds them by the reference, so it must
  // differ for each swap.
  const entry = { customerID, account: 'available', reference: `swap-${numbers.last}`, at };
  world.ledger.post({ ...entry, kind: 'swap', asset: from.Symbol, amount: paid.negated() });
  // The fee is credited first and taken off by the next entry: 985 received with a fee of 4.925
  // posts 989.925 and then -4.925.
  world.ledger.post({ ...entry, kind: 'swap', asset: to.Symbol, amount: received.plus(fee) });
  world.ledger.post({ ...entry, kind: 'swapFee', asset: to.Symbol, amount: fee.negated() });
}

/** The latest first, each read from what it moved. */
function swapsOf(world: World, { ID }: Customer, headers: Call['headers']) {
  const fees = new Map(world.ledger.of(ID, { kind: 'swapFee' }).map(({ reference, amount }) => [reference, amount]));
  // Two entries for each swap. The one whose amount begins with a minus is what was paid, and
  // stands for the swap in the list.
  const moved = world.ledger.of(ID, { kind: 'swap' });
  const record = (symbol: string) => coinRecord(world, coinBySymbol(symbol) as Coin, headers);
  return moved
    .filter(({ amount }) => amount.startsWith('-'))
    .map(({ id, asset, amount, reference, at }) => {
      // The other side of the same swap. Its amount still includes the fee, which the record shows
      // separately.
      const gained = moved.find((one) => one.reference === reference && one.id !== id);
      return {
        ID: id,
        FromCollateral: record(asset),
        FromCollateralAmount: -toUnits(amount),
        ToCollateral: record(gained?.asset ?? ''),
        ToCollateralAmount: toUnits(gained?.amount ?? 0),
        FeeCollateralAmount: -toUnits(fees.get(reference) ?? 0),
        CreatedAt: iso(at),
      };
    })
    .sort((one, other) => Date.parse(other.CreatedAt) - Date.parse(one.CreatedAt) || other.ID - one.ID);
}

const invalid = refuse(-9000, 'invalid argument');

/** The swap that somebody ordered, unless something is wrong with it. */
function judge(world: World, customer: Customer, body: Call['body']): Swap {
  // An unknown ID and a fixed coin both end as undefined. IDs that lead to the same coin give the
  // same object, which the comparison below relies on.
  const coinOf = (ID: unknown) => swappable.find((coin) => coin === coinByID(ID)?.coin);
  const [from, to] = [coinOf(body.FromCollateralID), coinOf(body.ToCollateralID)];
  const amounts = [body.FromCollateralAmount, body.ToCollateralAmount];
  if (!from || !to || from === to || (from.isStable && to.isStable)) throw invalid;
  // Whole units above zero only: a negative amount would turn the payment into a credit.
  if (!amounts.every((amount) => Number.isInteger(amount) && amount > 0)) throw invalid;

  const [paid, received] = amounts.map(fromUnits) as [BigNumber, BigNumber];
  const fee = feeOn(world, received);
  // Compared to the unit, so whoever asks has to round as feeOn does, half up at eight places: 985
  // coins need a fee of exactly 492,500,000 units.
  if (toUnits(fee) !== body.ToCollateralFeeAmount) throw invalid;
  if (paid.gt(balanceOf(world, customer, from))) throw refuse(-2003, 'Not enough balance');

  // A coin without a price counts as worth nothing.
  const price = (coin: Coin) => world.prices.of(coin.Symbol) ?? 0;
  // Worked out from the price of now, not from the one that the customer was quoted.
  const dollars = paid.times(price(from));
  // The price moves while somebody reads it: a little outside the limits is fine.
  if (dollars.times(1.01).lt(setting(world, 'API_COLLATERAL_SWAP_MIN_USD_AMOUNT'))) {
    throw refuse(-9000, 'This amount is too small to be swapped.');
  }
  // One percent of tolerance: a limit of 10,000 dollars would let through about 10,101.
  if (dollars.times(0.99).gt(setting(world, 'API_COLLATERAL_SWAP_MAX_USD_AMOUNT'))) {
    throw refuse(-9000, 'This amount is too large to be swapped at once.');
  }
  // No tolerance here, but exactly 2,500 dollars still pass.
  if (dollars.gt(protectedFrom) && !authenticatorsOf(world).has(customer.ID)) throw refuse(-1097, 'require 2fa');
  // Coins that aren't in the stock have no limit. The amount is held against each order alone and
  // isn't used up by earlier ones.
  if (received.gt(stock[to.Symbol] ?? Number.POSITIVE_INFINITY)) {
    throw refuse(-9000, 'We don’t have that much %s at the moment. Please try a smaller amount.');
  }
  // The buffer covers what happens between the quote and the order, and no more.
  const most = dollars.div(price(to)).times(new BigNumber(1).minus(feeRate(world)));
  // With 1,000 dollars paid, a price of 1 and a fee of 0.5 percent, the most is 995: an order for
  // 985 passes, one for 999 doesn't.
  if (received.gt(most)) throw refuse(-9036, 'The price has changed. Please have a look at the new one.');
  return { from, paid, to, received, fee };
}

/** Swaps that the first customer made before the backend started. */
function addPast(world: World) {
  const ada = world.customer(1001);
  if (!ada) return;
  const past = [
    [83, 'USDT', 250, 'ADA'],
    [37, 'ADA', 120, 'ETH'],
  ] as const;
  // These go straight to carryOut, so neither balance nor limits are looked at.
  for (const [daysAgo, pay, amount, receive] of past) {
    const at = world.clock.now() - daysAgo * day - 5 * hour;
    const [from, to] = [coinBySymbol(pay) as Coin, coinBySymbol(receive) as Coin];
    // Uses the prices of that time, or 1 where there is none. At 1 and 0.50 dollars, 250 coins
    // would be worth 500 of the other, of which 492.5 are received.
    const worth = new BigNumber(amount).times(world.prices.of(pay, at) ?? 1).div(world.prices.of(receive, at) ?? 1);
    const received = worth.times(0.985).dp(8, BigNumber.ROUND_DOWN);
    carryOut(world, ada, { from, paid: new BigNumber(amount), to, received, fee: feeOn(world, received) }, at);
  }
}

/** One coin for another, at the price that the customer has seen. */
export const coinSwap: Area = (api, world) => {
  // Posts to the ledger each time the area is set up, so a second setup in the same world would
  // add these swaps again.
  addPast(world);

  api.get('api/collateral-loan/swap-collaterals', ({ headers }) =>
    swappable.map((coin) => {
      const { ID, IconURL, Name, Symbol: symbol, IsStablecoin } = coinRecord(world, coin, headers);
      return { ID, IconURL, Address: '', Name, Symbol: symbol, IsStablecoin };
    }),
  );

  api.post('api/collateral-loan/collateral-swap/create', ({ customer, body, headers }) => {
    needCaptcha(world, headers);
    // judge throws before anything is posted, so a refused order leaves no entry. Nothing is
    // awaited between the check of the balance and the entries; a pause there would let two orders
    // spend the same coins.
    carryOut(world, customer, judge(world, customer, body));
    return true;
  });

  api.get('api/collateral-loan/collateral-swap/orders', ({ customer, query, headers }) => {
    const { from_date = '', to_date = '', symbol } = query;
    // Both dates are included, and the symbol may be on either side of the swap. A date that can't
    // be read matches nothing, because comparisons with NaN are false.
    const found = swapsOf(world, customer, headers).filter(
      ({ CreatedAt, FromCollateral, ToCollateral }) =>
        (!from_date || Date.parse(CreatedAt) >= Date.parse(from_date)) &&
        (!to_date || Date.parse(CreatedAt) <= Date.parse(to_date)) &&
        (!symbol || [FromCollateral.Symbol, ToCollateral.Symbol].includes(symbol)),
    );
    return paged(found, query);
  });
};
