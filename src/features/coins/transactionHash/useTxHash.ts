import { useRef } from 'react';
import { type CaptchaHandle, CoinDepositServices, type CoinID, type OrderOutcome, useOrder } from '../../../api';
import type { FormName } from '../../../store';
import { LIMIT_RETRY_TIME } from '../../../tables';
import { Utils } from '../../../utils';

export interface TxHashValues {
  txHash: string;
}
/** The form in which somebody names the transfer that they have made. */
export const TRANSACTION_HASH_FORM: FormName<TxHashValues> = 'TRANSACTION_HASH_FORM';

/** Sends the name of a transfer. A refused captcha is tried again so often, for as long as the form exists. */
export function useTxHash(depositId: CoinID | undefined) {
  const order = useOrder();
  const captcha = useRef<CaptchaHandle>(null);
  const left = useRef(LIMIT_RETRY_TIME);

  const send = ({ txHash }: TxHashValues, follow: (outcome: OrderOutcome<unknown>) => unknown) => {
    if (depositId === undefined) return;
    const isCaptchaRefused: typeof Utils.checkCaptchaInValid = (error) => {
      const isRefused = Utils.checkCaptchaInValid(error);
      if (isRefused) left.current -= 1;
      return isRefused;
    };
    const request = CoinDepositServices.txHashOf(depositId, txHash.trim(), captcha.current);
    void order.send({ ...request, retries: left.current, isCaptchaRefused }, follow);
  };
  return { busy: order.busy, captcha, send };
}
