import BigNumber from 'bignumber.js';
import { Utils } from '../../utils';
import { amountOf, amountOrNone, knownRecords, numberOf } from '../answers';
import { ownUrls } from '../auth';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { refresh, useShared } from '../useShared';
import type {
  Collateral,
  CollateralBalance,
  CollateralBalanceItem,
  CollateralFlex,
  CollateralPair,
  CollateralUserPair,
} from './types';

export { CoinDepositServices, useExchangeCurrencies } from './deposits';
export type * from './types';

const coinsUrl = 'api/collateral-loan/all-collaterals';
const balancesUrl = ownUrls.collateralBalance;
const securitiesUrl = 'api/collateral-loan/collaterals';

type Query = Record<string, unknown>;

/** A list, or the failure of whoever needs one. */
async function list<Item extends object>(url: string, params?: Query): Promise<Item[]> {
  return knownRecords<Item>(await fetchTool.get(url, { params }), url);
}

const orNothing = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> => answer.catch(() => undefined);
const orEmpty = <Item>(answer: Promise<Item[]>): Promise<Item[]> => answer.catch(() => []);

/** Larger first; what has no number comes last, and equal ones keep their places. */
const byNumber =
  <Item>(read: (item: Item) => number | undefined) =>
  (one: Item, other: Item) => {
    const [a = Number.NEGATIVE_INFINITY, b = Number.NEGATIVE_INFINITY] = [read(one), read(other)].map(numberOf);
    return a === b ? 0 : b - a;
  };

function join(coin: Collateral, balances: CollateralBalanceItem[]): CollateralBalance {
  const item = balances.find((one) => one.ID === coin.ID);
  return {
    ...coin,
    // Who isn't told of a coin has none of it.
    Balance: item ? amountOf(item.Balance) : 0,
    HoldingBalance: amountOrNone(item?.HoldingBalance),
    SmallBalance: amountOrNone(item?.SmallBalance),
    ExchangeRate: item?.ExchangeRate || coin.Value || 0,
    Collateral: item?.Collateral,
    CanTopUp: item?.CanTopUp,
    CanWithdraw: item?.CanWithdraw,
  };
}

/** The joined coin with the way in which its interest is paid. */
function joinFlex(coin: Collateral, balances: CollateralBalanceItem[]): CollateralBalance {
  const item = balances.find((one) => one.ID === coin.ID);
  const payCoin = item?.PayCollateral ?? item?.Collateral ?? coin;
  const flex: CollateralFlex | undefined = coin.CollateralFlexs?.find((one) => one.PayCollateralID === payCoin.ID);
  return { ...join(coin, balances), PayCollateral: item?.PayCollateral, CollateralFlex: flex };
}

const usdOf = ({ Balance, ExchangeRate }: CollateralBalance) =>
  new BigNumber(Balance || 1)
    .div(1e8)
    .times(ExchangeRate || 1)
    .toNumber();

/** The coins that can be had; none when the list can't. */
const getListCollateral = (url = coinsUrl, params?: Query) => orEmpty(list<Collateral>(url, params));

/** What the customer holds; rejects when that can't be told. */
const loadCollateralBalance = (params?: Query) => list<CollateralBalanceItem>(balancesUrl, params);
/** The same for screens, which all show the latest one. */
export const useCollateralBalance = () => useShared(balancesUrl, () => loadCollateralBalance());
/** What the customer holds; nothing when that can't be told. */
const getCollateralBalance = () => orEmpty(loadCollateralBalance());

/** Every coin with its balance: the most valuable first, then those without any by name. */
function joinAll(coins: Collateral[], balances: CollateralBalanceItem[], appendBalanceOnly = true) {
  const joined = coins.map((coin) => {
    const one = joinFlex(coin, balances);
    return { ...one, UsdBalance: usdOf(one) };
  });
  const unlisted = balances
    .filter((item) => !coins.some((coin) => coin.ID === item.ID))
    .map((item) => ({ ...item, IconURL: item.Collateral?.IconURL }) as CollateralBalance);
  const all = appendBalanceOnly ? [...joined, ...unlisted] : joined;
  return [
    ...all.filter((one) => one.Balance > 0).sort(byNumber((one) => one.UsdBalance)),
    ...all.filter((one) => one.Balance === 0 || Number.isNaN(one.Balance)).sort(Utils.bySymbol),
  ];
}

/** The same with whatever can be had: nothing tells then that a zero is none. */
async function getCollaterals(url?: string, params?: Query, appendBalanceOnly?: boolean): Promise<CollateralBalance[]> {
  const [coins, balances] = await Promise.all([getListCollateral(url, params), getCollateralBalance()]);
  try {
    return joinAll(coins, balances, appendBalanceOnly);
  } catch {
    return [];
  }
}

/** The same; rejects when either half can't be had. */
async function loadCollaterals(): Promise<CollateralBalance[]> {
  return joinAll(...(await Promise.all([list<Collateral>(coinsUrl), loadCollateralBalance()])));
}

/** Only the coins that can secure loans; rejects like the others. */
async function loadSecurities(): Promise<CollateralBalance[]> {
  const coins = list<Collateral>(securitiesUrl);
  return joinAll(...(await Promise.all([coins, loadCollateralBalance()])), false);
}

/** The coins that earn flexible interest, held ones first; rejects when either list can't be had. */
async function getCryptoLend(): Promise<CollateralBalance[]> {
  const params = { flexEnabled: true };
  const [coins, balances] = await Promise.all([list<Collateral>(coinsUrl, params), loadCollateralBalance(params)]);
  const joined = coins.map((coin) => joinFlex(coin, balances));
  return [
    ...joined.filter((one) => one.Balance !== 0),
    ...joined.filter((one) => one.Balance === 0).sort(Utils.bySymbol),
  ];
}

/** The coins that can secure a loan, the largest balance first; rejects when they can't be had. */
async function getBorrowCollaterals(): Promise<CollateralBalance[]> {
  const [coins, balances] = await Promise.all([
    list<Collateral>(securitiesUrl, { excludes: 'QOX' }),
    loadCollateralBalance({ flexEnabled: true }),
  ]);
  return coins.map((coin) => join(coin, balances)).sort(byNumber((one) => one.Balance));
}

/** Cents that can still be borrowed on the credit line. */
const getCreditBalance = () => orNothing(fetchTool.get<number>('api/collateral-loan/collateral-credit/available'));

export const coinPricesUrl = 'api/collateral-loan/collateral-price';
/** Dollars per coin, by ticker. */
const getCollateralPrice = (symbols: string[]) =>
  orNothing(fetchTool.get<Record<string, number>>(coinPricesUrl, { params: { symbol: symbols.join() } }));

const pairsUrl = 'api/collateral-pairs/pairs';
const getPairs = (params?: Query) => orNothing(list<CollateralPair>(pairsUrl, params));

/** The short-selling pairs with the customer's positions; rejects when either can't be had. */
async function getCollateralPair(params?: Query): Promise<CollateralPair[]> {
  const [pairs, positions] = await Promise.all([
    list<CollateralPair>(pairsUrl, params),
    fetchTool.get<CollateralUserPair[] | null>('api/collateral-pairs/users', { params }),
  ]);
  const mine = Array.isArray(positions) ? positions : [];
  return pairs
    .map((pair) => {
      const position = mine.find((one) => one.CollateralPairID === pair.ID);
      return {
        ...pair,
        // Without a position, or before it is paid for, there is nothing in it.
        CollateralBalance: amountOrNone(position?.CollateralBalance),
        BorrowBalance: amountOrNone(position?.BorrowBalance),
        InterestBalance: amountOrNone(position?.InterestBalance),
        ProfitPrice: position?.ProfitPrice,
        StopPrice: position?.StopPrice,
        CollateralPer: position?.CollateralPer,
        PNLAmount: position?.PNLAmount,
        MaxOpenBorrowTransaction: position?.MaxOpenBorrowTransaction,
        MinOpenBorrowTransaction: position?.MinOpenBorrowTransaction,
        CollateralPendingBalance: position?.CollateralPendingBalance,
        BorrowPendingBalance: position?.BorrowPendingBalance,
      };
    })
    .sort(byNumber((pair) => pair.Balance));
}

/** Has the interest of a coin paid so from now on. */
const payInterestBy = ({ CollateralID, PayCollateralID }: CollateralFlex): Order => ({
  url: 'api/collateral-loan/collateral-address',
  params: { collateralId: CollateralID, payCollateralID: PayCollateralID },
  changes: [balancesUrl],
});

/** The customer's coins, their prices and the short-selling pairs. */
export const CollateralService = {
  getListCollateral,
  loadCollateralBalance,
  getCollateralBalance,
  getCollaterals,
  loadCollaterals,
  getCryptoLend,
  getBorrowCollaterals,
  getCreditBalance,
  getCollateralPrice,
  getPairs,
  getCollateralPair,
  payInterestBy,
};

/** Every coin with what the customer holds of it. */
export const useCoins = () => useShared(`${balancesUrl} of ${coinsUrl}`, loadCollaterals);
/** The coins that can secure a loan. */
export const useBorrowCollaterals = () => useShared(`${balancesUrl} of ${securitiesUrl}`, getBorrowCollaterals);
/** The same, with those that the customer has none of. */
export const useSecurities = () => useShared(`${balancesUrl} of all ${securitiesUrl}`, loadSecurities);
/** Whoever looks at balances again is shown those of now. */
export const refreshBalances = () => refresh(balancesUrl);
/** Every coin that can earn flexible interest; none when they can't be had. */
export const useFlexCoins = () =>
  useShared(`${coinsUrl}?flexEnabled=true`, () => getListCollateral(coinsUrl, { flexEnabled: true }));
/** The same with what the customer holds of them. */
export const useLentCoins = () => useShared(`${balancesUrl}?flexEnabled=true`, getCryptoLend);
