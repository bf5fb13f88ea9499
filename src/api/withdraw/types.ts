export interface SellQuestion {
  /** Dollars. */
  amount: number;
  /** In what it is paid out. */
  fiat_currency: string;
  country?: string;
  payment_type: string;
}

/** What a withdrawal comes to. */
export interface SellAmountQuote {
  /** What arrives, in the currency that was asked for. */
  fiat_amount: number;
  /** Dollars, beside the amount. */
  fee: number;
  /** Dollars that may still leave today this way; nothing limits them when it is null. */
  limit: number | null;
}
declare module '../../store/cache' {
  interface CachedRecords {
    /** To the amount in the form. */
    sellAmount: SellAmountQuote;
    /** Cents that the custodian takes for it. */
    feePT: number;
  }
}

/** A part of the balance that can't leave yet. */
export interface HoldWithdrawDetail {
  /** Dollars. */
  Amount?: number | string;
  /** Why, in words for the customer. */
  Reason?: string | null;
  ValidDate?: string | null;
  /** "deposit" stops everything that would leave. */
  Direction?: string | null;
}

export interface SellOrderRequest {
  /** Dollars. */
  amount: number;
  fiat_amount: number;
  fee: number;
  fiat_currency: string;
  payment_type: string;
  bank_id?: number | string;
  bank_country?: string;
  bank_account_name?: string;
  bank_account_number?: string;
  note?: string;
}

export interface SellOrderResult {
  id?: number | string;
  /** 15 waits for the link in an e-mail. */
  Status?: number;
  need_verify_email?: boolean;
  /** Somebody else may have the same bank account: it waits for a bank statement. */
  is_duplicated_bank?: boolean;
}
