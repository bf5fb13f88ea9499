import type { OrderType } from '../../tables';

/** A coin on whose price dollars can be staked. Rates are fractions: 0.02 is 2 percent. */
export interface CryptoFutureSetting {
  id: number | string;
  /** "BTC" */
  asset: string;
  asset_name?: string;
  /** What the price is told in: "USDT". */
  fiat_asset: string;
  symbol?: string;
  /** Of its icon. */
  asset_url?: string;
  /** Dollars that can be staked; the first is the usual one. */
  price_values: number[];
  /** Of the whole position. */
  fee_rate: number;
  /** The position is so many times the stake. */
  multiple_rate: number;
  /** The move of the price that closes a position with a gain, and with a loss. */
  tp_rate: number;
  sl_rate: number;
  /** A loss is looked at again so far before its limit. */
  sl_gap_rate: number;
  rise_enabled: boolean;
  fall_enabled: boolean;
}
declare module '../../store/cache' {
  interface CachedRecords {
    cryptoFutureCoinSelected: CryptoFutureSetting;
  }
}

/** A stake on the next move of a coin's price. Dollars and coins, as they are. */
export interface CryptoFutureOrder {
  id: number | string;
  crypto_future_setting_id?: number | string;
  crypto_future_setting?: CryptoFutureSetting;
  asset: string;
  fiat_asset: string;
  order_type: OrderType;
  status: string;
  multiple_rate: number;
  /** The stake. */
  order_amount: number;
  order_fee_amount: number;
  /** What it has brought or cost; 0 while it runs. */
  pnl_fiat_amount: number;
  /** At which it was opened. */
  real_price: number;
  /** At which it was closed; 0 while it runs. */
  sold_real_price: number;
  /** Coins of the whole position. */
  future_crypto_amount: number;
  tp_rate: number;
  sl_rate: number;
  /** It closes above and below these. */
  up_price: number;
  down_price: number;
  created_at?: string;
  finished_at?: string;
}

export interface FuturesSummary {
  /** What all closed positions have brought together. */
  pnl_amount: number;
  /** What is at stake now. */
  order_amount: number;
}

/** A new order. `trial` is practice, with demo money. */
export interface NewFuturesOrder {
  setting_id: number | string;
  order_type: OrderType;
  /** Dollars. */
  fiat_amount: number;
  /** The price that the customer has seen last. */
  client_price: number | null;
  trial: boolean;
}
