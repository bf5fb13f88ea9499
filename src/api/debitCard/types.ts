/** Dollars: a number, or the decimal text of one. */
export type Dollars = number | string;

interface Money {
  amount?: Dollars;
  currency?: string;
}

export interface DebitCard {
  id: number | string;
  last_four?: string;
  name_on_card?: string;
  /** Colours are hex digits without "#". */
  card_style_data?: {
    background?: { background_color?: string; background_image?: string };
    text_color?: string;
  };
}

export interface CardInfo {
  /** A physical card has been ordered. */
  has_physical?: boolean;
  /** "created" waits for its activation, "active" is in use. */
  status?: string;
  /** What the card's page shows the number with, encrypted. */
  data?: string;
}

export interface DebitCardBalance {
  spendable_today?: Money;
  spendable_today_limit?: Dollars;
  total_balance?: Money;
}

/** A deposit from a bank that can still be called back. */
export interface PendingDeposit {
  amount?: Dollars;
  institution_name?: string;
  /** The last digits of the bank account. */
  account_mask?: string;
  /** UTC, also without a zone. */
  settled_at?: string;
}

/** What can be put on the card from the balance. */
export interface CardAllowance {
  /** The most for today. */
  amount?: Dollars;
  total_amount?: Dollars;
  details?: PendingDeposit[];
  credit_score?: number;
  /** When the day begins anew. */
  start_date?: string;
}

/** Of the phone, while somebody applies for a card. */
export interface PhoneVerification {
  external_id?: string;
  status?: string;
}

export interface CardApplication {
  /** 1: nothing is registered, 2: registered. */
  step?: number;
  /** There while an agreement has to be accepted. */
  disclaimer_url?: string;
}

export interface DebitCardAddress {
  street?: string;
  city?: string;
  /** A country's code. */
  country?: string;
  zip_code?: string;
  region?: string;
  /** All of it on one line. */
  full_address?: string;
}

export interface CardReward {
  /** "pending" can be claimed until it expires, then "claimed" or "expired". */
  status?: string;
  total?: number | string;
  expired_at?: string;
}

/** What was drawn on credit and what of it has been paid back: of one credit, or of all. */
export interface CardCreditSummary {
  amount?: Dollars;
  interest_amount?: Dollars;
  paid_amount?: Dollars;
  paid_interest_amount?: Dollars;
}

export interface CardCredit extends CardCreditSummary {
  id: number | string;
  /** All the interest that is due. */
  paying_interest_amount?: Dollars;
  /** "active", "overdue" or "paid". */
  status?: string;
  /** Months. */
  term?: number;
  due_date?: string;
  updated_at?: string;
}

export interface CardCreditPayment {
  id: number | string;
  amount?: Dollars;
  created_at?: string;
}

/** What a payment paid back of one credit. */
export interface CardCreditPaymentItem {
  id: number | string;
  amount?: Dollars;
  /** Percent. */
  rate?: Dollars;
  due_date?: string;
}
