import type { TextKey } from '../i18n';
import { INVEST_GROUP_STATUS } from './status';

/** The tabs of the transaction history. */
export const AccountActivityTypes = {
  OVERVIEW: 'OVERVIEW',
  DEPOSIT: 'DEPOSIT',
  WITHDRAWALS: 'WITHDRAWALS',
  TRANSFER: 'TRANSFER',
  INTEREST: 'INTEREST',
  OPEN_ORDERS: 'OPEN_ORDERS',
} as const;
export type AccountActivityType = keyof typeof AccountActivityTypes;

/** The filters inside its tabs. */
export const AccountActivityFilters = {
  FIAT: 'fiat',
  CRYPTO: 'crypto',
  OPEN_ORDERS: 'open',
  COLLATERAL: 'collateral',
  SEND: 'send',
  RECEIVED: 'receive',
  FLEX: 'flex',
  INVEST: 'invest',
} as const;
export type AccountActivityFilter = (typeof AccountActivityFilters)[keyof typeof AccountActivityFilters];

/** The `type` of a withdrawal that leaves the crypto balance. */
export const WITHDRAW_COLLATERAL_TYPE = 'withdraw_collateral';

export interface ActivityFilterRoute {
  key: AccountActivityFilter;
  title: TextKey;
  /** The list that is shown when the filter is chosen. */
  url: string;
  /** The list for a date range and a status that the customer picked. */
  filterUrl: string;
  /** The spreadsheet of the list. */
  exportUrl?: string;
}

export interface AccountActivityRoute {
  key: AccountActivityType;
  title: TextKey;
  filters?: ActivityFilterRoute[];
}

const deposits = 'exchange-api/exchange/all-deposits';
const withdrawals = 'exchange-api/exchange/all-withdraws';
const crypto = 'api/collateral-loan/collateral-user/history';
const transfers = 'reserve_type=2&network_id=0&wallet_address=false';
const sent = `api/reserve/history?${transfers}&send=true`;
const received = `api/reserve/history?${transfers}&send=false`;
const interest = {
  flex: 'api/reserve/interest?reserve_type=13,14,18,30,105',
  invest: 'api/reserve/history?reserve_type=4&send=false&is_interest=true',
  crypto: 'api/collateral-loan/collateral-user/flex-interest-history',
};

export const accountActivityRoutes: AccountActivityRoute[] = [
  { key: 'OVERVIEW', title: 'account_history.overview' },
  {
    key: 'DEPOSIT',
    title: 'account_activity.deposit',
    filters: [
      {
        key: 'fiat',
        title: 'account_activity.fiat',
        url: `${deposits}/?is_done=0,1&is_crypto=0`,
        filterUrl: `${deposits}/?is_crypto=0`,
        exportUrl: `${deposits}-export/?is_crypto=0`,
      },
      {
        key: 'collateral',
        title: 'account_activity.crypto',
        url: `${crypto}?type=2,25&status=0,1`,
        filterUrl: `${crypto}?type=2,25`,
        exportUrl: `${crypto}/xlsx?type=2&status=0,1`,
      },
    ],
  },
  {
    key: 'WITHDRAWALS',
    title: 'account_activity.withdrawals',
    filters: [
      {
        key: 'fiat',
        title: 'account_activity.fiat',
        url: `${withdrawals}/?is_done=1&is_crypto=0`,
        filterUrl: `${withdrawals}/?is_crypto=0`,
        exportUrl: `${withdrawals}-export/?is_done=1&is_crypto=0`,
      },
      {
        key: 'collateral',
        title: 'account_activity.crypto',
        url: `${crypto}?type=1`,
        filterUrl: `${crypto}?type=1`,
        exportUrl: `${withdrawals}-export/?is_done=1&is_collateral=1`,
      },
    ],
  },
  {
    key: 'TRANSFER',
    title: 'account_activity.transfer',
    filters: [
      // An open transfer has no date to filter by: the filter looks through the sent ones.
      { key: 'open', title: 'account_activity.open_orders', url: `api/reserve/open?${transfers}`, filterUrl: sent },
      { key: 'send', title: 'account_activity.send', url: sent, filterUrl: sent },
      { key: 'receive', title: 'account_activity.received', url: received, filterUrl: received },
    ],
  },
  {
    key: 'INTEREST',
    title: 'account_activity.interest',
    filters: [
      { key: 'flex', title: 'account_activity.flex', url: interest.flex, filterUrl: interest.flex },
      { key: 'invest', title: 'account_activity.invest', url: interest.invest, filterUrl: interest.invest },
      { key: 'crypto', title: 'account_activity.crypto', url: interest.crypto, filterUrl: interest.crypto },
    ],
  },
];

/**
 * Which filter of a tab is asked for by name, 0 when the tab has none of that name. Deposits and withdrawals call their
 * coins "collateral"; whoever comes from one of them asks for "crypto".
 */
export function activityFilterIndex(tab: AccountActivityRoute, name: unknown): number {
  const position = (key: string) => tab.filters?.findIndex((filter) => filter.key === key) ?? -1;
  const key = String(name ?? '').toLowerCase();
  const found = position(key);
  return Math.max(found < 0 && key === 'crypto' ? position('collateral') : found, 0);
}

/** How a row names its `payment_type`. */
export const PAYMENT_METHOD: Partial<Record<string, string>> = {
  fiat: 'Bank transfer',
  email: 'Zelle',
  paypal: 'Paypal',
  google_pay: 'Google Pay',
  venmo: 'Venmo',
  auto_bank: 'Checkbook (ACH)',
  primetrust: 'Prime Trust',
  plaid: 'Plaid',
};

/** The `type` of an open deposit: coins on their way, or an order that is paid in dollars. */
export const DEPOSIT_OPEN_ORDER_TYPE = { collateral: 'collateral', order: 'order' } as const;

/** The histories that share one frame. */
export const AccountHistoryTypes = {
  INVEST: 'INVEST',
  BUY_BACK_GUARANTEED: 'BUY_BACK_GUARANTEED',
  LOAN: 'LOAN',
} as const;
export type AccountHistoryType = keyof typeof AccountHistoryTypes;

/** The tabs of the term-deposit history. */
export const InvestmentHistoryFilters = { ACTIVE: 'active', PREVIOUS: 'previous' } as const;

const terms = 'saving-api/saving/paged-term-deposits/?ordering=-created_at';
const ended = [...INVEST_GROUP_STATUS.DONE, ...INVEST_GROUP_STATUS.CLOSED].map((status) => `&status=${status}`);

export const initialRoutes: { key: string; title: TextKey; url: string; exportUrl?: string }[] = [
  {
    key: InvestmentHistoryFilters.ACTIVE,
    title: 'account_history.active_terms',
    url: `${terms}&type=crypto_bond&status=matched`,
    exportUrl:
      'saving-api/saving/export-term-deposits/?ordering=-created_at&status=matched&status=cancelled&type=crypto_bond',
  },
  {
    key: InvestmentHistoryFilters.PREVIOUS,
    title: 'account_history.previous_terms',
    url: `${terms}&parent=true&type=crypto_bond${ended.join('')}`,
  },
];
