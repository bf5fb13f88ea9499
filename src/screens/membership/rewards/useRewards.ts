import { AuthServices, useShared } from '../../../api';
import { knownRecord, knownRecords } from '../../../api/answers';
import type { MembershipHistoryEntry } from './getReward';

const url = 'saving-api/reward/membership-history/';

/** What levels have brought the customer. An answer that is no list is a failed load. */
export const useRewards = () =>
  useShared(url, async () => knownRecords<MembershipHistoryEntry>(await AuthServices.getMemberShipHistory(), url));

export async function loadReward(id: number | string) {
  const answer = await AuthServices.getMemberShipHistoryDetail(id);
  return knownRecord(answer, `${url}${id}/`) as unknown as MembershipHistoryEntry;
}

export const useReward = (id: number | string | undefined) =>
  useShared(id === undefined ? undefined : `${url}${id}/`, () => loadReward(id ?? ''));
