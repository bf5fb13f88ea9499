import { type Order, type OrderOutcome, useOrder, useRepeatable } from '../../../api';
import { askYes } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { tellNoAnswer } from '../../../features';
import { setToast, type ToastItem } from '../../../store';

interface Told extends Pick<ToastItem, 'message' | 'message_props' | 'duration'> {
  /** Said of a refusal, in place of the reason that the platform gives. */
  refusal?: string;
}

/** The screen from which something is saved. */
type Place = Pick<ScreenNavigation, 'goBack' | 'isFocused'>;

/** Whoever has gone on meanwhile stays where they are. */
export const leave = (place: Place) => {
  if (place.isFocused()) place.goBack();
};

/**
 * Sends what changes the budget, once however often it is tapped, and tells what became of it. `done` runs only when it
 * went through. Whoever saves the same again after a lost answer doesn't write it twice.
 */
export function useSaving() {
  const { busy, send } = useOrder();
  const { repeatable, settle } = useRepeatable();

  const sendAndTell = (
    order: Order,
    { refusal, message, ...success }: Partial<Told> = {},
    follow: (outcome: OrderOutcome<unknown>) => unknown,
  ) =>
    send(order.data ? repeatable(order) : order, async (outcome: OrderOutcome<unknown>) => {
      settle(outcome);
      if (outcome.result === 'refused') setToast({ message: refusal ?? outcome.message, status: 'ERROR' });
      else if (outcome.result === 'unknown') tellNoAnswer('budget.no_answer');
      else if (message) setToast({ ...success, message, status: 'SUCCESS' });
      await follow(outcome);
    });

  const save = (order: Order, success: Told | undefined, done?: (answer: unknown) => unknown) =>
    sendAndTell(order, success, (outcome) => (outcome.result === 'done' ? done?.(outcome.answer) : undefined));

  /** What may be gone is looked for in its list. */
  const remove = (order: Order, success: Told | undefined, place: Place) =>
    sendAndTell(order, success, ({ result }) => (result === 'refused' ? undefined : leave(place)));

  return { busy, save, remove };
}

/** Whether somebody means it. */
export const askToConfirm = (question: Parameters<typeof askYes>[0]) =>
  askYes({
    yes: question.isGrave ? 'common.button.delete' : 'common.button.confirm',
    no: 'common.button.cancel',
    status: question.isGrave ? 'fail' : 'info',
    ...question,
  });
