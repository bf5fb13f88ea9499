import { store, useAccount } from '../../store';
import type { ErrorRecord } from '../../utils';
import { HTTP_STATUS_403 } from '../codes';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import type { AchLimits, BankEntry, BuyOrder, DepositBankInstructions, DepositOffer, DepositRequest } from './types';

export type * from './types';

const group = 'exchange-api/exchange';
const orders = `${group}/buy-orders/`;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
const listOf = <Item>(value: unknown, isItem: (one: Record<string, unknown>) => boolean): Item[] =>
  Array.isArray(value) ? (value.filter((one) => isRecord(one) && isItem(one)) as Item[]) : [];
const hasKey = ({ key }: Record<string, unknown>) => typeof key === 'string';

/** The country that the device seems to be in. */
const country = () => (store.getState().account.infoLocation || undefined)?.country_code;

async function record<Answer>(url: string): Promise<Answer> {
  const answer = await fetchTool.get(url);
  if (!isRecord(answer) || 'Result' in answer) throw { url } satisfies ErrorRecord;
  return answer as Answer;
}

const methodsUrl = `${group}/public-buy-methods/`;
const getMethods = async (): Promise<DepositOffer[]> => {
  const offers = await fetchTool.get(methodsUrl, { params: { country: country() } });
  return listOf(offers, ({ payment_type }) => typeof payment_type === 'string');
};

const limitsUrl = 'api/reserve/get-remain-ach';
const getAchLimits = () => record<AchLimits>(limitsUrl);
/** What a linked bank may still send. */
export const useAchLimits = () => useShared(limitsUrl, getAchLimits);

/** The ways to pay that are open to customers where the device seems to be. */
export const useDepositMethods = () =>
  useShared(`${methodsUrl}?country=${useAccount('infoLocation')?.country_code}`, getMethods);

async function getOrder(id: number | string): Promise<BuyOrder> {
  const order = await record<BuyOrder>(`${orders}${id}/`);
  if (order.id === undefined) throw { url: orders } satisfies ErrorRecord;
  return order;
}

async function getInstructions(): Promise<DepositBankInstructions> {
  const { zelle, fiat } = await record<Record<string, unknown>>(`${group}/deposit-banks/`);
  const wire = isRecord(fiat) ? fiat.primetrust : undefined;
  return { zelle: listOf<BankEntry>(zelle, hasKey), fiat: { primetrust: listOf<BankEntry>(wire, hasKey) } };
}

/** The amounts of the transfers into which a deposit from a bank is split. */
async function getSplit(amount: number | string, term = 0): Promise<(number | string)[]> {
  const amounts = await fetchTool.get(`${group}/plaid-split/`, { params: { amount, term } });
  return Array.isArray(amounts) ? amounts : [];
}

/**
 * An order for dollars, to be sent by `useOrder`: asks for the price first. One order comes back, or a list of them for
 * transfers from a linked bank.
 */
const orderOf =
  ({ amount, payment_type, note }: DepositRequest, captcha: CaptchaHandle | null) =>
  async (): Promise<Order> => {
    const user_country = country();
    const params = { country: user_country, fiat_currency: 'USD', fiat_amount: amount, noneCacheUrl: Date.now() };
    const url = `${group}/buy-amount/`;
    const quote = await fetchTool.get(url, { params });
    if (!isRecord(quote) || !Number(quote.amount)) throw { url } satisfies ErrorRecord;
    return {
      url: orders,
      data: {
        amount: quote.amount,
        bank_country: 'US',
        fiat_amount: Number(amount),
        fiat_currency: 'USD',
        invest_amount: quote.amount,
        payment_type: quote.is_crypto === true ? 'crypto' : payment_type,
        term: 0,
        user_country,
        ...(note !== undefined && { note }),
      },
      captcha,
      isCaptchaRefused: ({ status }) => status === HTTP_STATUS_403,
    };
  };

/** Dollars on their way in. Every load rejects when it fails. */
export const DepositServices = { getMethods, getAchLimits, getOrder, getInstructions, getSplit, orderOf };
