import { type Order, type OrderOutcome, sendOrder } from '../../../api';
import { setToast, tellDone } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';

/** A refused captcha can look like a wrong code. */
export const isCaptchaRefused = (error: ErrorRecord) =>
  Utils.checkCaptchaInValid(error) ||
  (error.data as { message?: unknown } | undefined)?.message === 'invalid recaptcha';

interface Told {
  /** Nobody knows whether the money has moved. */
  tellLost: () => void;
  /** Refusals that are not told here: the code screen takes them. */
  isTheirs?: (error: ErrorRecord) => boolean;
}

/** Sends an order that moves money, once, and tells what became of it. */
export async function sendCardOrder(order: Order, { tellLost, isTheirs }: Told): Promise<OrderOutcome<unknown>> {
  const outcome = await sendOrder(order);
  if (outcome.result === 'done') tellDone();
  else if (outcome.result === 'unknown') tellLost();
  else if (isTheirs?.(outcome.error)) throw outcome.error;
  else setToast({ message: outcome.message });
  return outcome;
}
