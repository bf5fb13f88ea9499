import type { PaymentType } from '../../tables';

/** Dollars, as the server writes them. */
type Dollars = number | string;

/** A way to pay dollars in, as it stands for this customer now. */
export interface DepositOffer {
  payment_type: string;
  /** The most in one payment. */
  limit?: Dollars;
  available?: boolean;
  /** What keeps the customer from a method that isn't available. */
  code?: string;
  /** Text keys: what the method is called, what it offers, and an explanation of that. */
  desc1?: string;
  desc2?: string;
  desc3?: string;
}

/** The transfers that may still be taken from linked banks. */
export interface AchLimits {
  /** How many may be under way at once. */
  MaxPendingTx: number;
  /** How many more can be started now. */
  RemainTx: number;
  /** How many there have been. */
  TotalAchTx?: number;
  /** Cents that are still advanced. */
  RemainInstantCredit?: number;
}

/** What became of one transfer from a linked bank. */
export interface AchOrderResult {
  amount?: Dollars;
  /** "success"; anything else is a failure. */
  status?: string;
  code?: string;
  detail?: {
    AvailableBalance?: Dollars;
    LimitBalance?: Dollars;
    LimitBalancePer?: Dollars;
    AccountMask?: string;
    InstitutionName?: string;
    MaxPendingTx?: Dollars;
    RemainTx?: Dollars;
    /** The file about it, where a statement can be handed in. */
    LogID?: Dollars;
  } | null;
  /** What was advanced on it. */
  instant_credit?: Dollars;
}

/** An order to take money in. */
export interface BuyOrder {
  id: number | string;
  amount?: Dollars;
  fiat_amount?: Dollars;
  fiat_currency?: string;
  payment_type?: string;
  status?: string;
  /** What the customer quotes with the payment. */
  ref_number?: string;
  /** Months; 0 for a deposit. */
  term?: number;
  /** Percent a year. */
  term_rate?: Dollars;
  /** Where the wire goes stands in `bank_detail`. */
  new_pt_flow?: boolean;
  bank_detail?: Partial<Record<string, string>> | null;
  crypto_address?: string;
  bank?: { bank_name?: string; bank_account_name?: string; bank_account_number?: string } | null;
  /** Of a transfer from a linked bank. */
  plaid_detail?: AchOrderResult | null;
}

export type BankEntry = { key: string; value?: string };

/** Where to send money that customers send themselves. */
export interface DepositBankInstructions {
  zelle: BankEntry[];
  fiat: { primetrust: BankEntry[] };
}

export interface DepositRequest {
  /** Dollars, as they were typed. */
  amount: string;
  payment_type: PaymentType;
  /** The linked bank that they come from. */
  note?: number | string;
}
