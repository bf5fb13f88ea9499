import BigNumber from 'bignumber.js';
import type { BuyOrder } from '../../../api';
import { PAYMENT_TYPE } from '../../../tables';
import { type DepositPaymentMethod, firstChoice, isUsable } from '../methods';

export interface MethodChoice {
  offered: DepositPaymentMethod[];
  /** The one to begin with. */
  method?: DepositPaymentMethod;
  /** Can't carry the amount of the order. */
  disabledItem?: DepositPaymentMethod;
}

/** How an order can be paid. `ownType` is the only way for one that was placed with it, unless that is closed now. */
export function chooseMethods(
  methods: DepositPaymentMethod[],
  order: BuyOrder,
  hasBank: boolean,
  ownType?: string,
): MethodChoice {
  if (ownType !== undefined) {
    const method = methods.find(({ key }) => key === ownType);
    const offered = methods.filter((one) => one === method || (method && !isUsable(method) && isUsable(one)));
    return { offered, method };
  }
  const open = methods.filter(isUsable);
  const [first] = open;
  const isTooMuch = first?.key === PAYMENT_TYPE.EMAIL && new BigNumber(order.amount ?? 0).gt(first.limit ?? Number.NaN);
  const disabledItem = isTooMuch ? first : undefined;
  const usable = open.filter((method) => method !== disabledItem);
  return { offered: open, method: firstChoice(usable, hasBank), disabledItem };
}
