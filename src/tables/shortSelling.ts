/** The tabs of the short-selling histories. They also name the kinds of detail. */
export const SHORT_SELLING_HISTORY_TABS = {
  PENDING: 'PENDING',
  BORROWING: 'BORROWING',
  TRANSFERS: 'TRANSFERS',
  REPAYMENT: 'REPAYMENT',
  INTEREST: 'INTEREST',
  BORROWED: 'BORROWED',
  DONE: 'DONE',
} as const;
export type ShortSellingHistoryTab = keyof typeof SHORT_SELLING_HISTORY_TABS;

/** What opens a position: `TradeType` of the request. */
export const TradeType = {
  /** Now, at the market's price. */
  MARKET: 0,
  /** Once the price has risen to the expected one. */
  HIGH: 1,
  /** Once it has fallen to it, or is there. */
  LOW: 2,
} as const;

/** `Type` of a movement in a pair. */
export const PAIR_MOVEMENT = {
  TRANSFER_IN: 1,
  TRANSFER_OUT: 2,
  BORROW: 3,
  INTEREST: 4,
  REPAY_BY_COINS: 5,
  REPAY_BY_PAIR: 6,
} as const;

/** `status` of a borrow: it waits for its price, or runs. */
export const PAIR_BORROW_STATUS = { PENDING: 0, DONE: 1 } as const;
/** `status` of an order of the simple mode. */
export const PAIR_ORDER_STATUS = { RUNNING: 1, DONE: 3 } as const;

/** One of the two coins of a pair. */
interface PairCoin {
  ID?: number | string;
  Symbol: string;
  IconURL?: string;
  /** Dollars. */
  Value?: number;
}

/** What a position keeps to. Rates are percent. */
interface PairRules {
  ID?: number | string;
  Symbol?: string;
  LtvRate?: number;
  /** A year. */
  InterestRate?: number;
  BorrowFeeRate?: number;
  RepayFeeRate?: number;
  SafePriceRate?: number;
  LiqRate?: number;
}

/** A movement in a pair of the advanced mode. Amounts are units of 10^-8 coin, prices dollars. */
export interface CollateralPairTransaction {
  ID: number;
  Type?: number;
  CreatedAt?: string;
  /** Borrowed, or the principal that was repaid. */
  BorrowCollateralAmount?: number;
  BorrowCollateralFeeAmount?: number;
  InterestAmount?: number;
  /** Sold, or moved by a transfer: of the collateral coin. */
  CollateralAmount?: number;
  /** For which a pending borrow waits. */
  RequestBorrowPrice?: number;
  /** At which it was carried out. */
  BorrowCollateralPrice?: number;
  Collateral: PairCoin;
  BorrowCollateral: PairCoin;
  CollateralUserPair?: { CollateralPair?: PairRules | null } | null;
}

/** An order of the simple mode. Amounts are units of 10^-8 coin, prices dollars. */
export interface CollateralPairOrder {
  ID: number;
  CreatedAt?: string;
  CollateralPair: PairRules;
  Collateral: PairCoin;
  BorrowCollateral: PairCoin;
  BorrowAmount?: number;
  BorrowFeeAmount?: number;
  /** The price when it was opened. */
  RequestPrice?: number;
  StopPrice?: number;
  /** 0 or none: unset. */
  ProfitPrice?: number;
  /** What the customer put up. */
  FiatCollateralAmount?: number;
  /** What the order holds now. */
  CollateralBalance?: number;
  CollateralPer?: number;
  BorrowBalance?: number;
  InterestBalance?: number;
  /** What the sale of the borrowed coins brought in. */
  SoldCollateralAmount?: number;
  /** Of a closed order; a loss is negative. */
  PnlCollateralAmount?: number;
}

/** Interest of a day in a pair. */
export interface PairInterest {
  Date?: string;
  BorrowCollateralSymbol?: string;
  CollateralSymbol?: string;
  InterestAmount?: number;
}
