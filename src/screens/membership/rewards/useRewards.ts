import { AuthServices, useShared } from '../../../api';
import { isRecord } from '../../../api/answers';
import type { MembershipHistoryEntry } from './getReward';

const url = 'saving-api/reward/membership-history/';

/** What levels have brought the customer. An answer that is no list is a failed load. */
export const useRewards = () =>
  useShared(url, async () => {
    const answer = await AuthServices.getMemberShipHistory<MembershipHistoryEntry[]>();
    if (!Array.isArray(answer)) throw { url };
    return answer;
  });

export async function loadReward(id: number | string) {
  const answer = await AuthServices.getMemberShipHistoryDetail<MembershipHistoryEntry>(id);
  if (!isRecord(answer)) throw { url: `${url}${id}/` };
  return answer as unknown as MembershipHistoryEntry;
}

export const useReward = (id: number | string | undefined) =>
  useShared(id === undefined ? undefined : `${url}${id}/`, () => loadReward(id ?? ''));
