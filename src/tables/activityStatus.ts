import type { TextKey } from '../i18n';
import { Colors } from '../theme';
import { PAYMENT_TYPE, RESERVE_TYPE } from './status';

/** The colours of a status. In progress and processing look alike. */
export const COLOR_TYPE = {
  IN_PROGRESS: Colors.buttercup,
  PROCESSING: Colors.buttercup,
  DONE: Colors.greenHaze,
  FAILED: Colors.persianRed,
} as const;

/** How a status is shown. */
export interface StatusItem {
  label: TextKey;
  desc?: TextKey | '';
  color: string;
}

/** The statuses of an exchange order. */
export const AccountActivityDetailStatus = {
  PENDING: 'pending',
  PICKED: 'picked',
  TRANSFERRED_FIAT: 'transferred_fiat',
  TRANSFERRING_FIAT: 'transferring_fiat',
  TRANSFERRED: 'transferred',
  CANCELLED: 'cancelled',
  SYSTEM_CANCELLED: 'system_cancelled',
  SYSTEM_REJECTED: 'system_rejected',
  APPROVING: 'approving',
  MATCHING: 'matching',
  VERIFYING: 'verifying',
} as const;

type Tail<Key, Head extends string, End extends string = ''> = Key extends `${Head}${infer Name}${End}` ? Name : never;
type Described = Tail<TextKey, 'account_activity_detail.status.', '.desc'>;
type Labelled = Tail<TextKey, 'account_activity_detail.status.', '.label'>;
type OfDeposit = Tail<TextKey, 'account_activity_detail.deposit.status.'>;

const plain = (name: Labelled, color: keyof typeof COLOR_TYPE): StatusItem => ({
  label: `account_activity_detail.status.${name}.label`,
  color: COLOR_TYPE[color],
});
const told = (name: Described & Labelled, color: keyof typeof COLOR_TYPE): StatusItem => ({
  ...plain(name, color),
  desc: `account_activity_detail.status.${name}.desc`,
});
const deposit = (name: OfDeposit, color: keyof typeof COLOR_TYPE): StatusItem => ({
  label: `account_activity_detail.deposit.status.${name}`,
  color: COLOR_TYPE[color],
});

type StatusTable = Partial<Record<string, StatusItem>>;

/** Deposits and withdrawals of dollars. The two keys with a hyphen are no statuses of the server's. */
export const EXCHANGE_STATUS: StatusTable = {
  picked: told('purchasing', 'IN_PROGRESS'),
  transferred: told('done', 'DONE'),
  system_cancelled: told('timeout', 'FAILED'),
  system_rejected: told('timeout', 'FAILED'),
  cancelled: told('cancelled', 'FAILED'),
  pending: told('email_confirming', 'PROCESSING'),
  matching: deposit('matching', 'PROCESSING'),
  transferred_fiat: deposit('transferred_fiat', 'DONE'),
  transferring_fiat: deposit('transferring_fiat', 'PROCESSING'),
  approving: deposit('approving', 'PROCESSING'),
  'redeeming-zelle': told('redeeming_zelle', 'PROCESSING'),
  'redeeming-fiat': told('redeeming_fiat', 'IN_PROGRESS'),
  verifying: deposit('verifying', 'PROCESSING'),
};

/** Deposits and withdrawals of coins. */
export const COLLATERAL_STATUS: StatusTable = {
  0: told('token_transferring', 'PROCESSING'),
  1: told('done', 'DONE'),
  2: told('transferring_failed', 'FAILED'),
  3: told('agent_approving', 'IN_PROGRESS'),
  4: told('cancelled', 'FAILED'),
  5: told('email_confirming', 'PROCESSING'),
  6: told('timeout', 'FAILED'),
};

/** Everything that moves the balance. A redemption (5) is told apart by the way the money takes. */
export const RESERVE_STATUS: StatusTable = {
  0: plain('pending', 'IN_PROGRESS'),
  1: told('purchasing', 'IN_PROGRESS'),
  2: plain('coin_minting', 'IN_PROGRESS'),
  3: plain('coin_burning', 'IN_PROGRESS'),
  4: plain('transferring', 'IN_PROGRESS'),
  '5-ach': told('redeeming_ach', 'PROCESSING'),
  '5-wire': told('redeeming_wire', 'PROCESSING'),
  6: told('cancelled', 'FAILED'),
  7: told('done', 'DONE'),
  8: plain('holding', 'IN_PROGRESS'),
  11: told('transferring_failed', 'FAILED'),
  12: told('approving', 'IN_PROGRESS'),
  13: told('agent_approving', 'IN_PROGRESS'),
  14: told('token_transferring', 'PROCESSING'),
  15: told('email_confirming', 'PROCESSING'),
  16: told('timeout', 'FAILED'),
  17: plain('reversed', 'FAILED'),
};

/** How a deposit by one of these methods is called, and what its payer's note is. */
export const PaymentTypes: Partial<Record<string, { note: TextKey; type: TextKey }>> = {
  email: { note: 'account_activity_detail.deposit.zelle_note', type: 'account_activity_detail.deposit.zelle_type' },
  venmo: { note: 'account_activity_detail.deposit.venmo_note', type: 'account_activity_detail.deposit.venmo_type' },
};

/** What a history row says of its state. Rows come from several services, which name and write the same things differently. */
export interface StatusRow {
  type?: unknown;
  status?: unknown;
  Status?: unknown;
  payment_type?: unknown;
  reserve_type?: unknown;
  ReserveType?: unknown;
}

/** How to show a row's status; without a label there is nothing to show. */
export type ShownStatus = Partial<StatusItem>;

const find = (table: StatusTable, key: unknown) => (Object.hasOwn(table, String(key)) ? table[String(key)] : undefined);

function exchangeKey({ status, payment_type, type }: StatusRow, kind?: 'deposit') {
  if (kind !== 'deposit' && status === 'picked') {
    if (payment_type === PAYMENT_TYPE.EMAIL) return 'redeeming-zelle';
    if (payment_type === PAYMENT_TYPE.FIAT) return 'redeeming-fiat';
  }
  if (status === 'transferred_fiat' || (type === 'collateral' && status === '0')) return 'verifying';
  return status;
}

/** An order that is paid or paid out in dollars, or a deposit of coins among them. */
export const getExchangeStatus = (item: StatusRow, kind?: 'deposit'): ShownStatus =>
  find(EXCHANGE_STATUS, exchangeKey(item, kind)) ?? {};

/** A deposit or withdrawal of coins, by the numbers of its row. */
export function getCollateralDepositStatus(type: unknown, status: unknown): StatusItem | undefined {
  if (type === 25 && status === 0) return plain('pending', 'IN_PROGRESS');
  if (type === 2 && status === 0) return deposit('verifying', 'PROCESSING');
  return find(COLLATERAL_STATUS, status);
}

/** A movement of the balance. */
export function getReserveStatus(row: StatusRow): ShownStatus {
  // What has only just been ordered has the status 0.
  const status = row.status || (row.Status ?? row.status);
  const redeeming = [3, 5].includes(Number(status));
  const key = redeeming ? (row.payment_type === PAYMENT_TYPE.PLAID ? '5-ach' : '5-wire') : status;
  const shown = find(RESERVE_STATUS, key) ?? {};
  const paidOut = row.reserve_type === RESERVE_TYPE.SELL || row.reserve_type === RESERVE_TYPE.RESERVE_TYPE_WITHDRAW;
  return paidOut && key === 12 ? { ...shown, desc: '' } : shown;
}

/** Any withdrawal. */
export const getWithdrawStatus = (item: StatusRow): ShownStatus =>
  item.type === 'reserve' || item.ReserveType ? getReserveStatus(item) : getExchangeStatus(item);
