import type { CoinID } from '../collateral';

/** When a position closes by itself: 0 is unset. */
export interface PairPrices {
  StopPrice: number;
  ProfitPrice: number;
}

export interface BorrowRequest extends PairPrices {
  CollateralPairID: CoinID;
  /** What the coins are worth. */
  CollateralAmount: number;
  BorrowAmount: number;
  BorrowFeeAmount: number;
  /** One of `TradeType`. */
  TradeType: number;
  Trial: boolean;
}

export interface CreateOrderRequest extends BorrowRequest {
  /** What the customer puts up. */
  FiatCollateralAmount: number;
}

export interface RepayRequest extends PairPrices {
  CollateralPairID: CoinID;
  /** Principal. */
  BorrowAmount: number;
  BorrowFeeAmount: number;
  InterestAmount: number;
}

export interface SellRequest extends RepayRequest {
  /** What is sold for it. */
  CollateralAmount: number;
  Trial: boolean;
}

export interface MarginRequest {
  CollateralPairID: CoinID;
  /** Cents. */
  FiatAmount: number;
  CollateralAmount: number;
  Trial: boolean;
}

export interface RecallMarginRequest extends MarginRequest {
  StopPrice: number | null;
  ProfitPrice: number | null;
}

export interface CloseOrderRequest {
  CollateralAmount: number;
  BorrowAmount: number;
  BorrowFeeAmount: number;
  InterestAmount: number;
}
