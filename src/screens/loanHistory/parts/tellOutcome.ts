import { HTTP_STATUS_404, loanRefusal, type OrderOutcome } from '../../../api';
import { tellNoAnswer } from '../../../features';
import { setToast, tellDone } from '../../../store';

/** Says what became of an order, and whether it isn't offered again: it may have gone through, or its loan is over. */
export function tellOutcome(outcome: OrderOutcome<unknown>): boolean {
  if (outcome.result === 'refused') {
    setToast({ message: loanRefusal(outcome) });
    return outcome.error.status === HTTP_STATUS_404;
  }
  if (outcome.result === 'done') tellDone();
  else tellNoAnswer('loan_history.no_answer');
  return true;
}
