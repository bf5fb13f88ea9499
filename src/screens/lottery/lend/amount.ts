import BigNumber from 'bignumber.js';
import type { LotteryTermSetting } from '../../../api';
import { t } from '../../../i18n';
import { type FormName, readCached } from '../../../store';
import { MIN_INVEST_AMOUNT } from '../../../tables';
import { Utils } from '../../../utils';

/** A way to lend, as the form offers it. */
export interface TermOption extends LotteryTermSetting {
  label: string;
  value: number;
}

export interface LendingValues {
  /** Dollars, as they were typed. */
  amount: string;
  term?: TermOption;
}
export const form: FormName<LendingValues> = 'LOTTERY_FORM';

/** Months are thirty days each. */
export const daysOf = (term: BigNumber.Value) => new BigNumber(term).times(30).toFixed();
export const percentOf = (rate: BigNumber.Value) => new BigNumber(rate).times(100).toFixed();

export const optionOf = (setting: LotteryTermSetting): TermOption => ({
  ...setting,
  label: t('lottery.lending_form.term_option', { days: daysOf(setting.term), percent: percentOf(setting.rate) }),
  value: setting.term,
});

/** How many tickets an amount brings. */
export function ticketsFor(amount?: string, term?: Partial<TermOption>): number {
  const count = new BigNumber(amount || 0).idiv(term?.amount_per_ticket || Number.NaN);
  return term?.id !== undefined && count.isFinite() ? count.toNumber() : 0;
}

/** Dollars that can be lent, from the balance in cents; below nothing there is nothing. */
export function availableDollars(cents = readCached('profileInterest')?.BrenmoorBalance): BigNumber {
  const dollars = new BigNumber(Utils.formatAmount(cents ?? 0));
  return dollars.gt(0) ? dollars : new BigNumber(0);
}

export function isMinFiat(value: string, { term }: Partial<LendingValues>): string | undefined {
  const least = term?.amount_per_ticket || MIN_INVEST_AMOUNT.USD;
  if (!value || !new BigNumber(value).lt(least)) return undefined;
  return t('invest.min_amount_fiat', { amountFiat: Utils.formatMoneyByLocale(least), currency: 'USD' });
}

export function isMaxFiat(value: string): string | undefined {
  const balance = availableDollars();
  if (balance.isZero()) return 'lottery.lending_form.enough_balance';
  if (!value || !new BigNumber(value).gt(balance)) return undefined;
  return t('validator.max_amount_invest', { max: Utils.formatMoneyByLocale(balance) });
}
