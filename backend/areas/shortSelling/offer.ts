/** A coin that can be sold short, and the coin that secures it. */
export interface Pair {
  ID: number;
  margin: string;
  borrowed: string;
  /** Collateral to debt when a position opens, in percent like all rates here. */
  LtvRate: number;
  /** Of a year. */
  InterestRate: number;
  BorrowFeeRate: number;
  RepayFeeRate: number;
  /** How far stop loss and take profit stay away from the price. */
  SafePriceRate: number;
  /** Collateral to debt at which everything is bought back. */
  LiqRate: number;
  /** How far an expected price may be from the market's. */
  LimitPickPriceRate: number;
  /** Collateral coins. */
  MinTradeValue: number;
  MaxTradeValue: number;
}

const pair = (ID: number, borrowed: string, margin: string, LtvRate: number, InterestRate: number): Pair => ({
  ID,
  margin,
  borrowed,
  LtvRate,
  InterestRate,
  BorrowFeeRate: 0.2,
  RepayFeeRate: 0.2,
  SafePriceRate: 5,
  LiqRate: 110,
  LimitPickPriceRate: 10,
  MinTradeValue: 10,
  MaxTradeValue: 50_000,
});

export const pairs: Pair[] = [
  pair(1, 'BTC', 'USDT', 150, 8),
  pair(2, 'ETH', 'USDT', 150, 9),
  pair(3, 'ADA', 'USDT', 200, 12),
  pair(4, 'BTC', 'USDC', 150, 8),
  pair(5, 'DOGE', 'USDT', 180, 14),
];

export const pairByID = (ID: unknown) => pairs.find((one) => String(one.ID) === String(ID));
export const nameOf = ({ borrowed, margin }: Pair) => `${borrowed}/${margin}`;
/** Dollars that can be borrowed in a pair. */
export const poolOf = 1_000_000;
