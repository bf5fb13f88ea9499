import BigNumber from 'bignumber.js';
import type { TermSetting } from '../../../api';
import { t } from '../../../i18n';
import type { DollarBalance } from '../../../utils/balance';
import { e } from './interest';

/** What savings can be put into, with the contributions a year. */
export const FREQUENCY_INDEX = { FLEX: 12, MONTHLY: 12, QUARTERLY: 4, SEMI_ANNUALLY: 2, CUSTOM: 12 };
export type FrequencyType = keyof typeof FREQUENCY_INDEX;

/** Months that the money is lent for. */
const FREQUENCY_TERM: Partial<Record<FrequencyType, number>> = { MONTHLY: 1, QUARTERLY: 3, SEMI_ANNUALLY: 6 };

/** Months between two contributions. */
export const getTerm = (product: FrequencyType): number => FREQUENCY_TERM[product] ?? 1;

export interface Product {
  label: string;
  /** A text key. */
  desc: string;
  value: FrequencyType;
}

/** What the balance earns a year. */
export const flexibleRate = (balance?: DollarBalance) => Number(balance?.CurrentInterestRate) || 4;

/** The same as a rate of monthly payments: it grows all the time. */
export function getContinuousRate(balance?: DollarBalance): number {
  const growth = e ** (flexibleRate(balance) / 100 / 12);
  return new BigNumber(growth)
    .minus(1)
    .times(12 * 100)
    .dp(4)
    .toNumber();
}

/** Percent a year; an empty text where nobody has said it yet. */
export function getRate(product: FrequencyType, terms: TermSetting[], balance?: DollarBalance): number | string {
  if (product === 'FLEX') return getContinuousRate(balance);
  return terms.find((term) => term.terms === FREQUENCY_TERM[product])?.rate || '';
}

const group = 'extension.periodic_investment';
const lent = [
  { value: 'MONTHLY', desc: `${group}.term_1_month` },
  { value: 'QUARTERLY', desc: `${group}.term_3_month` },
  { value: 'SEMI_ANNUALLY', desc: `${group}.term_6_month` },
] as const;

/** The choices, with the rates that hold now. A term without a rate can't be chosen. */
export const getFrequencyTypeOption = (terms: TermSetting[], balance?: DollarBalance): Product[] => [
  { label: `${flexibleRate(balance)}% APY`, desc: `${group}.flex`, value: 'FLEX' },
  ...lent
    .map((product) => ({ ...product, rate: getRate(product.value, terms) }))
    .filter(({ rate }) => rate !== '')
    .map(({ rate, ...product }) => ({ ...product, label: `${rate}% APR` })),
  { label: t(`${group}.custom`), desc: `${group}.calculation_only`, value: 'CUSTOM' },
];
