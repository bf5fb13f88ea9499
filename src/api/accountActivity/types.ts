import type { Amount } from '../../utils';

export type RecordID = number | string;

/** What every row of a history has beside its record. */
export interface Listed {
  /** The moment as it is read, where a list has added it. */
  locale_date: string;
}

/** A deposit or withdrawal of dollars. */
export interface ExchangeOrder extends Listed {
  id: RecordID;
  /** Dollars. */
  amount: Amount;
  /** In `fiat_currency`, which can be a coin. */
  fiat_amount: Amount;
  received_amount: Amount;
  fiat_currency: string;
  /** "crypto" for an order that is paid in coins. */
  payment_type: string;
  /** A word; in lists that hold records of other kinds also a number. */
  status: string | number;
  /** "order", or the kind of record that a mixed list holds in its place. */
  type: string;
  reserve_type?: number;
  ref_number: string;
  note: string;
  crypto_address: string;
  bank_account_name: string;
  bank_account_number: string;
  routing_number: string;
  can_cancel: boolean;
  created_at: string;
}

interface Person {
  ID?: RecordID;
  Email: string;
}

/** A movement of the dollar balance: a transfer, interest, a withdrawal that the custodian pays out. */
export interface ReserveRecord extends Listed {
  ID: RecordID;
  /** Cents. */
  Amount: Amount;
  Fee: Amount;
  Status?: number;
  ReserveType?: number;
  CanCancel: boolean;
  CreatedAt: string;
  User?: Person;
  ToUser?: Person;
  Note: string;
  /** The term deposit that earned it. */
  Reference: string;
  FiatCurrency: string;
  /** In 10^-8 of a coin. */
  ExchangeAmount: Amount;
  WalletAddress: string;
  /** What the bank was asked for, as JSON. */
  ExtRequest: string;
  IsDuplicatedBank: boolean;
}

/** Coins that came or left. Amounts are in 10^-8 of a coin. */
export interface CollateralHistoryRecord extends Listed {
  ID: RecordID;
  /** 1 left, 2 came, 25 was announced and waits for the hash of its transfer. */
  Type?: number;
  Status?: number;
  CollateralAmount: Amount;
  Fee: Amount;
  VerifiedAmount: Amount;
  Receiver: string;
  TxHash: string;
  CanCancel: boolean;
  CreatedAt: string;
  Symbol: string;
  IconURL: string;
  DepositNetwork: string;
  /** Where the customer's coins arrive. */
  Address: string;
}

/** Interest on coins. */
export interface FlexInterestRecord extends Listed {
  Symbol: string;
  IconURL: string;
  /** In 10^-8 of a coin. */
  CollateralAmount: Amount;
}

/** Dollars. */
export interface InOutSummary {
  TotalIn: number;
  TotalOut: number;
  Balance: number;
  Holding: number;
}

export interface InOutRow {
  /** Dollars, less than nothing when they left. */
  Amount: number;
  CreatedAt: string;
  ReserveTypeView: string;
  ReserveTypeDescription: string;
}

export interface ReserveTypeGroup {
  Name: string;
  Value: RecordID;
}

/** A coin to look for. */
export interface CoinInfo {
  Symbol: string;
  Name?: string;
  IconURL?: string;
}
