import { WithdrawServices } from '../../../api';
import { setAlert, setToast, store } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';

/** A bonus has to stay for a while. */
const bonusCode = -2015;

/** Whether the platform would let an amount go, in cents. If not, the customer is told why. */
export async function mayLeave(question: Parameters<typeof WithdrawServices.checkAmount>[0], title = '') {
  try {
    await WithdrawServices.checkAmount(question);
    return true;
  } catch (failure) {
    const error = failure as ErrorRecord;
    if (Utils.getErrorResponseCode(error) === bonusCode) {
      store.dispatch(setAlert(title, 'common.bonus_withdraw_error', [{ text: 'common.button.ok' }], true, 'fail'));
    } else store.dispatch(setToast({ message: Utils.getErrorRequestMessage(error) }));
    return false;
  }
}
