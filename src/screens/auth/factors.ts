import type { OrderOutcome } from '../../api';
import { type ErrorRecord, Utils } from '../../utils';

/**
 * Why the platform refuses an order: `texts` has our own words for some of its codes. It can also refuse inside an answer
 * that looks like a success.
 */
export function refusalOf(outcome: OrderOutcome<unknown>, texts: Partial<Record<string, string>>): string | undefined {
  if (outcome.result === 'refused') {
    return texts[String(Utils.getErrorResponseCode(outcome.error))] ?? outcome.message;
  }
  const inside: ErrorRecord = { data: outcome.result === 'done' ? outcome.answer : undefined };
  return Utils.getErrorResponseCode(inside) ? Utils.getErrorRequestMessage(inside) : undefined;
}
