import BigNumber from 'bignumber.js';
import type { CollateralLoanCreate } from '../../../api';
import { t } from '../../../i18n';
import { MIN_BORROW_AMOUNT } from '../../../tables';
import { Utils, Validators } from '../../../utils';
import type { CreditValues } from './form';

export const requiredAmount = Validators.isRequired('borrow.amount_required');

export function validateMinAmount(value: unknown) {
  const min = MIN_BORROW_AMOUNT.USD;
  const isLess = Validators.minValue(min)(value);
  return isLess && t('borrow.min_amount', { min: Utils.formatMoneyByLocale(min), currency: 'USD' });
}

/** A loan that buys a coin, as the platform is asked for it. */
export const createCredit = (values: CreditValues): CollateralLoanCreate => ({
  IsStaking: false,
  Collateral: Math.max(Utils.formatCollateralToServer(values.collateralAmount), 0),
  Amount: Utils.formatAmountToServer(values.brenmoorAmount),
  CollateralID: values.collateralType.ID,
  FiatCurrency: 'USD',
  Period: values.termRate.terms,
  ExchangeCollateralID: values.fiatCurrency.Collateral?.ID,
  ExchangeMaxAmount: Utils.formatCollateralToServer(values.exchangeMaxAmount),
  InterestRate: new BigNumber(values.termRate.rate).times(100).toNumber(),
  IsIsolated: values.isIsolated === true,
  Type: 1,
});

/** What the customer agrees to, in one text. */
export function questionOf(values: CreditValues, collateralRate: number | undefined): string {
  const { termRate, isIsolated } = values;
  const facts = {
    buy_amount: `${new BigNumber(values.brenmoorAmount).toFormat(2, BigNumber.ROUND_DOWN)} USD`,
    borrow_amount: `${new BigNumber(values.exchangeMaxAmount).toFormat(4, BigNumber.ROUND_DOWN)} ${values.fiatCurrency.Symbol}`,
    term: t('crypto_credit.days', { days: termRate.term_days }),
    rate: `${termRate.rate}% APR`,
    start_date: Utils.calculateTermEnd(Utils.inDays(0)),
    end_date: Utils.calculateTermEnd(Utils.inDays(termRate.term_days)),
  };
  if (isIsolated) return t('crypto_credit.confirm_isolate_text', facts);
  const mark = '{rate}';
  const text = t('crypto_credit.confirm_credit_text', { ...facts, collateral_value: collateralRate || mark });
  // Nobody knows it, or nothing is secured yet.
  return text.replace(t('crypto_credit.secured', { collateral_value: mark }), '');
}

/** Refusals that have words of ours. */
export const refusals = {
  '-9009': 'crypto_credit.invalid_wallet_address',
  '-9024': 'crypto_credit.max_of_collateral',
  '-9030': 'crypto_credit.reserve_not_enough',
  '-1076': 'common.error',
};
