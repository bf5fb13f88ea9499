import type { TextKey } from '../../../i18n';
import { DEFAULT_MIN_VALUE, MAX_AUTO_INVEST_AMOUNT } from '../../../tables';
import { type Amount, Utils } from '../../../utils';

type AmountValidator = (value: string) => TextKey | undefined;

/** The most that goes into a loan, in dollars: where nobody says, the least. */
export const mostOf = (available: number | undefined): number => available ?? DEFAULT_MIN_VALUE;

/** What is wrong with an amount for a loan. A balance that is not known limits nothing here: the server does. */
export const amountValidator =
  (most: number, balance: number): AmountValidator =>
  (value) => {
    const amount = Number(Utils.convertStringNumber(value)) || 0;
    if (amount === 0) return 'validator.amount_required';
    if (amount < DEFAULT_MIN_VALUE) return 'validator.min_usd';
    if (amount > most) return 'validator.max_amount';
    return amount > balance ? 'validator.over_limit_amount' : undefined;
  };

/** What is wrong with the most that a plan may invest. The field gives `min` and `max` to the sentences. */
export const autoInvestAmountValidator: AmountValidator = (value) => {
  const amount = Number(Utils.convertStringNumber(value)) || 0;
  if (amount === 0) return 'validator.amount_required';
  if (amount < DEFAULT_MIN_VALUE) return 'validator.min_usd';
  return amount >= MAX_AUTO_INVEST_AMOUNT ? 'validator.max_amount_invest' : undefined;
};

export const limitsOf = (most: Amount) => ({ min: DEFAULT_MIN_VALUE, max: Utils.formatMoneyByLocale(most) });
