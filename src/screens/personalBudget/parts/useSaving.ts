import { type Order, type OrderOutcome, useOrder, useRepeatable } from '../../../api';
import { askAlert } from '../../../components';
import { setToast, type ToastItem } from '../../../store';

type Told = Pick<ToastItem, 'message' | 'message_props' | 'duration'>;

/**
 * Sends what changes the budget, once however often it is tapped, and tells what became of it. `done` runs only when it
 * went through. Whoever saves the same again after a lost answer doesn't write it twice.
 */
export function useSaving() {
  const { busy, send } = useOrder();
  const { repeatable, settle } = useRepeatable();

  const save = (order: Order, success: Told | undefined, done?: (answer: unknown) => unknown) =>
    send(order.data ? repeatable(order) : order, async (outcome: OrderOutcome<unknown>) => {
      settle(outcome);
      if (outcome.result === 'done') {
        if (success) setToast({ ...success, status: 'SUCCESS' });
        await done?.(outcome.answer);
      } else if (outcome.result === 'refused') setToast({ message: outcome.message, status: 'ERROR' });
      else setToast({ message: 'budget.no_answer', no_send_report: true, duration: 6000 });
    });

  return { busy, save };
}

interface Question {
  title?: string;
  des: string;
  yes?: string;
  no?: string;
  isGrave?: boolean;
  cancelable?: boolean;
}

/** Whether somebody means it. */
export async function isMeant({ title = '', des, yes, no = 'common.button.cancel', isGrave, cancelable }: Question) {
  const answer = await askAlert({
    title,
    des,
    cancelable,
    status: isGrave ? 'fail' : 'info',
    buttons: [
      { text: no, style: 'cancel' },
      {
        text: yes ?? (isGrave ? 'common.button.delete' : 'common.button.confirm'),
        style: isGrave ? 'destructive' : undefined,
      },
    ],
  });
  return answer === 1;
}
