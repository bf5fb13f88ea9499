import { decimal, HALF_UP } from '../../../utils/decimal';

/** How many times the own money a position is: "3x". Nothing for a pair that doesn't say. */
export function leverageText(perDollar: number): string {
  const times = decimal(perDollar).plus(1);
  return times.isFinite() ? `${times.dp(2, HALF_UP).toFixed()}x` : '';
}
