import BigNumber from 'bignumber.js';
import type { PayInfo } from '../../../api';
import type { TextKey } from '../../../i18n';
import { Utils } from '../../../utils';

/** The ways to pay a match, by the numbers of the server. */
export const PAY_BY = { USD: 1, COLLATERAL: 2, QOX: 3, RE_BORROWING: 4, STABLE_COIN: 6 } as const;
export type PayMethod = Exclude<keyof typeof PAY_BY, 'QOX'>;

export const PAY_BY_LIST: { id: PayMethod; label: TextKey; tooltipDesc?: TextKey }[] = [
  { id: 'USD', label: 'repay.usd' },
  { id: 'STABLE_COIN', label: 'repay.stable_coin' },
  { id: 'COLLATERAL', label: 'repay.collateral' },
  { id: 'RE_BORROWING', label: 'repay.re_borrowing', tooltipDesc: 'repay.re_borrowing_desc' },
];

/** What is owed in cents, before or after the day on which interest is due. */
export function billOf(info: PayInfo, payAt?: string, now = Date.now()) {
  const isEarly = Math.trunc((now - Utils.timeOf(payAt)) / 1000) < 0;
  const fee = isEarly ? info.PayFee : info.OverDueFee;
  return {
    isEarly,
    fee,
    total: BigNumber.sum(info.Amount, info.Interest, fee, info.MatchingFee).toNumber(),
  };
}

/** Whether a match can be paid in this way now. */
export function isPossible(method: PayMethod, info: PayInfo): boolean {
  const { ReBorrow, ReBorrowAmount, ReBorrowRate, PayCollaterals, PayStablecoins } = info;
  if (method === 'RE_BORROWING') return ReBorrow !== false && Number.isFinite(ReBorrowAmount + ReBorrowRate);
  if (method === 'COLLATERAL') return PayCollaterals !== null;
  return method !== 'STABLE_COIN' || PayStablecoins.length > 0;
}
