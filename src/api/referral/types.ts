/** Somebody whom the customer has invited. */
export interface ReferralUser {
  id: string;
  /** An e-mail address, or the digits of a phone number. */
  contact: string;
  /** How far they have come. */
  status: string;
  updatedAt?: string;
  /** When they were last reminded. */
  remindedAt?: string;
}

/** What a friend has brought, in dollars. */
export interface ReferralReward {
  id: string;
  createdAt?: string;
  contact: string;
  /** For a first deposit or loan. */
  bonus?: number;
  /** A share of their interest. */
  interest?: number;
}

/** The first rows of a list that grows by asking for more of them. */
export interface ReferralPage<Row> {
  /** So many were asked for. */
  pageSize: number;
  total: number;
  results: Row[];
}

/** Dollars: nothing where nobody could tell. */
export interface ReferralRewardTotals {
  earned?: number;
  pending?: number;
}

export interface AffiliateTotals {
  signedUp?: number;
  qualified?: number;
  /** Dollars. */
  earned?: number;
}

/** What an affiliate gets for a referee, and for a number of them within some days. */
export interface AffiliateRewardSetting {
  reward?: number;
  promotionReward?: number;
  promotionStart?: string;
  promotionEnd?: string;
  milestone?: number;
  count?: number;
  days?: number;
}

/** On the way to the milestone. */
export interface AffiliatePeriodSummary {
  counted?: number;
  /** So many are counted no longer after some days. */
  expiring?: number;
  days?: number;
}

export interface SmsInviteContact {
  /** With "+" and the country. */
  phone: string;
  name: string;
}

/** A number that the platform could not write to. */
export interface SmsInviteResult {
  phone: string;
  code: string;
}
