import { AuthServices, errorRecordOf, type Order, type OrderOutcome, useOrder } from '../../../api';
import { analytics } from '../../../platform/analytics';
import { type FormName, setToast, settleForm, tellDone } from '../../../store';
import { VERIFIED_LEVEL } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';
import type { LogActivity } from '../activity';
import { forgetNote } from '../rejections';

/** What the frame of the application gives each of its parts. */
export interface StepProps {
  /** Covers the page; the cover goes with the last one who has asked for it. */
  setLoading: (isLoading: boolean) => void;
  logUserActivities: LogActivity;
  /** Opens a tab, counted from 0. */
  onChangeTab: (index: number) => void;
}

/** An event of the identity check: counted wherever the application runs. Nobody waits for it. */
export const count = (name: string, params: Record<string, unknown> = {}) =>
  void analytics.event(name, params).catch(() => undefined);

export const countFailure = (error: ErrorRecord, type: string) =>
  count('SUBMIT_KYC_FAIL', { error: JSON.stringify(error), type });

/**
 * What went wrong with something that was sent, or nothing. It counts as done once the profile tells of it. A profile
 * that is being reviewed says that everything has arrived, also where the answer was lost, or another try refused.
 */
export async function failureOf(outcome: OrderOutcome<unknown>): Promise<ErrorRecord | undefined> {
  if (outcome.result === 'unknown') forgetNote();
  try {
    const { VerifiedLevel = -1 } = await AuthServices.getUserProfile();
    const hasArrived = outcome.result === 'done' || VERIFIED_LEVEL.PROCESSING.includes(VerifiedLevel);
    return hasArrived ? undefined : outcome.error;
  } catch (failure) {
    return outcome.result === 'done' ? errorRecordOf(failure) : outcome.error;
  }
}

interface Submission {
  order: Order;
  /** Whose values are the platform's once the order is through. */
  form: FormName<object>;
  /** As the activity record and the analytics call it. */
  action: string;
  /** What the activity record tells. */
  data: object;
  /** No picture of the page goes to anybody with a report of the failure. */
  isSecret?: boolean;
  /** Once the profile tells what has been saved. */
  onDone: () => void;
}

/** Sends a part of the application: one at a time, and "done" only when the platform has said so and shows it. */
export function useSubmission({ setLoading, logUserActivities }: StepProps) {
  const { busy, send } = useOrder();

  const submit = ({ order, form, action, data, isSecret = false, onDone }: Submission) =>
    send(
      async () => {
        setLoading(true);
        return order;
      },
      async (outcome) => {
        if (outcome.result === 'done') settleForm(form);
        const failure = await failureOf(outcome);
        if (failure) {
          const message = Utils.getErrorRequestMessage(failure);
          setToast({ message, ...(isSecret && { no_send_report: true }) });
          countFailure(failure, action);
        } else {
          tellDone();
          count('SUBMIT_KYC_SUCCESS', { type: action });
          // By now the application may have given way to its review: what follows happens all the same.
          onDone();
        }
        setLoading(false);
        logUserActivities({ data: { ...data, isComplete: true }, action });
      },
    );

  return { busy, submit };
}
