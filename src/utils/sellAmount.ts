import { t } from '../i18n';
import { SELL_MIN_AMOUNT } from '../tables/amounts';
import { type Amount, decimal } from './decimal';
import { formatDollars, formatMoneyByLocale } from './money';

/**
 * What is wrong with the part of an investment that somebody wants to sell, in words. All of it can be sold, or so much
 * that both the part and the rest are worth an order.
 */
export function sellAmountError(text: string | undefined, investment: Amount): string | undefined {
  if (!text?.trim()) return t('validator.required');
  const amount = decimal(text);
  const whole = decimal(investment);
  const max = formatDollars(whole);
  if (!amount.gte(SELL_MIN_AMOUNT)) return t('validator.min', { min: formatDollars(SELL_MIN_AMOUNT) });
  if (!amount.lte(whole)) return t('validator.max', { max });
  const rest = whole.minus(amount);
  if (rest.isZero() || rest.gte(SELL_MIN_AMOUNT)) return undefined;
  const most = whole.minus(SELL_MIN_AMOUNT);
  return t('account_history_detail.invest.end_term_valid_amount', { valid_amount: formatMoneyByLocale(most), max });
}

/** All of an investment, as the field for its sale writes it: 500.00 is "500". */
export const sellAmountOf = (investment: Amount): string => decimal(investment).toFixed();
