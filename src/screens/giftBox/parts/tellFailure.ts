import type { OrderOutcome } from '../../../api';
import { setToast } from '../../../store';

/** Why a task has earned nothing. Where nobody knows, the spins and the tasks have been read again: they tell. */
export const tellFailure = (outcome: Exclude<OrderOutcome<unknown>, { result: 'done' }>) =>
  setToast({
    message: outcome.result === 'unknown' ? 'common.no_answer_see' : outcome.message,
    no_send_report: true,
  });
