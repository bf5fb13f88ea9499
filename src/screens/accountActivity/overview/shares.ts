import BigNumber from 'bignumber.js';

/** A part of all that came in: in percent, and as a part of one. Each is rounded once. */
export function shareOf(amount: number, totalIn: number): { percent: number; ratio: number } {
  if (totalIn === 0) return { percent: 0, ratio: 0 };
  const share = new BigNumber(amount).div(totalIn);
  return { percent: share.times(100).dp(2).toNumber(), ratio: share.dp(2).toNumber() };
}
