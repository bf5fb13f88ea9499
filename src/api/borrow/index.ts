import { LoanHistoryFilter, loanHistoryRoutes } from '../../tables';
import { type ErrorRecord, Utils } from '../../utils';
import { knownAmount, knownRecords, recordOf, textOf } from '../answers';
import { AuthServices, ownUrls } from '../auth';
import { BLOCK_RECALL_ERROR } from '../codes';
import type { CoinID, Collateral } from '../collateral';
import { fetchTool } from '../fetchTool';
import { type TermSetting, termSettingsUrl } from '../invest';
import { errorRecordOf, type Order } from '../sendOrder';
import { refresh, reload, useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import {
  readCreditSummary,
  readIsolatedCollaterals,
  readIsolatedSummary,
  readLoan,
  readLoans,
  readPayInfo,
  readRecallInfo,
  readTopupInfo,
} from './records';
import type {
  CollateralLoan,
  CollateralLoanCreate,
  RefereeFirstBorrow,
  ReserveBorrowCoin,
  TermDepositReserve,
  TopupAddress,
  TopupInfo,
} from './types';

export { loanAmountOf, loanStatusName, matchedStatusName, readCreatedLoan, readLoans } from './records';
export type * from './types';

const group = 'api/collateral-loan';
const creditLine = `${group}/collateral-credit`;
const matched = `${group}/matched`;
const payInfoUrl = (match: ID) => `${matched}/pay/${match}`;
type ID = number | string;

async function list<Item extends object>(url: string, params?: object): Promise<Item[]> {
  return knownRecords<Item>(await fetchTool.get(url, { params }), url);
}

/** A bare number; 0 is an answer too. */
async function number(url: string): Promise<number> {
  return knownAmount(await fetchTool.get(url), url);
}

const coinsUrl = 'api/system/reserve-borrow-coins';
const termsUrl = 'saving-api/saving/term-deposit-reserves/';
const availableUrl = `${creditLine}/available`;
const summaryUrl = `${creditLine}/summary`;
const isolatedUrl = `${group}/collateral-isolated/summary`;

/** The coins that a loan can buy: those whose price is known. */
async function getReserveCoins(): Promise<ReserveBorrowCoin[]> {
  const coins = await list<ReserveBorrowCoin>(coinsUrl, { is_exchange: true });
  return coins.filter(({ Symbol: symbol, Collateral: coin }) => symbol && Number(coin?.Value) > 0);
}

async function getTerms(): Promise<TermDepositReserve[]> {
  const terms = await list<TermDepositReserve>(termsUrl);
  return terms.map((term) => ({ ...term, term_days: term.terms * 30 }));
}

/** The coins that can secure a loan: all of them, or without some, as "?excludes=QOX". */
export const useLoanCollaterals = (query = '') =>
  useShared(`${group}/collaterals${query}`, () => list<Collateral>(`${group}/collaterals${query}`));

/** Where a coin arrives that is sent as collateral; some must be announced first. */
async function getTopupAddress(coin: CoinID): Promise<TopupAddress> {
  const url = `${group}/collateral-address`;
  const answer = await fetchTool.post<TopupAddress | null>(url, undefined, { params: { type: coin } });
  if (!answer?.Symbol) throw { url, data: answer } satisfies ErrorRecord;
  return answer;
}

const exchangeTermsUrl = `${termSettingsUrl}?is_exchange=true`;
/** Terms and rates for buying a coin on credit. */
export const useExchangeTerms = () => useShared(exchangeTermsUrl, () => list<TermSetting>(exchangeTermsUrl));

/** Cents that can still be borrowed on the credit line; rejects when nobody can tell. */
const getAvailableCredit = () => number(availableUrl);
const getCreditSummary = async () => readCreditSummary(await fetchTool.get(summaryUrl));
const getIsolatedSummary = async () => readIsolatedSummary(await fetchTool.get(isolatedUrl));

export const useReserveCoins = () => useShared(coinsUrl, getReserveCoins);
export const useBorrowTerms = () => useShared(termsUrl, getTerms);
export const useAvailableCredit = () => useShared(availableUrl, getAvailableCredit);
export const useCreditSummary = (isWanted = true) => useShared(isWanted ? summaryUrl : undefined, getCreditSummary);
export const useIsolatedSummary = (isWanted = true) =>
  useShared(isWanted ? isolatedUrl : undefined, getIsolatedSummary);

const firstBorrowUrl = `${group}/check-referee-first-borrow`;
/** What the invitation of a friend gives, if anything. */
export const useFirstBorrow = () =>
  useShared(firstBorrowUrl, () => fetchTool.get<RefereeFirstBorrow | null>(firstBorrowUrl));

/** Where a coin arrives that is to secure loans; nothing when it has no address. */
const getCollateralAddress = async (type: CoinID) =>
  textOf(recordOf(await fetchTool.post(`${group}/collateral-address`, undefined, { params: { type } })).Address);

/** A page of loans: their address says which. */
const getLoans = async (url: string, params?: object) => {
  const answer = await fetchTool.get<{ Result?: unknown } | unknown[] | null>(url, { params });
  return readLoans(Array.isArray(answer) ? answer : answer?.Result);
};
const loanUrl = (loan: ID) => `${group}/detail/${loan}`;
const getLoan = async (loan: ID) => readLoan(await fetchTool.get(loanUrl(loan)));
/** One loan: whoever changes it is shown what became of it. */
export const useLoan = (loan: ID) => useShared(loanUrl(loan), () => getLoan(loan));

/** Loans that bought a coin, all of them in one page. */
export const creditHistoryUrl = (statuses: number[]) =>
  `${group}/history?limit=10000&type=1&status=${encodeURIComponent(statuses.join(', '))}`;
const activeLoansUrl = loanHistoryRoutes.find(({ key }) => key === LoanHistoryFilter.ACTIVE)?.url;
const isolatedLoansUrl = `${activeLoansUrl}&page=1&limit=100&isolated=true`;
/** The loans that run and have a collateral of their own. */
export const useIsolatedLoans = (isWanted: boolean) =>
  useShared(isWanted ? isolatedLoansUrl : undefined, () => getLoans(isolatedLoansUrl));

/** Lenders are found and prices move while somebody looks elsewhere. */
export const refreshLoans = () => refresh(`${group}/`);
export const reloadLoans = () => reload(`${group}/`);

/** How many loans are in each state, by its name. */
const getLoanCounts = (type: number) =>
  fetchTool.get<Partial<Record<string, { Count?: number; LastUpdated?: string }>> | null>(`${group}/summary/`, {
    params: { type },
  });

const create = (data: CollateralLoanCreate, captcha?: CaptchaHandle | null): Order => ({
  url: `${group}/create`,
  data,
  captcha,
});
const post = (url: string, data?: object): Order => ({ url, data });

/**
 * Loans against coins. Questions reject when they can't be answered. What changes something is an order, to be sent by
 * `useOrder` or `sendOrder`. Amounts of coins are whole 10^-8.
 */
export const BorrowServices = {
  getReserveCoins,
  getTerms,
  getTopupAddress,
  getAvailableCredit,
  getCreditSummary,
  getIsolatedSummary,
  getCollateralAddress,
  create,

  getLoans,
  getLoan,
  getLoanCounts,
  cancel: (loan: ID) => post(`${group}/cancel/${loan}`),
  remove: (loan: ID): Order => ({ url: `${group}/delete/${loan}`, method: 'DELETE' }),
  setAutoTopup: (loan: ID, isAutoTopup: boolean): Order => ({
    url: `${group}/auto-topup/${loan}`,
    method: 'PUT',
    params: { isAutoTopup },
  }),
  cancelPurchase: (purchase: ID) => post(`${group}/exchange/cancel/${purchase}`),
  /** STAR lowers the rate. */
  redeem: (loan: ID, amount: number) => post(`${group}/reward-redeem/${loan}`, { amount }),

  setLineAutoTopup: (Enabled: boolean) => post(`${creditLine}/auto-topup`, { Enabled }),
  getLineTopup: async (coin: CoinID) => readTopupInfo(await fetchTool.get(`${creditLine}/topup/${coin}`)),
  topupLine: (coin: CoinID, Amount: number) => post(`${creditLine}/topup/${coin}`, { Amount }),
  /** The most that can be taken back of a coin. */
  getLineRecall: (coin: CoinID) => number(`${creditLine}/recall/${coin}`),
  recallLine: (coin: CoinID, Amount: number) => post(`${creditLine}/recall/${coin}`, { Amount }),

  getIsolation: async (match: ID) => readIsolatedCollaterals(await fetchTool.get(`${matched}/isolated/${match}`)),
  isolate: (match: ID, CollateralID: CoinID, Amount: number) =>
    post(`${matched}/isolated/${match}`, { CollateralID, Amount }),
  getTopup: async (match: ID) => readTopupInfo(await fetchTool.get(`${matched}/topup/${match}`)),
  topup: (match: ID, Amount: number) => post(`${matched}/topup/${match}`, { Amount }),
  getRecall: async (match: ID) => readRecallInfo(await fetchTool.get(`${matched}/recall/${match}`)),
  recall: (match: ID, Amount: number) => post(`${matched}/recall/${match}`, { Amount }),
  getPayInfo: async (match: ID) => readPayInfo(await fetchTool.get(payInfoUrl(match))),
  pay: (match: ID, payMethod: number) => post(`${matched}/pay/${match}`, { payMethod }),
  setMatchAutoTopup: (match: ID, Enabled: boolean): Order => ({
    url: `${matched}/isolated-auto-topup/${match}`,
    method: 'PUT',
    data: { Enabled },
  }),
};

const matchOf = (loan: CollateralLoan, id: ID) => loan.CollateralLoanMatcheds.find(({ ID }) => ID === id);
/** What has to be paid for a match, since when, and the dollars that are there for it. */
export const useLoanBill = (loan: CollateralLoan, id: number) =>
  useShared(`${ownUrls.availableWithdraw} ${payInfoUrl(id)}`, async () => {
    const [info, balance] = await Promise.all([
      BorrowServices.getPayInfo(id),
      AuthServices.getAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false }),
    ]);
    const match = matchOf(loan, id) ?? matchOf(await getLoan(loan.ID), id);
    if (!match) throw { data: loan };
    return { info, balance, payAt: match.PayAt };
  });

/** What a match can be topped up with: the coins for it may come while somebody is away. */
export const useMatchTopup = (match: ID) =>
  useShared(`${ownUrls.collateralBalance} topup/match/${match}`, () => BorrowServices.getTopup(match));
/** What a match can be given as its own: it changes with the collateral, and with the prices. */
export const useIsolation = (match: ID) =>
  useShared(`${ownUrls.collateralBalance} isolated/${match}`, () => BorrowServices.getIsolation(match));

interface LineLimit {
  /** In units of 10^-8. */
  most: number;
  info?: TopupInfo;
  /** Nobody can take this coin back for now. */
  isBlocked?: boolean;
}
const nothingToRecall = -9032;

async function getLineLimit(coin: CoinID, isTopUp: boolean): Promise<LineLimit> {
  if (isTopUp) {
    const info = await BorrowServices.getLineTopup(coin);
    return { most: info.MaxCollateral, info };
  }
  try {
    return { most: await BorrowServices.getLineRecall(coin) };
  } catch (failure) {
    const code = Utils.getErrorResponseCode(errorRecordOf(failure));
    if (code === nothingToRecall) return { most: 0 };
    if (code === BLOCK_RECALL_ERROR) return { most: 0, isBlocked: true };
    throw failure;
  }
}
/** How much of a coin can be moved to the collateral, or back. More of it may come while somebody is away. */
export const useLineLimit = (coin: CoinID | undefined, isTopUp: boolean) =>
  useShared(
    coin === undefined ? undefined : `${ownUrls.collateralBalance} ${isTopUp ? 'topup' : 'recall'}/${coin}`,
    async () => (coin === undefined ? undefined : getLineLimit(coin, isTopUp)),
  );

/** Why an order was refused: a text of ours for its code, else the server's own sentence. */
export function loanRefusal({ error, message }: { error: ErrorRecord; message: string }, texts: Codes = {}): string {
  const { code, Code } = (error.data as { Error?: Record<string, unknown> | null } | null | undefined)?.Error ?? {};
  return texts[String(code)] ?? texts[String(Code)] ?? message;
}

/** Texts by the code of a refusal. */
type Codes = Partial<Record<string, string>>;
