import type { CoinID } from '../collateral';

/** A coin that can be swapped. */
export interface SwapCollateral {
  ID: CoinID;
  Symbol: string;
  Name?: string;
  IconURL?: string;
  Address?: string;
  IsStablecoin?: boolean;
}

/** An order to swap. Amounts are whole 10^-8 of a coin; what is received is told after the fee. */
export interface CollateralSwapOrder {
  FromCollateralID: CoinID;
  FromCollateralAmount: number;
  ToCollateralID: CoinID;
  ToCollateralAmount: number;
  ToCollateralFeeAmount: number;
}

/** A swap of the past. Here the fee is still in what was received. */
export interface ListedSwap {
  FromCollateral?: { Symbol?: string } | null;
  ToCollateral?: { Symbol?: string } | null;
  CreatedAt?: string;
  FromCollateralAmount?: number | string | null;
  ToCollateralAmount?: number | string | null;
  FeeCollateralAmount?: number | string | null;
}
