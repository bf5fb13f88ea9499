import { type Order, useOrder } from '../../../api';
import { askAboveSheet } from '../../../components';
import { useQuestion } from '../../../features';
import { setToast, tellDone, tellPlainly } from '../../../store';
import { refusalOf } from './refusalOf';
import type { DetailHost } from './types';

/** Asks whether an order shall be cancelled, does it once, and tells what became of it. */
export function useCancel({ onDismiss, onRefreshList, setLoading }: DetailHost) {
  const order = useOrder();
  const askOnce = useQuestion();

  const cancel = async (request: Order, title = '') => {
    const des = 'account_activity_detail.deposit.cancel_deposit';
    if (!(await askOnce(() => askAboveSheet({ title, des })))) return;
    setLoading(true);
    const outcome = await order.send(request);
    setLoading(false);
    if (!outcome) return;
    if (outcome.result === 'refused') {
      setToast({ message: refusalOf(outcome.error) });
      return;
    }
    outcome.result === 'done' ? tellDone() : tellPlainly('account_activity.no_answer');
    // The list tells what holds now.
    onDismiss();
    onRefreshList();
  };

  return { isCancelling: order.busy, cancel };
}
