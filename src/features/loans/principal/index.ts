import { type CollateralLoan, loanAmountOf } from '../../../api';
import { Utils } from '../../../utils';

/** The dollars of a loan; one that was asked for in another currency in both. */
export function principalOf(loan: CollateralLoan): string {
  const { FiatCurrency, FiatAmount } = loan;
  const dollars = Utils.formatCoins(Utils.formatAmount(loanAmountOf(loan)), 'USD');
  if (FiatCurrency === 'USD') return dollars;
  return `${Utils.formatCoins(Utils.formatAmount(FiatAmount), FiatCurrency, 2)} ~ ${dollars}`;
}
