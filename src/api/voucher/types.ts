type Amount = number | string;

export interface VoucherVariation {
  id: number;
  name?: string;
  /** Dollars. */
  amount: number;
}

/** A shop whose gift cards are sold. */
export interface VoucherProduct {
  id: number;
  name?: string;
  logo?: string;
  /** Percent that come back. */
  commission?: Amount;
  /** "amazon" wants the phone number of the buyer's account there. */
  retailer_type?: string;
}

export interface VoucherProductDetail extends VoucherProduct {
  variations: VoucherVariation[];
  instruction?: string | null;
  terms_and_conditions?: string | null;
}

export interface VoucherOrderRequest {
  /** Dollars. */
  amount: number;
  quantity: 1;
  variation: number;
  phone?: string;
}

export interface VoucherCard {
  product_id: number;
  /** What the barcode says. */
  pin?: string | null;
  code?: string | null;
  /** Dollars. */
  amount?: Amount;
  /** Dollars that came back. */
  commission_amount?: Amount;
}

export interface VoucherOrder {
  id: number;
  reserve_id?: number | string;
  created_at?: string;
  /** Dollars. */
  amount?: Amount;
  details?: VoucherCard[] | null;
}

/** An order as the history lists it. */
export interface VoucherOrderRow {
  id: number;
  logo?: string;
  product_name?: string;
  amount?: Amount;
  /** Percent here. */
  commission_amount?: Amount;
  original_created_at?: string;
}
