import BigNumber from 'bignumber.js';
import type { AchLimits, OfferedPromotion } from '../../../api';
import { type TextKey, type TextValues, t } from '../../../i18n';
import { INST_DEP_LIMIT } from '../../../tables';
import { Utils } from '../../../utils';
import type { PaidOrder } from './results';

const money = (amount: BigNumber.Value) => Utils.formatDollars(amount, { sign: '$ ' });

/** The part of a deposit that can be advanced to the customer now. */
export function creditFor(amount: PaidOrder['amount'], limits: AchLimits | undefined): BigNumber {
  const left = limits?.RemainInstantCredit === undefined ? INST_DEP_LIMIT : limits.RemainInstantCredit / 100;
  return BigNumber.min(amount ?? 0, left);
}

/** What a deposit in one transfer earns at once. Nobody is promised more than may still be advanced to them. */
export function singleDepositText(
  { amount = 0, term = 0, term_rate }: PaidOrder,
  limits: AchLimits | undefined,
  promotion: OfferedPromotion | undefined,
): { key: TextKey; values: TextValues } {
  const advanced = creditFor(amount, limits);
  const values = {
    amount: money(amount),
    inst_dep_amount: money(advanced),
    term: t('deposit_fiat.days', { count: term * 30 }),
    rate: String(promotion?.rate ?? term_rate ?? 4),
  };
  if (term > 0) return { key: 'bank_info.invest_limit', values };
  if (!advanced.gt(0)) return { key: 'bank_info.deposit_later', values };
  const isWhole = advanced.eq(amount) && new BigNumber(amount).lt(INST_DEP_LIMIT);
  return { key: isWhole ? 'bank_info.deposit_less_limit' : 'bank_info.deposit_gather_limit', values };
}
