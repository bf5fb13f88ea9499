import type BigNumber from 'bignumber.js';

/** To a bank or by Zelle, as a coin of the wallet, as dollars paid out in a stablecoin, or to another customer. */
type Kind = 'dollars' | 'coin' | 'stablecoin' | 'transfer';

export type State =
  /** Waits for the link in an e-mail; unused, the money comes back. */
  | 'confirming'
  /** The same, for the custodian's own link. */
  | 'signing'
  /** Somebody looks at it. */
  | 'approving'
  | 'sending'
  | 'done'
  | 'cancelled'
  | 'timeout'
  | 'failed';

/** Where dollars go. */
export interface Payment {
  payment_type: 'email' | 'fiat' | 'plaid' | 'primetrust';
  /** What arrives, in the currency of the bank. */
  fiat_amount: string;
  fiat_currency: string;
  bank_account_name?: string;
  bank_account_number?: string;
  routing_number?: string;
  bank_country?: string;
  /** Somebody else has the same bank account: it waits for a bank statement. */
  isShared?: boolean;
}

/** Where coins go. */
interface Address {
  address: string;
  network?: string;
  memo?: string;
  /** What is paid out, "USDT" for instance; the asset itself when nothing is said. */
  symbol?: string;
}

export interface Order {
  kind: Kind;
  /** "USD" when nothing is said. */
  asset?: string;
  /** What was ordered. */
  amount: BigNumber.Value;
  /** Dollars come on top of the amount, coins out of it. */
  fee?: BigNumber.Value;
  note?: string;
  payment?: Payment;
  address?: Address;
  /** The customer who gets a transfer. */
  toID?: number;
  /** Whether somebody has to look at a transfer before it arrives; they do at everything else. */
  needsApproval?: boolean;
  /** When it was ordered, and what became of it: for people who have a past. */
  at?: number;
  state?: State;
}

export interface Withdrawal extends Omit<Order, 'at' | 'amount' | 'fee'> {
  id: number;
  customerID: number;
  asset: string;
  amount: string;
  fee: string;
  state: State;
  createdAt: number;
  /** When its state moves on by itself; never while it waits for a person. */
  movesAt?: number;
  /** What is still to come. */
  steps: State[];
  /** Of the link in the latest e-mail. */
  key?: string;
}

/** Nothing happens before a link in an e-mail is opened. */
export const needsLink = (state: State) => state === 'confirming' || state === 'signing';
export const isCustodians = (payment?: Payment) => ['plaid', 'primetrust'].includes(payment?.payment_type ?? '');

export const referenceOf = ({ id }: Withdrawal) => `withdrawal-${id}`;

/** Until somebody has sent it. */
export const canCancel = ({ state }: Withdrawal) => needsLink(state) || state === 'approving';
