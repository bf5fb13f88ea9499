/** Dollars or percent, as the server writes them. */
type Decimal = number | string | null;

/** The rest of a term deposit that its owner sells. */
export interface VoidOrder {
  id: number | string;
  /** What is sold. It names the pool of those who want it. */
  borrow_id: number | string;
  /** The price. */
  amount?: Decimal;
  balance?: Decimal;
  /** Percent a year. */
  rate?: Decimal;
  days?: number | string | null;
  due_date?: string | null;
  created_at?: string | null;
}

/** The last day of the market: percent a year, and dollars. */
export interface MatchStats {
  last_rate?: Decimal;
  diff_rate?: Decimal;
  max_rate?: Decimal;
  min_rate?: Decimal;
  volume?: Decimal;
}

/** Somebody who wants to buy. */
export interface PoolEntry {
  id: number | string;
  /** The signed-in customer. */
  self?: boolean;
  winner?: boolean;
  membership?: number | null;
  created_at?: string;
}

/** Those who want to buy one offer, and the round in which one of them is drawn. */
export interface OrderPool {
  created_at?: string;
  /** The signed-in customer is in it. */
  self?: boolean;
  summary: { count?: number }[];
  pick_data?: { round?: number; end?: string | null } | null;
  detail: PoolEntry[];
}
