import { useSyncExternalStore } from 'react';
import { type Order, type OrderOutcome, sendOrder } from '../../../api';
import { ofSession } from '../../../api/auth/session';
import { setToast, tellPlainly } from '../../../store';
import { signal } from '../../../utils/signal';

export type ChangeKind = 'cancel' | 'delete' | 'cancelSale' | 'reinvest' | 'sell' | 'turn' | 'amount';
type ID = number | string;

/**
 * What is being done to which investment or plan. It outlives the sheet from which it was asked for. A session's end leaves
 * an order without an outcome: whoever signs in again can give it anew.
 */
const changes = ofSession(() => new Map<ID, ChangeKind>());
const changed = signal();

export const useChangeUnderway = (id: ID | undefined) =>
  useSyncExternalStore(changed.subscribe, () => (id === undefined ? undefined : changes().get(id)));

/** One change at a time, however often its screen is opened meanwhile: another one gives nothing. */
export async function change(id: ID, action: ChangeKind, order: Order): Promise<OrderOutcome<unknown> | undefined> {
  const underway = changes();
  if (underway.has(id)) return undefined;
  underway.set(id, action);
  changed.tell();
  const outcome = await sendOrder(order);
  underway.delete(id);
  changed.tell();
  return outcome;
}

/** Nobody knows whether it went through: `message` says where that can be seen. */
export const tellNoAnswer = (message: string) => setToast({ message, no_send_report: true, duration: 6000 });

/** Why nothing came of an order. Where nobody knows, what the screen shows has been asked again: it tells. */
export const tellFailedOrder = (outcome: Exclude<OrderOutcome<unknown>, { result: 'done' }>) =>
  outcome.result === 'unknown' ? tellNoAnswer('common.no_answer_see') : tellPlainly(outcome.message);
