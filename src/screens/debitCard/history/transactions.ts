import type { Dollars } from '../../../api';

/** What has come onto the card or gone from it. */
export interface CardTransaction {
  description?: string;
  billing_amount?: { amount?: Dollars } | null;
  amount?: Dollars;
  /** In seconds. */
  created_at?: number;
}

/** Money that was put on the card. */
export interface CardFundRequest {
  amount?: Dollars;
  use_credit?: boolean;
  created_at?: string;
}

/** What was charged in the end counts, where that is known. */
export const billedValue = ({ billing_amount, amount }: CardTransaction): Dollars | undefined =>
  Number(billing_amount?.amount) ? billing_amount?.amount : amount;
