/** Servers add fields: every record stays open. */
interface Open {
  [field: string]: unknown;
}

export type CoinID = number | string;

/** A coin as the platform lists it. Amounts are whole 10^-8 of a coin, prices dollars per coin. */
export interface Collateral extends Open {
  ID: CoinID;
  Symbol: string;
  Name?: string;
  /** Shown in parentheses after the name. */
  Display?: string;
  IconURL?: string;
  Value?: number;
  /** Collateral to loan, in percent: 150 is one and a half times the loan. */
  LvtPer?: number;
  FlexEnabled?: boolean;
  /** No more than this earns flexible interest. */
  FlexMaxAmount?: number;
  DepositMinAmount?: number;
  CollateralFlexs: CollateralFlex[];
  /** Deposit networks. */
  Chains?: unknown[];
  IsStaking?: boolean;
  /** Off the loan rate, in hundredths of a percent. */
  StakingDiscountRate?: number;
  IsStablecoin?: boolean;
}

/** In which coin the flexible interest of a coin can be paid. Rates are percent a year. */
export interface CollateralFlex extends Open {
  CollateralID: CoinID;
  PayCollateralID: CoinID;
  PayCollateral?: Collateral;
  Rate?: number;
  ApyRate?: number;
}

/** What the customer holds of one coin. */
export interface CollateralBalanceItem extends Open {
  ID: CoinID;
  Symbol: string;
  Balance?: number;
  /** The part that secures loans. */
  HoldingBalance?: number;
  /** In 10^-16 of a coin. */
  SmallBalance?: number;
  ExchangeRate?: number;
  Collateral?: Collateral;
  PayCollateral?: Collateral;
  CanTopUp?: boolean;
  CanWithdraw?: boolean;
}

/** A coin together with what the customer holds of it. */
export interface CollateralBalance extends Partial<Collateral> {
  ID: CoinID;
  Symbol: string;
  Balance: number;
  HoldingBalance: number;
  SmallBalance: number;
  ExchangeRate: number;
  Collateral?: Collateral;
  CanTopUp?: boolean;
  CanWithdraw?: boolean;
  PayCollateral?: Collateral;
  /** The chosen way to be paid. */
  CollateralFlex?: CollateralFlex;
  UsdBalance?: number;
}

/** The customer's position in a short-selling pair. */
export interface CollateralUserPair extends Open {
  CollateralPairID: CoinID;
  CollateralBalance?: number;
  CollateralPendingBalance?: number;
  BorrowBalance?: number;
  BorrowPendingBalance?: number;
  InterestBalance?: number;
  /** The borrowed coin's price in the collateral coin. */
  StopPrice?: number;
  ProfitPrice?: number;
  /** Percent. */
  CollateralPer?: number;
  PNLAmount?: number;
  MinOpenBorrowTransaction?: { RequestBorrowPrice?: number } & Open;
  MaxOpenBorrowTransaction?: { RequestBorrowPrice?: number } & Open;
}

/** A short-selling pair, with the customer's position where the list was asked for with it. */
export interface CollateralPair extends Omit<CollateralUserPair, 'CollateralPairID'> {
  ID: CoinID;
  Symbol?: string;
  Collateral: Collateral;
  BorrowCollateral: Collateral;
  /** Margin in percent: the leverage is 1 / (LtvRate / 100 - 1) + 1. */
  LtvRate?: number;
  InterestRate?: number;
  BorrowFeeRate?: number;
  RepayFeeRate?: number;
  SafePriceRate?: number;
  LiqRate?: number;
  LimitPickPriceRate?: number;
  /** Whole units of the collateral coin. */
  MinTradeValue?: number;
  MaxTradeValue?: number;
  /** What can still be borrowed. */
  AvailableBalance?: number;
  /** Orders the list. */
  Balance?: number;
}
