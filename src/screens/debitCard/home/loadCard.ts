import { AuthServices, DebitCardServices, HTTP_STATUS_406, keepCardRecord, readCardRecord } from '../../../api';
import { type ErrorRecord, Utils } from '../../../utils';

/** The card programme wants the phone to be proved again. */
export function asksPhone(failure: unknown): boolean {
  const error = failure as ErrorRecord | undefined;
  return error?.status === HTTP_STATUS_406 || Utils.getErrorResponseCode(error) === HTTP_STATUS_406;
}

/**
 * Loads all that the card's home shows. What an earlier visit has stored stands in for a list without a card. Rejects with
 * a failed answer, and with the one that asks for the phone before all others.
 */
export async function loadCard(): Promise<void> {
  const [first] = await DebitCardServices.getCards();
  const card = first ?? readCardRecord('issue_card');
  if (!card) return;
  keepCardRecord('issue_card', card);
  const answers = await Promise.allSettled([
    DebitCardServices.getCardInfo(card.id),
    DebitCardServices.getCardBalance(card.id),
    AuthServices.getAvailableCredit(),
    AuthServices.getProfileInterest(),
    DebitCardServices.getAvailableBalance(),
  ]);
  const failures = answers.flatMap((answer) => (answer.status === 'rejected' ? [answer.reason] : []));
  if (failures.length > 0) throw failures.find(asksPhone) ?? failures[0];
}
