export type CoinID = number | string;

/** A coin as the platform lists it. Amounts are whole 10^-8 of a coin, prices dollars per coin. */
export interface Collateral {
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
  CollateralFlexs?: CollateralFlex[] | null;
  /** Deposit networks. */
  Chains?: NetworkRecord[] | null;
  IsStaking?: boolean;
  /** Off the loan rate, in hundredths of a percent. */
  StakingDiscountRate?: number;
  IsStablecoin?: boolean;
  /** An address alone is not enough: a memo belongs to it. */
  AddressTagEnabled?: boolean;
}

/** In which coin the flexible interest of a coin can be paid. Rates are percent a year. */
export interface CollateralFlex {
  CollateralID: CoinID;
  PayCollateralID: CoinID;
  PayCollateral?: Collateral;
  Rate?: number;
  ApyRate?: number;
}

/** What the customer holds of one coin. */
export interface CollateralBalanceItem {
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

/** What the customer holds and owes in a short-selling pair. */
interface PairPosition {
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
  MinOpenBorrowTransaction?: { RequestBorrowPrice?: number };
  MaxOpenBorrowTransaction?: { RequestBorrowPrice?: number };
}

export interface CollateralUserPair extends PairPosition {
  CollateralPairID: CoinID;
}

/** A short-selling pair, with the customer's position where the list was asked for with it. */
export interface CollateralPair extends PairPosition {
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

/** A network over which a coin comes in, as a coin or the exchange lists it. */
export interface NetworkRecord {
  ID?: CoinID;
  /** What the exchange calls the network. */
  chain?: string;
  Display?: string;
  /** The coin's ticker. */
  value?: string;
  /** False for the exchange's own wallet. */
  collateral?: boolean;
  WalletType?: number;
  DepositNetwork?: string;
  DepositNetworkName?: string;
  DepositEnabled?: boolean;
  IsCheapTransferFee?: boolean;
}

/** The same network, whoever listed it. */
export interface DepositNetworkOption {
  ID: CoinID;
  Symbol?: string;
  Display?: string;
  /** The wallet that secures loans and earns interest, not the exchange's. */
  Collateral: boolean;
  Chain?: string;
  WalletType?: number;
  DepositNetwork?: string;
  DepositNetworkName?: string;
  IsCheapTransferFee: boolean;
}

/** Where a coin arrives. */
export interface DepositAddress {
  Address: string;
  Symbol?: string;
  IconURL?: string;
}

/** A coin or currency of the exchange. One that comes in over several networks can be listed for each of them. */
export interface ExchangeCurrency extends NetworkRecord {
  value: string;
  label?: string;
  Symbol?: string;
  Name?: string;
  DepositMinAmount?: number;
  Chains?: NetworkRecord[] | null;
  IsBorrow?: boolean;
  IconURL?: string;
  icon_url?: string;
  AllowDeposit?: boolean;
  fiat?: boolean;
}

/** What is known of a coin that somebody wants to bring in: a record of it, or a few of its fields. */
export interface DepositedCoin {
  ID?: CoinID;
  Symbol?: string;
  Name?: string;
  Display?: string;
  DepositMinAmount?: number;
  FlexMaxAmount?: number;
  Collateral?: { ID?: CoinID; Symbol?: string } | null;
  CollateralFlex?: CollateralFlex;
  Chains?: NetworkRecord[] | null;
  /** It can secure loans. */
  IsBorrow?: boolean;
}

/** What the screen that shows a deposit address is opened with. */
export interface CryptoDepositParams {
  detail: DepositedCoin;
  /** The wallet that secures loans and earns interest, not the exchange's. */
  collateral?: boolean;
  groupCurrency?: NetworkRecord[] | null;
  /** What has been announced, as it was typed. */
  amount?: string;
  depositId?: CoinID;
}
