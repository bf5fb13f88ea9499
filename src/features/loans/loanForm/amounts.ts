import BigNumber from 'bignumber.js';

/** Whatever stands in a field, as a number to compute with. */
export const loanNumber = (value: unknown) => new BigNumber(String(value ?? ''));

/**
 * The text of a computed amount. What can't be computed leaves its field empty. It has more digits than any coin, and few
 * enough that computing back gives what was typed.
 */
export const loanText = (amount: BigNumber) =>
  amount.isFinite() ? amount.dp(12, BigNumber.ROUND_HALF_UP).toFixed() : '';

/** Dollars of the credit line that count for a loan, given its cents: an isolated loan has none of them. */
export const creditFor = (isIsolated = false, cents = 0) =>
  new BigNumber(isIsolated || !Number.isFinite(cents) ? 0 : cents).div(100);

/** How much of its collateral a loan can be, in whole percent: 66 of a coin that has to be worth 150. */
export const ltvOf = (coin?: { LvtPer?: number }): number => Math.floor((100 / (coin?.LvtPer || 150)) * 100);
