import BigNumber from 'bignumber.js';
import type { TextKey } from '../../../i18n';
import { MIN_AMOUNT } from '../../../tables';
import { isAch, isWire, isZelle, type WithdrawFiatValues } from './values';

export const leastByAch = 1;
const leastByWire = MIN_AMOUNT.fiat ?? 0;

interface Limits {
  /** Cents that can leave now. */
  availableWithdraw?: number;
  /** Dollars. */
  fee: number;
  limit: number | null;
}

/** Which rule an amount breaks, as the key of its text. The fee counts as a part of what leaves. */
export function validateAmount(values: WithdrawFiatValues, { availableWithdraw, fee, limit }: Limits) {
  const amount = new BigNumber(values.Amount || 0);
  const total = amount.plus(fee);
  const available = new BigNumber(availableWithdraw ?? 0).div(100);
  const rules: [TextKey, boolean][] = [
    ['validator.required', !(amount.gt(0) && amount.isFinite())],
    ['validator.withdraw_greater_than', isAch(values) && total.lt(leastByAch)],
    ['validator.suggest_other_payment', isWire(values) && total.lt(leastByWire)],
    ['validator.balance_not_enough', !total.lte(available)],
    ['validator.reach_day_limit', isZelle(values) && limit !== null && limit <= 0],
    ['validator.withdraw_amount_max', isZelle(values) && limit !== null && total.gt(limit)],
  ];
  return rules.find(([, isBroken]) => isBroken)?.[0];
}
