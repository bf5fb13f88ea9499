import { store, type UserProfile } from '../../store';
import {
  ORDER_STATUS_BORROWED,
  ORDER_STATUS_CLOSING,
  ORDER_STATUS_CREATED,
  ORDER_STATUS_DONE,
  ORDER_STATUS_ENDED,
} from '../../tables';
import type { ErrorRecord } from '../../utils';
import { amountOrNone, knownAmount, knownRecord, recordOf } from '../answers';
import { ownUrls } from '../auth';
import { HTTP_STATUS_404 } from '../codes';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { askShared, refresh, reload, useShared } from '../useShared';
import type { CaptchaHandle, Retries } from '../withCaptcha';
import { readFuturesCoin, readFuturesOrder } from './records';
import type { CryptoFutureOrder, CryptoFutureSetting, FuturesSummary, NewFuturesOrder } from './types';

export { readFuturesCoin, readFuturesOrder } from './records';
export type * from './types';

const group = 'crypto-future-api';
const coinsUrl = `${group}/public/settings`;
const demoUrl = `${group}/trial/users`;
const ordersUrl = `${group}/orders/`;
const orderUrl = (id: number | string) => `${ordersUrl}${encodeURIComponent(id)}/info`;

/** An answer that is none, such as a page of a proxy, is a failure. */
const ask = async (url: string, params?: object) => knownRecord(await fetchTool.get(url, { params }), url);
const isSomething = <Item>(item: Item | undefined): item is Item => item !== undefined;
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

async function getCoins(): Promise<CryptoFutureSetting[]> {
  const { result } = await ask(coinsUrl);
  return listOf(result).map(readFuturesCoin).filter(isSomething);
}

/** Dollars to practise with. */
async function getDemoBalance(): Promise<number> {
  const { result } = await ask(demoUrl);
  return knownAmount(recordOf(result).trial_balance, demoUrl);
}

async function getSummary(trial: boolean): Promise<FuturesSummary> {
  const answer = await ask(`${ordersUrl}summary`, { trial });
  const { pnl_amount, order_amount } = recordOf(answer.result ?? answer);
  return { pnl_amount: amountOrNone(pnl_amount), order_amount: amountOrNone(order_amount) };
}

/** Which orders: of one kind of money, in one of these states. */
interface OrdersQuery {
  status: string;
  trial: boolean;
  page?: number;
  limit?: number;
}
async function getOrders(query: OrdersQuery): Promise<{ orders: CryptoFutureOrder[]; count: number }> {
  const { result, count } = await ask(ordersUrl, query);
  return { orders: listOf(result).map(readFuturesOrder).filter(isSomething), count: Number(count) || 0 };
}

async function getOrder(id: number | string): Promise<CryptoFutureOrder> {
  const url = orderUrl(id);
  const { result } = await ask(url);
  const order = readFuturesOrder(result);
  if (!order) throw { url, data: result } satisfies ErrorRecord;
  return order;
}

/** Those that run; `withNew` adds those that are only just being opened. */
const RUNNING = ORDER_STATUS_BORROWED;
const RUNNING_AND_NEW = [ORDER_STATUS_CREATED, ORDER_STATUS_BORROWED].join();
/** Those that are over, or nearly. */
const FINISHED = [ORDER_STATUS_DONE, ORDER_STATUS_ENDED, ORDER_STATUS_CLOSING].join();

/** Everybody who shows the same mode shares its answers; those of the other mode never stand in their place. */
const inMode = (url: string, trial: boolean) => `${url}?trial=${trial}`;

export const useFuturesCoins = () => useShared(coinsUrl, getCoins);
/** Asked for only while somebody practises. */
export const useDemoBalance = (trial: boolean) => useShared(trial ? demoUrl : undefined, getDemoBalance);
export const useFuturesSummary = (trial: boolean) =>
  useShared(inMode(`${ordersUrl}summary`, trial), () => getSummary(trial));
/** The subject of the running orders, and how they are asked for. */
const runningOf = (trial: boolean, withNew: boolean) => {
  const status = withNew ? RUNNING_AND_NEW : RUNNING;
  const load = async () => (await getOrders({ status, trial })).orders;
  return [`${inMode(ordersUrl, trial)}&status=${status}`, load] as const;
};
export const useRunningFutures = (trial: boolean, withNew = false) => useShared(...runningOf(trial, withNew));
/** What runs at this very moment. */
export const askRunningFutures = (trial: boolean, withNew = false) => askShared(...runningOf(trial, withNew));

/** The positions that are over, the newest first: where they are listed, and how a page is asked for. */
export const finishedFutures = (trial: boolean) => ({
  url: `${inMode(ordersUrl, trial)}&status=${FINISHED}`,
  ask: (page: number, limit: number) => getOrders({ status: FINISHED, trial, page, limit }),
});

/** Limits are met while somebody looks elsewhere. */
export const refreshFutures = () => refresh(`${group}/`);
export const reloadFutures = () => reload(`${group}/`);
/** A position has begun or ended: its money moves too. */
export const reloadFuturesAndMoney = () => reload(group, ownUrls.profileInterest, ownUrls.availableWithdraw);

/** Nothing where this customer has no such order. */
async function findOrder(id: number | string): Promise<CryptoFutureOrder | null> {
  try {
    return await getOrder(id);
  } catch (failure) {
    if ((failure as ErrorRecord).status === HTTP_STATUS_404) return null;
    throw failure;
  }
}
/** One order: whoever changes it is shown what became of it. */
export const useFuturesOrder = (id: number | string | undefined) =>
  useShared(id === undefined ? undefined : orderUrl(id), () => findOrder(id ?? ''));

/** Demo money is no part of any balance: only futures answer differently then. */
const changesOf = (trial: boolean) => (trial ? { changes: [group] } : {});

/**
 * Stakes on the next move of a coin's price. Questions reject when they can't be answered. What changes something is an
 * order, to be sent by `useOrder` or `sendOrder`.
 */
export const CryptoFuturesServices = {
  getOrder,
  place: (data: NewFuturesOrder, captcha: CaptchaHandle | null, retries?: Retries): Order => ({
    url: ordersUrl,
    data,
    captcha,
    retries,
    ...changesOf(data.trial),
  }),
  /** Answers with `{ result: order }`. */
  end: (id: number | string, captcha: CaptchaHandle | null, retries?: Retries): Order => ({
    url: `${ordersUrl}${encodeURIComponent(id)}/end`,
    data: {},
    captcha,
    retries,
  }),
};

/** Whether the signed-in customer may trade futures: Americans and Vietnamese only as a company of a certain kind. */
export function checkShowFutures(): boolean {
  const profile: Partial<UserProfile> = store.getState().account.userProfile || {};
  const { TaxCountry, AccountType } = profile;
  return Boolean(TaxCountry) && (!['US', 'VN'].includes(String(TaxCountry)) || AccountType === 2);
}
