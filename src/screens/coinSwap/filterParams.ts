import type { SwapCollateral } from '../../api';
import { Utils } from '../../utils';

/** What the list is asked for: whole days of the customer's calendar, and one coin. */
export function filterParams(values: Record<string, unknown>): Record<string, string> {
  const { from_date, to_date, symbol } = values as { from_date?: string; to_date?: string; symbol?: SwapCollateral };
  const params = {
    from_date: from_date && Utils.createUTCDate(from_date),
    to_date: to_date && Utils.createUTCDate(to_date, 23, 59, 59),
    symbol: symbol?.Symbol,
  };
  return Object.fromEntries(Object.entries(params).filter(([, value]) => value)) as Record<string, string>;
}
