import BigNumber from 'bignumber.js';

/** Amounts are typed with two decimals. Whoever takes out all that they say takes the rest of a cent, too. */
export const takenOut = (amount: string, free: number | undefined): string => {
  const all = new BigNumber(free ?? Number.NaN);
  return all.dp(2, BigNumber.ROUND_DOWN).eq(amount) ? all.toFixed() : amount;
};
