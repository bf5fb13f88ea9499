import type { CollateralBalance } from '../collateral';

export const CRYPTO_TYPE = { STABLECOIN: 'stablecoin', COLLATERAL: 'collateral' } as const;

/** One way out for a coin. Amounts are whole 10^-8 of the coin, or of a dollar where dollars are paid out. */
export interface WithdrawNetwork {
  ID: number | string;
  /** The network's code, "BSC". */
  Network: string;
  /** What customers read. */
  Name: string;
  /** Taken out of what is sent. */
  WithdrawFee: number;
  MinWithdrawAmount: number;
  /** Only multiples of it can be sent. */
  WithdrawIntegerMultiple?: number | null;
  /** Anything but true: nothing can be sent over it now. */
  WithdrawEnable?: boolean;
  /** What an address has to match. */
  AddressRegex?: string | null;
  /** What the memo has to match, without which coins would be lost. */
  MemoRegex?: string | null;
  IsCheapTransferFee?: boolean;
  SpecialTips?: string | null;
}

/** A stablecoin in which dollars are paid out. */
export interface StablecoinCurrency {
  Symbol: string;
  Name?: string;
  IconURL?: string;
  Networks: WithdrawNetwork[];
  /** The dollars that can leave, in 10^-8 of one; none when nobody knows. */
  Balance?: number;
  BinanceEnabled: true;
  Type: typeof CRYPTO_TYPE.STABLECOIN;
}

/** A coin of the wallet, as it is withdrawn. */
export interface WithdrawnCoin extends CollateralBalance {
  /** It leaves over a network of the customer's choice. */
  BinanceEnabled?: boolean;
  Type?: undefined;
}

export type WithdrawCurrency = WithdrawnCoin | StablecoinCurrency;

/** What the withdrawal form is opened with. */
export interface WithdrawCryptoParams {
  crypto: WithdrawCurrency;
  /** Dollars leave: as which of these is chosen in the form. */
  stableCoins?: StablecoinCurrency[];
}

export interface WithdrawQuizQuestion {
  Question: string;
  Answers: string[];
  /** The place of the right answer. */
  Result: number;
  Hint?: string;
}

/** A coin's withdrawal. The amount is whole 10^-8 of it. */
export interface CollateralWithdrawRequest {
  receiver: string;
  amount: number;
  collateralId: number | string;
  symbol: string;
  bneNetwork?: string;
  bep2Memo?: string;
}

export interface CollateralWithdrawResult {
  /** 5 waits for the link in an e-mail. */
  Status?: number;
  Collateral?: { ID?: number | string } | null;
}

/** What a network costs; amounts are whole coins, as a number or a text. */
export interface NetworkFees {
  Network?: string;
  WithdrawFee?: number | string;
  MinWithdrawAmount?: number | string | null;
  /** Dollars. */
  Value?: number | string | null;
  Min30Value?: number | string | null;
  /** Percent. */
  RecallExcess?: number | string | null;
  LvtPer?: number | string | null;
  LtvDate?: string | null;
}

/** A coin in the table of fees. */
export interface CoinWithdrawFee extends NetworkFees {
  Asset: string;
  IconURL?: string;
  ExtraNetworks?: NetworkFees[] | null;
}
