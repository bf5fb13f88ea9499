import BigNumber from 'bignumber.js';

/** The base of growth without a pause, with the digits that the platform's own figures are computed with. */
// biome-ignore lint/suspicious/noApproximativeNumericConstant: more digits would give other figures
export const e = 2.71828;

/** A rate that grows without a pause, as what it earns in a year: both in percent. */
export const toYearly = (rate: string): BigNumber => new BigNumber(e ** (Number(rate) / 100)).minus(1).times(100).dp(2);

/** What is earned in a year, as the rate that has to grow without a pause: both in percent. */
export const toContinuous = (rate: string): BigNumber =>
  new BigNumber(Math.log(new BigNumber(rate).div(100).plus(1).toNumber())).div(Math.log(e)).times(100).dp(2);

interface Saving {
  /** Percent a year. */
  rate: BigNumber.Value;
  /** Contributions a year. */
  k: number;
  /** How many contributions there are. */
  count: number;
}

// Thousands of digits would come out of fifty years.
const Precise = BigNumber.clone({ POW_PRECISION: 60 });

/** What one dollar grows to that is put aside at the start of each period. */
export function growthOf({ rate, k, count }: Saving): BigNumber {
  const perPeriod = new Precise(rate).div(100).div(k);
  const once = perPeriod.plus(1);
  return once.pow(count).minus(1).div(perPeriod).times(once);
}
