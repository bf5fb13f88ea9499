import { WithdrawServices } from '../../../api';
import { setAlert, setToast } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';

/** A bonus has to stay for a while. */
const bonusCode = -2015;

interface Telling {
  /** The alert's, a text key. */
  title?: string;
  /** Every refusal is told in an alert, not only that of a bonus. */
  isAlert?: boolean;
}

/** Whether the platform would let an amount go, in cents. If not, the customer is told why. */
export async function checkOutgoing(
  question: Parameters<typeof WithdrawServices.checkAmount>[0],
  { title = '', isAlert = false }: Telling = {},
) {
  try {
    await WithdrawServices.checkAmount(question);
    return true;
  } catch (failure) {
    const error = failure as ErrorRecord;
    const isBonus = Utils.getErrorResponseCode(error) === bonusCode;
    const message = isBonus ? 'common.bonus_withdraw_error' : Utils.getErrorRequestMessage(error);
    if (isBonus || isAlert) setAlert(title, message, [{ text: 'common.button.ok' }], true, 'fail');
    else setToast({ message });
    return false;
  }
}
