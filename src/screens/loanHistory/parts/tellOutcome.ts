import { loanRefusal, type OrderOutcome } from '../../../api';
import { setToast } from '../../../store';

/** Says what became of an order, and whether it may have gone through: then it isn't offered again. */
export function tellOutcome(outcome: OrderOutcome<unknown>): boolean {
  if (outcome.result === 'refused') {
    setToast({ message: loanRefusal(outcome) });
    return false;
  }
  setToast(
    outcome.result === 'done'
      ? { message: 'common.message.success', status: 'SUCCESS' }
      : { message: 'loan_history.no_answer', no_send_report: true, duration: 6000 },
  );
  return true;
}
