import type { CoinID, Collateral } from '../collateral';

/** A coin that secures a loan, with the percentages at which something happens to it. */
export interface LoanCoin extends Collateral {
  /** It is sold when its worth falls to so many percent of the debt. */
  LiqPer?: number;
  /** To this an isolated match is topped up again. */
  Liq3Per?: number;
  AutoTopupPer?: number;
  AutoTopupToPer?: number;
}

/** What one lender gives. Dollars are cents, coins 10^-8 of one, rates hundredths of a percent. */
export interface CollateralLoanMatched {
  ID: number;
  Status: number;
  Amount: number;
  InterestRate: number;
  InterestAmount: number;
  created_at?: string;
  TermEnd?: string;
  /** From here on a payment is late. */
  PayAt?: string;
  /** Above 0 the match is isolated: secured by `Collateral` of the coin `Crypto` alone. */
  CryptoID: number;
  Crypto?: LoanCoin | null;
  Collateral: number;
  LiquidateCollateral: number;
  ReturnCollateral: number;
  /** Percent of the debt. */
  CollateralAmountRate: number;
  /** Dollars per coin. */
  LiquidationPrice: number;
  CanIsolated?: boolean;
  CanRecall?: boolean;
  CanTopup?: boolean;
  CanPay?: boolean;
  CanPayOff?: boolean;
  CanAutoTopup?: boolean;
  IsAutoTopup?: boolean;
}

/** The coin that is bought with a loan. */
export interface CollateralLoanExchange {
  ID: number;
  Status: number;
  MatchedAmount: number;
  FilledAmount: number;
  /** Dollars per coin. */
  Price: number;
  FilledCollateralAmount: number;
}

/** A loan against coins, as lists and its detail give it. Units are those of its matches. */
export interface CollateralLoan {
  ID: number;
  Status: number;
  /** 1 when the dollars buy a coin. */
  Type?: number;
  Amount: number;
  InitAmount: number;
  MatchedAmount: number;
  FiatCurrency: string;
  FiatAmount: number;
  InterestRate: number;
  /** What a reward takes off the rate, from `RewardAt` on. */
  ExtraRate: number;
  RewardAt?: string | null;
  /** Months of 30 days. */
  Period: number;
  FinishAt?: string | null;
  TermEnd?: string | null;
  CreatedAt?: string;
  UpdatedAt?: string;
  IsIsolated?: boolean;
  Collateral?: LoanCoin | null;
  /** The coins that it still waits for. */
  CollateralAmount: number;
  CollateralLoanMatcheds: CollateralLoanMatched[];
  CollateralLoanExchange?: CollateralLoanExchange | null;
  ExchangeCollateral?: Collateral | null;
  ExchangeMaxAmount: number;
  CanAutoTopup?: boolean;
  IsAutoTopup?: boolean;
  CanDelete?: boolean;
  CanRedeem?: boolean;
}

/** A loan that has just been made. */
export interface CreatedLoan extends CollateralLoan {
  /** All the coins that are needed; 0 when none is missing. */
  CollateralRequired: number;
  /** Those that are there. */
  CollateralBalance: number;
}

/** An order for a loan. */
export interface CollateralLoanCreate {
  /** Cents. */
  Amount: number;
  /** 10^-8 of a coin. */
  Collateral: number;
  CollateralID: CoinID | undefined;
  FiatCurrency: 'USD';
  /** Hundredths of a percent. */
  InterestRate: number;
  IsStaking: boolean;
  /** Months. */
  Period: number | undefined;
  IsIsolated?: boolean;
  PromotionID?: number;
  IsRefereeFirstFeeRate?: boolean;
  /** 1 when a coin is bought with the dollars. */
  Type?: 1;
  ExchangeCollateralID?: CoinID;
  /** The most that is bought of it, in 10^-8. */
  ExchangeMaxAmount?: number;
}

/** What a loan can be paid out in. US dollars have no coin. */
export interface ReserveBorrowCoin {
  Symbol: string;
  Name?: string;
  IconURL?: string;
  CollateralID?: CoinID;
  Collateral?: Collateral | null;
}

/** A term for which lenders have money. */
export interface TermDepositReserve {
  /** Months of 30 days. */
  terms: number;
  term_days: number;
  /** Percent a year. */
  rate: number;
  /** Dollars that can still be had. */
  balance?: number;
}

/** What a friend's invitation gives for the first loan. */
export interface RefereeFirstBorrow {
  FreeRate?: { Valid?: boolean; Terms?: number[] | null; TagImage?: string } | null;
  /** Cents. */
  Reward?: { Amount?: number } | null;
}

/** The credit line: dollars are cents, rates percent. */
export interface CollateralCreditSummary {
  CreditAvailableAmount: number;
  CollateralAmount: number;
  SumAmount: number;
  CollateralRate: number;
  AvgRate: number;
  IsAutoTopUp: boolean;
  CreditRate: number;
  RecallRate: number;
  LiquidateRate: number;
  AutoTopUpRate: number;
}

/** All isolated loans together. */
export interface CollateralIsolatedSummary {
  CollateralAmount: number;
  SumAmount: number;
  AvgRate: number;
}

/** How many coins can be added as security, and how many should. */
export interface TopupInfo {
  MaxCollateral: number;
  RecommendCollateral: number;
  SecuredCollateralRate: number;
}

export interface TopupAddress {
  Symbol: string;
  Address?: string;
  /** 4 when the exact amount has to be announced first. */
  Type?: number;
}

export interface MatchedLoanRecallInfo {
  CanRecall?: boolean;
  RequireCollateralRate: number;
  CurrentCollateralRate: number;
  CurrentCollateral: number;
  RequireCollateral: number;
  Symbol?: string;
}

/** A coin that can secure a match alone. */
export interface IsolatedCollateral extends Collateral {
  MinCollateral: number;
  MaxCollateral: number;
  IsolatedCollateralMinRate: number;
  CreditlineCollateralMinRate: number;
}

interface PayCoin {
  Symbol: string;
  Name?: string;
  Collateral?: { IconURL?: string } | null;
}

/** What paying a match costs, and what can pay it. */
export interface PayInfo {
  Amount: number;
  Interest: number;
  PayFee: number;
  OverDueFee: number;
  MatchingFee: number;
  /** Percent. */
  PayCollateralFeePer: number;
  /** Null when it can't be paid with collateral. */
  PayCollaterals: (PayCoin & { CapturedBalance: number })[] | null;
  PayStablecoins: (PayCoin & { PaymentBalance: number })[];
  StablecoinBalances: (PayCoin & { AvailableBalance: number })[];
  ReBorrow?: boolean;
  ReBorrowAmount: number;
  ReBorrowTerm: number;
  ReBorrowRate: number;
  ReBorrowInterest: number;
  ReBorrowMatchingFeeRate: number;
}
