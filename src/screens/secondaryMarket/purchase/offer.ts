import BigNumber from 'bignumber.js';
import type { VoidOrder } from '../../../api';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';

type Offer = Pick<VoidOrder, 'amount' | 'balance'>;

/** What a buyer pays. */
export const priceOf = ({ amount, balance }: Offer) => new BigNumber(amount || balance || Number.NaN);
/** What is shown of it. */
export const sizeOf = ({ amount, balance }: Offer) => Utils.formatDollars(balance || amount);

/** 8 is 8.00%. */
export const fullRate = (rate: VoidOrder['rate']) => `${Utils.formatCurrencyByLocale(String(rate ?? ''))}%`;
export const daysOf = ({ days }: Pick<VoidOrder, 'days'>) =>
  t('pro.secondary_market.days', { days: Utils.formatMoneyByLocale(days) });

/** The day on which the bought rest of a term begins, and its last one. */
export function datesOf({ created_at, days }: Pick<VoidOrder, 'created_at' | 'days'>): [start: string, end: string] {
  const start = Utils.timeOf(created_at);
  if (Number.isNaN(start)) return ['', ''];
  const end = new Date(start);
  end.setDate(end.getDate() + (Number(days) || 0));
  return [Utils.calculateTermEnd(start), Utils.calculateTermEnd(end)];
}
