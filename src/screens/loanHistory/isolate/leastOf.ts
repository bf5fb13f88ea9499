import BigNumber from 'bignumber.js';

/** The least that isolates a match, from units of 10^-8. Rounded up: with less it would be refused. */
export const leastOf = (units: number) => new BigNumber(units).div(1e8).dp(4, BigNumber.ROUND_UP).toFormat();
