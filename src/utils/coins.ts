import type { Amount } from './decimal';
import { formatMoneyByLocale } from './money';

const room = 10;

/** An amount of coins where there is little room. Decimals give way, the whole part never does. */
export function formatAmountCoin(amount: Amount, decimals = 4): string {
  const text = formatMoneyByLocale(amount, undefined, decimals);
  const [whole = ''] = text.split('.');
  return text.slice(0, Math.max(room, whole.length));
}

/** Puts coins in the order of their symbols. */
export const bySymbol = (one: { Symbol: string }, other: { Symbol: string }) =>
  one.Symbol < other.Symbol ? -1 : Number(one.Symbol > other.Symbol);
