import { knownAmount, knownRecords, numberOf, recordOf } from '../answers';
import { fetchTool } from '../fetchTool';
import { forOwner } from '../forOwner';
import type { Order, OtpHeaders } from '../sendOrder';
import { useShared } from '../useShared';
import type { HoldWithdrawDetail, SellAmountQuote, SellOrderRequest, SellQuestion } from './types';

export type * from './types';

const group = 'exchange-api/exchange/';

/** The codes of the second factor as headers: the last two are there only after an SMS. */
export const codeHeaders = (otp?: string, OTPToken?: string, OTPPhone?: string): OtpHeaders => ({
  otp,
  ...(OTPToken && { OTPToken }),
  ...(OTPPhone && { OTPPhone }),
});

const methodsUrl = `${group}sell-methods/`;
/** The ways to be paid that the platform offers in a country, in its order. */
async function getMethods(country: string | undefined): Promise<string[]> {
  const methods = await fetchTool.get(methodsUrl, { params: { country } });
  return Array.isArray(methods)
    ? methods.map((method) => method?.payment_type).filter((type) => typeof type === 'string')
    : [];
}

export const useSellMethods = (country: string | undefined) =>
  useShared(`${methodsUrl}?country=${country}`, () => getMethods(country));

/** What arrives, what it costs, and what may still leave today. Rejects what is no quote. */
async function getQuote(question: SellQuestion): Promise<SellAmountQuote> {
  const url = `${group}sell-amount/`;
  const params = { ...question, noneCacheUrl: Date.now() };
  const { fiat_amount, fee, limit } = recordOf(await fetchTool.get(url, { params }));
  return { fiat_amount: knownAmount(fiat_amount, url), fee: knownAmount(fee, url), limit: numberOf(limit) ?? null };
}

/** Cents that the custodian takes for paying out as many. */
async function getCustodianFee(Amount: number): Promise<number> {
  const url = 'api/reserve/calculate-fee';
  const answer = await fetchTool.post<unknown>(url, { Amount, ReserveType: 1, ReserveTransferType: 0 });
  return knownAmount(recordOf(answer).Result ?? answer, url);
}

/** Rejects when the amount, in cents, may not leave the balance now. */
const checkAmount = (body: { Amount: number; IsWithdrawFiat?: boolean; PlaidID?: number | string }) =>
  forOwner(() => fetchTool.post('api/reserve/check-valid-withdraw', body));

const holdsUrl = 'api/reserve/get-hold-withdraw-detail';
async function getHolds(PlaidID: number | string | null): Promise<HoldWithdrawDetail[]> {
  return knownRecords(await fetchTool.post(holdsUrl, { PlaidID }), holdsUrl);
}
/** The parts of the balance that can't leave yet, to a linked bank or in general. */
export const useHolds = (PlaidID: number | string | null = null) =>
  useShared(`${holdsUrl}?PlaidID=${PlaidID ?? ''}`, () => getHolds(PlaidID));

const orderOf = (data: SellOrderRequest): Order => ({ url: `${group}sell-orders/`, data });

/** Dollars on their way out. */
export const WithdrawServices = { getMethods, getQuote, getCustodianFee, checkAmount, orderOf };
