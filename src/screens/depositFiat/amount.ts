import BigNumber from 'bignumber.js';
import type { AchLimits } from '../../api';
import type { TextKey } from '../../i18n';
import { MIN_DEPOSIT_AMOUNT, PAYMENT_TYPE } from '../../tables';
import { Utils } from '../../utils';
import type { DepositPaymentMethod } from './methods';

/** Dollars that one transfer from a bank can bring, and one wire. */
const mostByTransfer = 5000;
const mostByWire = 500_000;

const transfersFor = (amount: string) =>
  new BigNumber(amount || 0).div(mostByTransfer).integerValue(BigNumber.ROUND_CEIL).toNumber();

/** The limit of the chosen method that an amount breaks, as the key of its text. */
export function validateAmount(
  amount: string,
  method: DepositPaymentMethod | undefined,
  limits: AchLimits | undefined,
): TextKey | undefined {
  switch (method?.key) {
    case PAYMENT_TYPE.EMAIL:
      return new BigNumber(amount).gt(method.limit ?? Number.NaN) ? 'deposit_fiat.max_zelle' : undefined;
    case PAYMENT_TYPE.PLAID:
      if (!limits?.RemainTx) return 'deposit_fiat.max_txn';
      return transfersFor(amount) > limits.MaxPendingTx ? 'deposit_fiat.excess_txn' : undefined;
    case PAYMENT_TYPE.PRIMETRUST:
      return new BigNumber(amount).gt(mostByWire) ? 'validator.max_deposit' : undefined;
    default:
      return undefined;
  }
}

/** What the messages above name, and that of the least amount. */
export function amountValues(amount: string, method: DepositPaymentMethod | undefined, limits?: AchLimits) {
  const { MaxPendingTx = 0, RemainTx = 0 } = limits ?? {};
  return {
    amountFiat: Utils.formatMoneyByLocale(MIN_DEPOSIT_AMOUNT.USD),
    currency: 'USD',
    max: Utils.formatMoneyByLocale(mostByWire),
    zelle_limit: Utils.formatCurrencyByLocale(method?.limit),
    max_tx: MaxPendingTx,
    number_of_tx: transfersFor(amount),
    already_tx: MaxPendingTx - RemainTx,
  };
}
