import BigNumber from 'bignumber.js';
import type { AchLimits, OfferedPromotion } from '../../../api';
import type { TextKey, TextValues } from '../../../i18n';
import { INST_DEP_LIMIT } from '../../../tables';
import { Utils } from '../../../utils';
import type { PaidOrder } from './results';

const money = (amount: BigNumber.Value) => `$ ${Utils.formatMoneyByLocale(amount)}`;

/** What a deposit in one transfer earns at once. Nobody is promised more than may still be advanced to them. */
export function singleDepositText(
  { amount = 0, term = 0, term_rate }: PaidOrder,
  limits: AchLimits | undefined,
  promotion: OfferedPromotion | undefined,
): { key: TextKey; values: TextValues } {
  const left = limits?.RemainInstantCredit === undefined ? INST_DEP_LIMIT : limits.RemainInstantCredit / 100;
  const advanced = BigNumber.min(amount, left);
  const values = {
    amount: money(amount),
    inst_dep_amount: money(advanced),
    term: `${term * 30} days`,
    rate: String(promotion?.rate ?? term_rate ?? 4),
  };
  if (term > 0) return { key: 'bank_info.invest_limit', values };
  const isWhole = advanced.eq(amount) && new BigNumber(amount).lt(INST_DEP_LIMIT);
  return { key: isWhole ? 'bank_info.deposit_less_limit' : 'bank_info.deposit_gather_limit', values };
}
