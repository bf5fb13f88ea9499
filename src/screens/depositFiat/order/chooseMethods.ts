import BigNumber from 'bignumber.js';
import type { BuyOrder } from '../../../api';
import { PAYMENT_TYPE } from '../../../tables';
import { type DepositPaymentMethod, firstChoice } from '../methods';

export interface MethodChoice {
  offered: DepositPaymentMethod[];
  /** The one to begin with. */
  method?: DepositPaymentMethod;
  /** Can't carry the amount of the order. */
  disabledItem?: DepositPaymentMethod;
}

/** How an order can be paid. `ownType` is the only way for one that was placed with it. */
export function chooseMethods(
  methods: DepositPaymentMethod[],
  order: BuyOrder,
  hasBank: boolean,
  ownType?: string,
): MethodChoice {
  if (ownType !== undefined) {
    const offered = methods.filter(({ key }) => key === ownType).slice(0, 1);
    return { offered, method: offered[0] };
  }
  const [first] = methods;
  const isTooMuch = first?.key === PAYMENT_TYPE.EMAIL && new BigNumber(order.amount ?? 0).gt(first.limit ?? Number.NaN);
  const disabledItem = isTooMuch ? first : undefined;
  const usable = methods.filter((method) => method !== disabledItem);
  return { offered: methods, method: firstChoice(usable, hasBank), disabledItem };
}
