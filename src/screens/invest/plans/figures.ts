import BigNumber from 'bignumber.js';
import type { PlanFigures } from '../../../api';
import type { Amount } from '../../../utils/decimal';
import { formatDollars } from '../../../utils/money';
import { growthOf } from './interest';

/** An amount that never breaks behind its sign. */
export const dollars = (amount: Amount) => formatDollars(amount, { sign: '$\u00a0' });

/** Percent, with two decimals. */
export const getPercent = (part: BigNumber.Value, whole: BigNumber.Value): string =>
  new BigNumber(part).div(whole).times(100).dp(2).toFixed();

/** What is paid in, and what comes on top. */
export function totalsOf({ k, n, pmt, fv }: PlanFigures) {
  const count = new BigNumber(k).times(n);
  const contributed = count.times(pmt);
  return { count: count.toNumber(), contributed, interest: new BigNumber(fv).minus(contributed) };
}

const mostPoints = 6;

/** How the savings grow: at most six moments, at equal distances, the last of which is the goal. */
export function growthPoints({ k, n, pmt, fv, rate }: PlanFigures) {
  const years = Number(n);
  // The months of one year; the years of several.
  const units = years === 1 ? k : years;
  const step = Math.ceil(units / mostPoints);
  const points = Math.ceil(units / step);
  return Array.from({ length: points }, (_, point) => {
    const unit = units - step * (points - 1 - point);
    const count = years === 1 ? unit : unit * k;
    return {
      months: (count * 12) / k,
      contributed: new BigNumber(pmt).times(count).toNumber(),
      // The goal itself, not what a computed contribution comes to with all its digits.
      value: unit === units ? Number(fv) : growthOf({ rate, k, count }).times(pmt).toNumber(),
    };
  });
}
