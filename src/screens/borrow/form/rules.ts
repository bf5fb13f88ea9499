/*
 * Judges a typed loan and gives back the first message that applies: nothing typed, below the
 * minimum, above the configured maximum, or above what the term's pool still holds. An amount that
 * passes gives a falsy value.
 */
import { t } from '../../../i18n';
import type { SystemConfig } from '../../../store';
import { MIN_BORROW_AMOUNT } from '../../../tables';
import { Utils, Validators } from '../../../utils';
import type { BorrowValues } from './form';

const required = Validators.isRequired('borrow.amount_required');
const money = Utils.formatMoneyByLocale;

/** What forbids a loan of so many dollars. A limit that nobody tells is none. */
export function checkAmount(
  amount: string,
  { termRate }: Partial<BorrowValues>,
  { API_BORROW_MAX_USD_LOAN }: SystemConfig = {},
) {
  const { USD: min } = MIN_BORROW_AMOUNT;
  if (required(amount)) return required(amount);
  if (Validators.minValue(min)(amount)) return t('borrow.min_amount', { min: money(min), currency: 'USD' });
  // The setting counts cents: '100000' is a limit of 1,000 dollars, so 1000.01 is refused.
  const max = API_BORROW_MAX_USD_LOAN && Utils.formatAmount(API_BORROW_MAX_USD_LOAN);
  if (Validators.maxValue(max)(amount)) return t('borrow.max_value', { max: money(max) });
  const pool = termRate?.balance;
  return Validators.maxValue(pool)(amount) && t('borrow.not_enough_pool', { max_pool: money(pool) });
}
