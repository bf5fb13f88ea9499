/** Dollars or percent, as the server writes them. */
type Decimal = number | string;

/** What one borrower took of a deposit. It has an id of its own, and can be sold by itself. */
export interface MatchedTermDeposit {
  id: number | string;
  amount: Decimal;
  /** Percent a year. */
  rate: Decimal;
  extra_rate: Decimal;
  /** Months of 30 days. */
  term: number;
  created_at?: string;
  due_date?: string;
  status: string;
  can_sell?: boolean;
  interest_amount: Decimal;
  interest_amount_today: Decimal;
  paid_interest_amount: Decimal;
  extra_interest_amount: Decimal;
}

/** Dollars that are lent for a fixed term. */
export interface TermDeposit extends MatchedTermDeposit {
  /** "crypto_bond", or "void" for one that was bought from another investor. */
  type?: string;
  matched_amount: Decimal;
  hold_amount: Decimal;
  matched_term_deposits: MatchedTermDeposit[];
  /** Only under a promotion. */
  promotion_type?: string;
  payment_type?: string;
  fiat_amount: Decimal;
  fiat_currency?: string;
  received_amount: Decimal;
  auto_renew?: boolean;
  can_auto_renew?: boolean;
  can_cancel?: boolean;
  can_delete?: boolean;
  can_apply_reward?: boolean;
  /** The offer of the secondary market whose pool the customer joined. */
  picked_borrow_id?: number | string;
}

/** The customer's STAR. */
export interface RewardUser {
  user?: { balance?: Decimal | null } | null;
  config?: { borrow_max_rate?: Decimal | null } | null;
}

/** A term that dollars can be lent for. */
export interface TermSetting {
  /** Months; 0 stands for no term at all. */
  terms: number;
  term_days: number;
  /** Percent a year. */
  rate: number;
  /** A text key. */
  note?: string;
  type?: string;
  terms_code?: string;
  /** Dollars: the most that a promotion takes. */
  available_balance?: number;
  referralReward?: { condition?: { amount?: number } } | null;
}
