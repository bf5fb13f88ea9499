import type { TextKey } from '../i18n';
import { BORROW_TYPE, LOAN_GROUP_STATUS } from './status';

/** The names of the forms. */
export const BORROW_FORM = 'BORROW_FORM';
export const FORM_CRYPTO_CREDIT = 'FORM_CRYPTO_CREDIT';

/** Heads the list of what a loan can be paid out in. */
export const DEFAULT_RESERVE_COINS = [{ Name: 'US Dollar', Symbol: 'USD' }] as const;

/** The least loan by currency. */
export const MIN_BORROW_AMOUNT: Partial<Record<string, number>> & { USD: number } = {
  USD: 50,
  QOX: 250,
  VND: 1_000_000,
};

/** The tabs of the loan histories. */
export const LoanHistoryFilter = {
  OVERVIEW: 'OVERVIEW',
  ACTIVE: 'ACTIVE',
  PREVIOUS: 'PREVIOUS',
  LOAN_MATCHED: 'LOAN_MATCHED',
} as const;

const { PENDING, ACCEPTED, DONE, TIMEOUT, CANCELLED } = LOAN_GROUP_STATUS;
/** Several numbers in one value of an address. */
const joined = (numbers: number[]) => encodeURIComponent(numbers.join(', '));
const history = (...statuses: number[][]) =>
  `api/collateral-loan/history?type=${joined(BORROW_TYPE)}&status=${joined(statuses.flat())}`;

export interface LoanHistoryRoute {
  key: string;
  title: TextKey;
  /** The overview has none. */
  url?: string;
}

export const loanHistoryRoutes: LoanHistoryRoute[] = [
  { key: LoanHistoryFilter.OVERVIEW, title: 'account_history.overview' },
  { key: LoanHistoryFilter.ACTIVE, title: 'account_history.active_terms', url: history(PENDING, ACCEPTED) },
  { key: LoanHistoryFilter.PREVIOUS, title: 'account_history.previous_terms', url: history(DONE, TIMEOUT, CANCELLED) },
];

/** The tabs of the crypto credit history, as links name them. */
export const CryptoCreditHistoryFilters = {
  OVERVIEW: 'CRYPTO_CREDIT_OVERVIEW',
  PENDING: 'CRYPTO_CREDIT_PENDING',
  MATCHED: 'CRYPTO_CREDIT_MATCHED',
  CLOSED: 'CRYPTO_CREDIT_CLOSED',
  TIMEOUT: 'CRYPTO_CREDIT_TIMEOUT',
  CANCELLED: 'CRYPTO_CREDIT_CANCELLED',
} as const;
