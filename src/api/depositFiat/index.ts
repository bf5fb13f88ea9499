import { store, useAccount } from '../../store';
import type { ErrorRecord } from '../../utils';
import { UNKNOWN } from '../../utils/decimal';
import { type Fields, isRecord, knownAmount, numberOf, recordOf, recordsOf } from '../answers';
import { HTTP_STATUS_403 } from '../codes';
import { fetchTool } from '../fetchTool';
import { type ChosenFile, fileOrder } from '../fileOrder';
import type { Order } from '../sendOrder';
import { useLoad } from '../useLoad';
import { useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import type {
  AchLimits,
  AchOrderResult,
  BankEntry,
  BuyOrder,
  DepositBankInstructions,
  DepositOffer,
  DepositRequest,
} from './types';

export type * from './types';

const group = 'exchange-api/exchange';
const orders = `${group}/buy-orders/`;

const listOf = <Item>(value: unknown, isItem: (one: Fields) => boolean): Item[] =>
  recordsOf(value).filter(isItem) as Item[];
const hasKey = ({ key }: Fields) => typeof key === 'string';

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
async function getAchLimits(): Promise<AchLimits> {
  const limits = await record<Fields>(limitsUrl);
  return {
    MaxPendingTx: knownAmount(limits.MaxPendingTx, limitsUrl),
    RemainTx: knownAmount(limits.RemainTx, limitsUrl),
    TotalAchTx: numberOf(limits.TotalAchTx),
    RemainInstantCredit: numberOf(limits.RemainInstantCredit),
  };
}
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
  const { zelle, fiat } = await record<Fields>(`${group}/deposit-banks/`);
  return {
    zelle: listOf<BankEntry>(zelle, hasKey),
    fiat: { primetrust: listOf<BankEntry>(recordOf(fiat).primetrust, hasKey) },
  };
}

/** The amounts of the transfers into which a deposit from a bank is split. */
async function getSplit(amount: number | string, term = 0): Promise<(number | string)[]> {
  const amounts = await fetchTool.get(`${group}/plaid-split/`, { params: { amount, term } });
  return Array.isArray(amounts) ? amounts : [];
}

export const useDepositSplit = (amount: number | string, term?: number) =>
  useLoad(`split ${amount} ${term}`, () => getSplit(amount, term));

/** What beginners are asked before money is taken from their bank. */
async function getAchQuiz() {
  // `Result` is the place of the right answer.
  const questions = await fetchTool.get<Fields[]>('api/plaid/quiz');
  if (!Array.isArray(questions)) return [];
  return questions.flatMap(({ Question, Answers, Result }, questionIndex) => {
    const data = Array.isArray(Answers) ? Answers.map(String) : [];
    const resultIndex = Number(Result);
    // A question without a right answer can't be passed.
    return data[resultIndex] === undefined ? [] : { title: String(Question), data, resultIndex, questionIndex };
  });
}
export const useAchQuiz = () => useLoad('quiz', getAchQuiz);

const getCreditScore = async () => (await fetchTool.get<{ Score?: number }>('reserve/get-credit-score'))?.Score ?? 0;
/** The customer's points for transfers that went well. */
export const useCreditScore = () => useLoad('score', getCreditScore);

async function getMaxTermRate(): Promise<number | string> {
  const url = 'api/system/content-variable?keys=max_term_rate';
  return (await fetchTool.get<{ max_term_rate?: number | string }>(url))?.max_term_rate ?? UNKNOWN;
}
export const useMaxTermRate = () => useLoad('maxTermRate', getMaxTermRate);

/** The statement without which a transfer that looks risky doesn't go on. */
const handInStatement = (
  { plaid_detail }: { plaid_detail: AchOrderResult },
  file: ChosenFile,
  captcha: CaptchaHandle | null,
) => fileOrder(`api/reserve/ach-risk/upload/${plaid_detail.detail?.LogID}`, file, captcha);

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
export const DepositServices = { getMethods, getAchLimits, getOrder, getInstructions, handInStatement, orderOf };
