import type BigNumber from 'bignumber.js';
import { type CollateralPairOrder, type CollateralPairTransaction, PAIR_MOVEMENT } from '../tables/shortSelling';
import { formatLocaleDate } from './dates';
import { type Amount, COIN, decimal, decimalOrZero, HALF_UP, sum } from './decimal';
import { formatCollateralAmountDisplay, formatMoneyByLocale } from './money';
import { calculateAvailableBalanceShort, type ShortSellingPair } from './shortSelling';
import { convertStringNumber } from './typedNumber';

interface Coin {
  Symbol?: string;
  IconURL?: string;
  Value?: Amount;
}
/** The two coins of a pair, a movement or an order. */
interface OfTwoCoins {
  Collateral?: Coin | null;
  BorrowCollateral?: Coin | null;
}
type Pair = ShortSellingPair & OfTwoCoins;
type Movement = CollateralPairTransaction;
type Order = CollateralPairOrder;

/** What has to lie there for each dollar that is owed. */
const ltv = (rate: Amount) => decimal(rate).div(100);
const dollarsOf = (coin?: Coin | null) => decimal(coin?.Value);
/** Of a borrowed amount, in the collateral coin. */
const inCollateral = (pair: Pair, amount: Amount) =>
  decimal(amount).times(dollarsOf(pair.BorrowCollateral)).div(dollarsOf(pair.Collateral));

const total = <Item>(items: Item[], read: (item: Item) => BigNumber) =>
  items.reduce((sofar, item) => read(item).plus(sofar).toNumber(), 0);

const limitPrice = (market: Amount, rate: number) =>
  decimal(market).times(decimal(rate).div(100).plus(1)).dp(2, HALF_UP).toNumber();

const leverageOf = (rate?: Amount) => 1 / (Number(rate ?? Number.NaN) / 100 - 1);

const coinText = (record: OfTwoCoins, amount: Amount, decimals?: number) =>
  `${formatCollateralAmountDisplay(amount, decimals)} ${record.BorrowCollateral?.Symbol ?? ''}`;
const collateralText = (record: OfTwoCoins, amount: Amount, decimals?: number) =>
  `${formatCollateralAmountDisplay(amount, decimals)} ${record.Collateral?.Symbol ?? ''}`;
const priceText = (record: OfTwoCoins, price: Amount) =>
  `${formatMoneyByLocale(price)} ${record.Collateral?.Symbol ?? ''}`;
const rateText = (rate: Amount) => `${rate ?? 0}% APR`;

const getPairName = (record?: OfTwoCoins | null) =>
  `${record?.BorrowCollateral?.Symbol ?? ''}${record?.Collateral?.Symbol ?? ''}`;
const isTransferIn = ({ Type }: Movement) => Type === PAIR_MOVEMENT.TRANSFER_IN;
const usdBalance = 'USD balance';

/**
 * The figures and texts of short selling. Balances and other amounts of coins are units of 10^-8, prices are in dollars,
 * rates in percent.
 */
export const ShortSellingCalc = {
  /** How much more can be borrowed, in units: what is sold joins the collateral, which must still cover all that is owed. */
  calculateMaxBorrow(pair: Pair | undefined, collateralPrice: Amount, borrowPrice: Amount): number {
    const rate = ltv(pair?.LtvRate);
    const bound = decimal(pair?.BorrowBalance).times(decimal(borrowPrice)).times(rate);
    const free = decimal(pair?.CollateralBalance).times(decimal(collateralPrice)).minus(bound);
    return free.div(rate.minus(1)).div(decimal(borrowPrice)).toNumber();
  },

  /** The highest price at which somebody who owes already can order to short more. */
  calculateMaxPrice(pair: Pair): number {
    const { CollateralBalance, CollateralPendingBalance, BorrowBalance, BorrowPendingBalance, InterestBalance } = pair;
    const held = sum(CollateralBalance, CollateralPendingBalance ?? 0).div(COIN);
    const owed = sum(BorrowBalance, BorrowPendingBalance ?? 0, InterestBalance ?? 0).div(COIN);
    const rate = ltv(pair.LtvRate);
    const leastCollateral = decimal(pair.MinTradeValue).div(decimal(1).div(rate.minus(1)));
    return held.minus(leastCollateral).div(owed).div(rate).toNumber();
  },

  getMaxLimitPrice: (market: Amount, rate = Number.NaN): number => limitPrice(market, rate),
  getMinLimitPrice: (market: Amount, rate = Number.NaN): number => limitPrice(market, -rate),

  /** How many dollars can be shorted for each dollar of collateral. */
  calculateShortLTV: (pair?: { LtvRate?: Amount } | null): number => leverageOf(pair?.LtvRate),
  calculateShortBasicLTV: (order: Order): number => leverageOf(order.CollateralPair.LtvRate),

  /** What must back so many coins. */
  getCollateralRequired: (pair: Pair, collateralPrice: Amount, borrowPrice: Amount, coins: Amount): number =>
    decimalOrZero(coins)
      .times(decimal(borrowPrice))
      .div(decimal(collateralPrice))
      .times(ltv(pair.LtvRate).minus(1))
      .toNumber(),

  /** The coins that an amount of collateral can short. */
  calculateCryptoAmount: (pair: Pair, collateral: Amount, collateralPrice: Amount, borrowPrice: Amount): number =>
    decimalOrZero(convertStringNumber(collateral ?? 0) as Amount)
      .div(ltv(pair.LtvRate).minus(1))
      .times(decimal(collateralPrice))
      .div(decimal(borrowPrice))
      .dp(8, HALF_UP)
      .toNumber(),

  /** What an order of the simple mode would gain if it were closed at this price. */
  getCurrentPNL: (order: Order, price: Amount): number =>
    decimal(order.SoldCollateralAmount)
      .minus(sum(order.BorrowBalance, order.InterestBalance).times(decimal(price)))
      .div(COIN)
      .toNumber(),

  /** What a pair would gain: the server's figure, moved on from the coin's `Value` to the live price. */
  getPnL: (pair: Pair, price: Amount): number =>
    dollarsOf(pair.BorrowCollateral)
      .minus(decimal(price))
      .times(sum(pair.BorrowBalance, pair.InterestBalance))
      .plus(decimalOrZero(pair.PNLAmount ?? 0))
      .div(COIN)
      .toNumber(),

  getTotalCollateralBalance: (pairs: Pair[]): number =>
    total(pairs, (pair) => decimal(pair.CollateralBalance).times(dollarsOf(pair.Collateral))),
  getTotalDebt: (pairs: Pair[]): number => total(pairs, (pair) => inCollateral(pair, pair.BorrowBalance)),
  getTotalInterest: (pairs: Pair[]): number => total(pairs, (pair) => inCollateral(pair, pair.InterestBalance)),
  getTotalPNL: (orders: Order[]): number =>
    total(orders, (order) => decimal(order.PnlCollateralAmount).times(dollarsOf(order.Collateral))),
  getTotalPnLAmount: (pairs: Pair[]): number => total(pairs, (pair) => decimalOrZero(pair.PNLAmount ?? 0)),
  /** In whole dollars and cents, unlike the others. */
  getTotalShortSellingBalance: (pairs: Pair[]): number =>
    total(pairs, (pair) =>
      decimal(calculateAvailableBalanceShort(pair, pair.Collateral?.Value, pair.BorrowCollateral?.Value)),
    ),

  getPairName,
  getPairBasicName: getPairName,
  getPairIcon: (record?: OfTwoCoins | null): string | undefined => record?.BorrowCollateral?.IconURL,
  /** The borrowed coin's name among the live prices. */
  getPairStream: (record: OfTwoCoins): string => `${record.BorrowCollateral?.Symbol}USDT`,
  getMarketPrice: (price: Amount): string => `${formatMoneyByLocale(price)} USD`,
  getCreatedDate: formatLocaleDate,

  // Movements of a pair.
  getBorrowingAmount: (movement: Movement): string => coinText(movement, movement.BorrowCollateralAmount, 8),
  getPickPrice: (movement: Movement): string => priceText(movement, movement.RequestBorrowPrice),
  getFee: (movement: Movement): string => coinText(movement, movement.BorrowCollateralFeeAmount, 8),
  getSoldAmount: (movement: Movement): string => collateralText(movement, movement.CollateralAmount, 2),
  getBorrowingPrice: (movement: Movement): string => priceText(movement, movement.BorrowCollateralPrice),
  getInterest: (movement: Movement): string => coinText(movement, movement.InterestAmount, 8),
  getTotalRepayment(movement: Movement): string {
    const { BorrowCollateralAmount, InterestAmount, BorrowCollateralFeeAmount } = movement;
    const parts = [BorrowCollateralAmount, InterestAmount, BorrowCollateralFeeAmount];
    return coinText(movement, sum(...parts.map((part) => part ?? 0)), 8);
  },
  getTransferFrom: (movement: Movement): string => (isTransferIn(movement) ? usdBalance : getPairName(movement)),
  getTransferTo: (movement: Movement): string => (isTransferIn(movement) ? getPairName(movement) : usdBalance),
  getInterestRate: (movement: Movement): string => rateText(movement.CollateralUserPair?.CollateralPair?.InterestRate),

  // Orders of the simple mode.
  /** To the last digit, as on the bill that closes the order: a fee can be far below the fourth. */
  getBasicBorrowingAmount: (order: Order): string => coinText(order, order.BorrowAmount, 8),
  getBasicFee: (order: Order): string => coinText(order, order.BorrowFeeAmount, 8),
  getBasicPrice: (order: Order): string => priceText(order, order.RequestPrice),
  getStopPrice: (order: Order): string => priceText(order, order.StopPrice),
  getProfitPrice: (order?: Order | null): string =>
    Number(order?.ProfitPrice) ? priceText(order as Order, order?.ProfitPrice) : 'Unset',
  /** Without its sign: the colour says whether it is a loss. */
  getBasicPnLAmount: (order: Order): string =>
    collateralText(order, decimalOrZero(order.PnlCollateralAmount ?? 0).abs()),
  getCollateralAmount: (order: Order): string => collateralText(order, order.FiatCollateralAmount),
  getCollateralBalance: (order: Order): string => collateralText(order, order.CollateralBalance),
  getBasicInterest: (order: Order): string => coinText(order, order.InterestBalance, 8),
  getBasicInterestRate: (order: Order): string => rateText(order.CollateralPair.InterestRate),
  getCollateralRate: (order: Order): string => `${order.CollateralPer ?? 0}%`,
};
