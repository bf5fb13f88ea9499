import type { CollateralPairOrder, CollateralPairTransaction, PairInterest } from '../../tables';
import { type ErrorRecord, Utils } from '../../utils';
import { knownAmount, recordOf } from '../answers';
import { AuthServices, ownUrls } from '../auth';
import { HTTP_STATUS_403 } from '../codes';
import { type CoinID, type CollateralPair, CollateralService } from '../collateral';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { refresh, reload, useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import { readList, readOrder, readPair, readRecord, readTransaction } from './records';
import type {
  BorrowRequest,
  CloseOrderRequest,
  CreateOrderRequest,
  MarginRequest,
  PairPrices,
  RecallMarginRequest,
  RepayRequest,
  SellRequest,
} from './types';

export type * from './types';

const group = 'api/collateral-pairs/';
type Captcha = CaptchaHandle | null;
type Query = Record<string, unknown>;

/** Every pair with the customer's position in it, on real or on demo money. */
async function getPairs(isTrial: boolean): Promise<CollateralPair[]> {
  const pairs = await CollateralService.getCollateralPair({ trial: isTrial });
  return pairs.flatMap((pair) => readPair(pair) ?? []);
}

/** Dollars that can be put into positions; rejects when nobody can tell. */
async function getFunds(isTrial: boolean): Promise<number> {
  const url = `${group}trials`;
  const cents = isTrial
    ? recordOf(await fetchTool.get(url)).TrialBalance
    : await AuthServices.getAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false });
  return Number(Utils.formatAmount(knownAmount(cents, url)));
}

const coinBalanceUrl = (coin: CoinID) => `api/collateral-loan/collateral-balance/${coin}`;
/** What the customer has of a coin, in whole 10^-8; rejects when nobody can tell. */
async function getCoinBalance(coin: CoinID): Promise<number> {
  const url = coinBalanceUrl(coin);
  return knownAmount(recordOf(await fetchTool.get(url)).Balance, url);
}

/** Movements in pairs: `types` of `PAIR_MOVEMENT`, joined by commas. */
const getTransactions = async (isTrial: boolean, query: Query): Promise<CollateralPairTransaction[]> =>
  readList(await fetchTool.get(shortHistoryUrls.movements, { params: { ...query, trial: isTrial } }), readTransaction);

/** A movement as it is now; nothing when it is no longer what was asked for, such as an order that was carried out. */
const getTransaction = async (id: number, isTrial: boolean, query: Query) =>
  (await getTransactions(isTrial, { ...query, id }))[0];

const getInterest = async (isTrial: boolean, query?: Query): Promise<PairInterest[]> =>
  readList(
    await fetchTool.get(`${group}user-transactions-by-date`, { params: { types: 4, ...query, trial: isTrial } }),
    (row) => row as PairInterest,
  );

/** Orders of the simple mode: `status` of `PAIR_ORDER_STATUS`. */
const getOrders = async (isTrial: boolean, query: Query): Promise<CollateralPairOrder[]> =>
  readList(await fetchTool.get(shortHistoryUrls.orders, { params: { ...query, trial: isTrial } }), readOrder);

async function getOrder(id: number, isTrial: boolean): Promise<CollateralPairOrder> {
  const url = `${group}orders/info/${id}`;
  const order = readOrder(readRecord(await fetchTool.get(url, { params: { trial: isTrial } })));
  if (!order) throw { url } satisfies ErrorRecord;
  return order;
}

const post = (path: string, data: object | null, captcha: Captcha): Order => ({ url: group + path, data, captcha });
/** These refuse a captcha with the status alone. */
const postPrices = (path: string, data: object, captcha: Captcha): Order => ({
  ...post(path, data, captcha),
  isCaptchaRefused: (error) => error.status === HTTP_STATUS_403 || Utils.checkCaptchaInValid(error),
});

/**
 * Short selling, on real or on demo money. Questions reject when they can't be answered. What changes something is an
 * order, to be sent by `useOrder`. Amounts of coins are whole 10^-8, prices dollars.
 */
export const ShortSellingServices = {
  getPairs,
  getFunds,
  getTransactions,
  getTransaction,
  getInterest,
  getOrders,
  getOrder,

  // Positions in pairs.
  borrow: (data: BorrowRequest, captcha: Captcha) => post('borrow', data, captcha),
  /** By the customer's own coins. */
  repay: (data: RepayRequest, captcha: Captcha) => post('repay', data, captcha),
  /** By the pair's collateral. */
  sell: (data: SellRequest, captcha: Captcha) => post('sell', data, captcha),
  addMargin: (data: MarginRequest, captcha: Captcha) => post('convert-fiat2crypto-and-transfer', data, captcha),
  recallMargin: (data: RecallMarginRequest, captcha: Captcha) => post('recall-and-convert-crypto2fiat', data, captcha),
  setPrices: (pair: CoinID, Trial: boolean, prices: PairPrices, captcha: Captcha) =>
    postPrices('price', { CollateralPairID: pair, Trial, ...prices }, captcha),
  cancel: (transaction: number, captcha: Captcha) => post(`cancel/${transaction}`, null, captcha),

  // Orders of the simple mode.
  createOrder: (data: CreateOrderRequest, captcha: Captcha) => post('orders/create', data, captcha),
  topUpOrder: (order: number, CollateralAmount: number, captcha: Captcha) =>
    post(`orders/top-up/${order}`, { CollateralAmount }, captcha),
  recallOrder: (order: number, data: PairPrices & { CollateralAmount: number }, captcha: Captcha) =>
    post(`orders/recall/${order}`, data, captcha),
  setOrderPrices: (order: number, prices: PairPrices, captcha: Captcha) =>
    postPrices(`orders/price/${order}`, prices, captcha),
  closeOrder: (order: number, data: CloseOrderRequest, captcha: Captcha) => post(`orders/sell/${order}`, data, captcha),
};

/** Interest grows and limits are met while somebody looks elsewhere. */
export const refreshShorts = () => refresh(group);
/** A position was closed, by the customer or by its limits. */
export const reloadShorts = () => reload(group);
/** Where the lists of the past are asked for: of positions in pairs, and of orders of the simple mode. */
export const shortHistoryUrls = { movements: `${group}user-transactions`, orders: `${group}orders/list` };
/** The first orders of the simple mode in one of their states. */
export const useShortOrders = (isTrial: boolean, status: number) =>
  useShared(`${shortHistoryUrls.orders}?status=${status}&trial=${isTrial}`, () =>
    getOrders(isTrial, { status, limit: 100, page: 1 }),
  );

/** The pairs of a mode: after a switch nothing of the other one is left, and its late answers are dropped. */
export const usePairs = (isTrial: boolean) =>
  useShared(`${group}pairs?trial=${isTrial} ${group}users?trial=${isTrial}`, () => getPairs(isTrial));
/** The dollars of a mode that can be put into positions. */
export const useFunds = (isTrial: boolean) =>
  useShared(isTrial ? `${group}trials` : ownUrls.availableWithdraw, () => getFunds(isTrial));

/** An order of the simple mode, as it is now. */
export const useShortOrder = (id: number, isTrial: boolean) =>
  useShared(`${group}orders/info/${id}?trial=${isTrial}`, () => getOrder(id, isTrial));
/** A movement of a pair; null once it is no longer what was asked for. */
export const useShortMovement = (id: number, isTrial: boolean, query: { types: string; status?: number }) =>
  useShared(
    `${group}user-transactions?id=${id}&trial=${isTrial}&types=${query.types}&status=${query.status ?? ''}`,
    async () => (await getTransaction(id, isTrial, query)) ?? null,
  );
/** The customer's own coins, with which a position can be repaid. */
export const useCoinBalance = (coin: CoinID | undefined) =>
  useShared(coin === undefined ? undefined : coinBalanceUrl(coin), () => getCoinBalance(coin as CoinID));
