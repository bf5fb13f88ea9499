import type { LotteryTicketRef } from '../../../api';

/** The name of a group, from whatever was handed over: a notification can open a screen with anything, or nothing. */
export function groupOf(record: unknown): LotteryTicketRef | undefined {
  const { reference, tickets_ref } = (typeof record === 'object' && record !== null ? record : {}) as Record<
    string,
    unknown
  >;
  return [reference, tickets_ref].find((one): one is string => typeof one === 'string' && one !== '');
}
