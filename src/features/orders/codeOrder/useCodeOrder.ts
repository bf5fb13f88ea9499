import { codeHeaders, type Order, useOrder } from '../../../api';
import type { TextKey } from '../../../i18n';
import { getCurrentRoute, navigationRef } from '../../../navigation/navigationRef';
import { setAlert, setToast, type ToastItem, tellPlainly } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import type { ErrorRecord } from '../../../utils';

export interface CodeOrder<Answer> {
  order: Order;
  /** Whether an answer says that the order was taken. One that isn't understood counts like none. */
  isTaken?: (answer: Answer) => boolean;
  /** Leads on from the code screen. */
  onDone: (answer: Answer) => unknown;
  /** Own words for a refusal. Without any the code screen tells the reason. */
  toastOf?: (error: ErrorRecord) => ToastItem | undefined;
  /** Opens the history that would show the order, in place of every screen that could send it again. */
  openHistory: () => unknown;
  /** Says there that it may have gone through. */
  noAnswer: TextKey;
}

/**
 * Sends orders that ask for the second factor, one at a time. `submit` takes the codes as the code screen hands them over:
 * `<RequestButton onSubmit={(...codes) => submit(codes, { order, ... })} />`. A refusal goes back to that screen, where
 * other codes can be tried.
 */
export function useCodeOrder() {
  const { busy, send } = useOrder();

  async function submit<Answer>(codes: (string | undefined)[], given: CodeOrder<Answer>) {
    const [otp, smsToken, smsCode] = codes;
    const outcome = await send<Answer>({ ...given.order, otpHeaders: codeHeaders(otp, smsToken, smsCode) });
    // An earlier one is still on its way, and leads on by itself.
    if (!outcome) return;
    const { isTaken = () => true } = given;
    if (outcome.result === 'done' && isTaken(outcome.answer)) {
      await given.onDone(outcome.answer);
      return;
    }
    if (outcome.result === 'refused') {
      // Without a connection the code has not served, and the code screen takes none twice: another one has to open.
      if (outcome.error.status === 0) {
        if (getCurrentRoute()?.name === Route.GOOGLE_AUTHENTICATION) navigationRef.goBack();
        return tellPlainly(outcome.message);
      }
      const toast = given.toastOf?.(outcome.error);
      if (toast) setToast(toast);
      throw outcome.error;
    }
    given.openHistory();
    const close = [{ text: 'common.button.ok' }];
    setAlert('common.no_answer_title', given.noAnswer, close, false, 'info');
  }

  return { busy, submit };
}
