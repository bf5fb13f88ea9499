import { loanRefusal, type OrderOutcome } from '../../../api';
import { tellNoAnswer } from '../../../features';
import { setToast, tellDone } from '../../../store';

/** Says what became of an order, and whether it may have gone through: then it isn't offered again. */
export function tellOutcome(outcome: OrderOutcome<unknown>): boolean {
  if (outcome.result === 'refused') {
    setToast({ message: loanRefusal(outcome) });
    return false;
  }
  if (outcome.result === 'done') tellDone();
  else tellNoAnswer('loan_history.no_answer');
  return true;
}
