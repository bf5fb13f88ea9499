import { knownRecord, knownRecords } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';

export interface RewardPart {
  reward_type?: string;
  reward?: number | string;
}

/** What a level has brought once. */
export interface MembershipHistoryEntry extends RewardPart {
  id: number | string;
  membership?: number;
  /** Of several kinds: a list as JSON. */
  reward_extra?: string | null;
  status?: string;
  created_at?: string;
  /** It waits for a review. */
  can_review?: boolean;
}

const historyUrl = 'saving-api/reward/membership-history/';
const entryUrl = (id: number | string) => `${historyUrl}${id}/`;

/** What levels have brought the customer. An answer that is no list is a failed load. */
export const useMembershipHistory = () =>
  useShared(historyUrl, async () => knownRecords<MembershipHistoryEntry>(await fetchTool.get(historyUrl), historyUrl));

async function getEntry(id: number | string) {
  const url = entryUrl(id);
  return knownRecord(await fetchTool.get(url), url) as unknown as MembershipHistoryEntry;
}
export const useMembershipHistoryEntry = (id: number | string | undefined) =>
  useShared(id === undefined ? undefined : entryUrl(id), () => getEntry(id ?? ''));

/** Every movement of the points. */
export const membershipPointsUrl = 'saving-api/reward/membership-point-history/';

export const MembershipServices = {
  getEntry,
  /** A review of the platform elsewhere pays the reward of a level. */
  review: (id: number | string, data: { review_name: string }): Order => ({
    url: `${entryUrl(id)}review/`,
    data,
    changes: ['saving-api/reward/'],
  }),
};
