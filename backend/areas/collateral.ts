/*
 * Answers the app's questions about coins: which there are and on what terms, what the customer
 * holds, what they cost and what their icons look like. Each balance request goes through
 * balances, which joins ledger amounts, prices and the chosen interest coin into one record per
 * coin. The area also registers the interest payment with the world, while creditOf turns
 * available coins into spendable cents.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuse } from '../api.ts';
import { picture } from '../pictures.ts';
import type { Customer, World } from '../world.ts';
import { flexRecords, payCoinInterest, payCoinOf } from './coinInterest.ts';
import { balanceOf, coinByID, coinRecord, coins, securedOf, toUnits, unit } from './coins.ts';

function balances(world: World, customer: Customer, headers: Call['headers']) {
  return coins.flatMap((coin) => {
    const available = balanceOf(world, customer, coin);
    const holding = securedOf(world, customer, coin);
    const payCoin = payCoinOf(world, customer, coin);
    // What was chosen for a coin counts before there is any of it.
    if (available.isZero() && holding.isZero() && !payCoin) return [];
    // Balance drops what is smaller than a unit, and SmallBalance carries it in units of a unit:
    // 0.123456789 coins give 12,345,678 and 90,000,000.
    return {
      ID: coin.ID,
      Symbol: coin.Symbol,
      Balance: toUnits(available),
      HoldingBalance: toUnits(holding),
      SmallBalance: available.times(unit).mod(1).times(unit).integerValue(BigNumber.ROUND_DOWN).toNumber(),
      ExchangeRate: world.prices.of(coin.Symbol),
      Collateral: coinRecord(world, coin, headers),
      PayCollateral: payCoin ? coinRecord(world, payCoin, headers) : null,
      CanTopUp: true,
      CanWithdraw: true,
    };
  });
}

/** Cents that the coins at hand are good for: what the debit card can spend. Loans have a credit line of their own. */
export function creditOf(world: World, customer: Customer): number {
  // One BTC at 50,000 with an LvtPer of 150 counts for 33,333.33, which is 3,333,333 cents. A coin
  // without a price counts for nothing.
  const worth = coins.map((coin) =>
    balanceOf(world, customer, coin)
      .times(world.prices.of(coin.Symbol) ?? 0)
      .times(100)
      .div(coin.LvtPer),
  );
  // Rounding down comes after the sum, so fractions of a cent from several coins still add up.
  return BigNumber.sum(0, ...worth)
    .times(100)
    .integerValue(BigNumber.ROUND_DOWN)
    .toNumber();
}

/** Coins: what there is, what it is worth, what the customer holds. */
export const collateral: Area = (api, world) => {
  world.passing.push((customer) => payCoinInterest(world, customer));

  const listed = ({ query, headers }: Call) =>
    coins
      .filter((coin) => coin.Symbol !== query.excludes && (query.flexEnabled !== 'true' || coin.flexRate))
      .filter((coin) => query.excludeTypes !== '4' || !coin.isFixed)
      .map((coin) => ({ ...coinRecord(world, coin, headers), CollateralFlexs: flexRecords(world, coin, headers) }));

  api.get('api/collateral-loan/all-collaterals', listed);
  api.get('api/collateral-loan/collaterals', listed);
  api.get('api/collateral-loan/collateral-balance', ({ customer, headers }) => balances(world, customer, headers));
  api.get('api/collateral-loan/collateral-balance/:ID', ({ customer, headers, params }) => {
    // The number may name a network too: 102 is ETH over BSC, and gets the balance of ETH as a
    // whole.
    const { coin } = coinByID(Number(params.ID)) ?? {};
    if (!coin) throw refuse(404, 'unknown coin', 404);
    const held = balances(world, customer, headers).find(({ ID }) => ID === coin.ID);
    // balances leaves out coins with nothing to show, so a known coin still gets zeros instead of
    // a 404.
    return held ?? { ID: coin.ID, Symbol: coin.Symbol, Balance: 0, HoldingBalance: 0 };
  });
  api.get('api/collateral-loan/collateral-price', ({ query }) => {
    const asked = (query.symbol ?? '').split(',');
    return Object.fromEntries(asked.map((symbol) => [symbol, world.prices.of(symbol)]));
  });

  api.open.get('outside/coins/:file', ({ params }) => {
    const found = picture('coins', params.file);
    if (!found) throw refuse(404, 'unknown coin', 404);
    return found;
  });
};
