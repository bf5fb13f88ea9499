import type { Amount } from './decimal';
import { formatMoneyByLocale } from './money';

const room = 10;

/** An amount of coins where there is little room. Decimals give way, the whole part never does. */
export function formatAmountCoin(amount: Amount, decimals = 4): string {
  const text = formatMoneyByLocale(amount, undefined, decimals);
  const [whole = ''] = text.split('.');
  return text.slice(0, Math.max(room, whole.length));
}
