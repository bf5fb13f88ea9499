import { store } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';
import { sentenceOf, showFault } from '../failures';

/** Tells of a wrong code. Other failures are the opener's to tell; only if it has said nothing since, this does. */
export function tellFailure(failure: unknown, since: number) {
  const error = failure as ErrorRecord;
  if (Utils.isTwoFactor(error)) {
    showFault('google_auth.error');
    return;
  }
  const { toasts, alert } = store.getState().toast;
  const isTold = alert !== null || (toasts[0]?.timestamp ?? 0) >= since;
  if (!isTold) showFault(sentenceOf(failure) ?? Utils.getErrorRequestMessage(error));
}
