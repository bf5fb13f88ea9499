import type { LotteryTicketRef } from '../../../api';
import { recordOf } from '../../../api/answers';

/** The name of a group, from whatever was handed over: a notification can open a screen with anything, or nothing. */
export function groupOf(record: unknown): LotteryTicketRef | undefined {
  const { reference, tickets_ref } = recordOf(record);
  return [reference, tickets_ref].find((one): one is string => typeof one === 'string' && one !== '');
}
