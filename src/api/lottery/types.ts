/** Amounts are dollars. What the platform doesn't tell, or not in a way that can be read, is missing. */

export interface LotterySummary {
  total_invest_amount?: number;
  total_earning_amount?: number;
  ticket_pending_num?: number;
  /** The draw for which tickets are picked now. */
  period_date?: string;
}

export interface LotteryTermSetting {
  id: number;
  /** Months. */
  term: number;
  /** A part of one, for a year: 0.02 is 2 %. */
  rate: number;
  /** Also the least that can be lent. */
  amount_per_ticket?: number;
}

/** The name of a group of tickets: a source, "_" and an id. */
export type LotteryTicketRef = string;

export interface LotteryTicket {
  id: string;
  /** Seven numbers of two digits each, the bonus ball last; empty until they are picked. */
  number: string;
  status?: string;
  created_at?: string;
  type?: string;
  from_date?: string;
  /** As `number`, with "**" where nothing matched. */
  pattern_matched?: string;
  reward_amount?: number;
}

export interface LotteryTerm {
  id: string;
  status?: string;
  amount?: number;
  rate?: number;
  term?: number;
  from_date?: string;
  to_date?: string;
  interest_amount?: number;
  re_invest_enabled: boolean;
  tickets: LotteryTicket[];
  tickets_ref: LotteryTicketRef;
}

/** Tickets that came together and wait for their numbers. */
export interface LotteryPendingGroup {
  id: string;
  amount?: number;
  expire_at?: string;
  ticket_num?: number;
  reference?: LotteryTicketRef;
  tickets_ref?: LotteryTicketRef;
}

/** A week of draws. */
export interface LotteryPeriod {
  id?: string;
  /** The numbers drawn so far, two digits each. */
  number: string;
  /** The position that is drawn next, 0 to 6; anything else once all are. */
  picked_number?: number;
  period_date?: string;
  user_ticket_num?: number;
  reward_amount?: number;
}

export interface LotteryReward {
  id: string;
  ticket?: Pick<LotteryTicket, 'number'>;
  pattern_matched?: string;
  reward_amount?: number;
  status?: string;
  created_at?: string;
}

export interface LotteryRewardRule {
  id: string;
  reward_name?: string;
  /** How many of the first six match, and ten more for the bonus ball. */
  num_matched: number;
  odds?: number;
  reward_amount?: number;
  reward_ticket_num?: number;
}

export interface LotteryPeriodRewardSummary {
  num_matched: number;
  reward_amount?: number;
  reward_num?: number;
}

export interface LotteryWinner {
  name: string;
  reward_amount?: number;
}
