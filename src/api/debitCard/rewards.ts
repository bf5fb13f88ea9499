/*
 * Fetches the card's rewards for a hook and leaves the same list under `ticket_reward` on the way.
 */
import { knownRecords } from '../answers';
import { own } from '../auth/session';
import { fetchTool } from '../fetchTool';
import { useShared } from '../useShared';
import { keepCardRecord } from './records';
import type { CardReward } from './types';

export const cardRewardsUrl = 'spending-api/reward/rewards/summary/';
/** The answer is kept for all the card's screens, too. */
export async function getRewards(): Promise<CardReward[]> {
  const list = knownRecords<CardReward>(await own(cardRewardsUrl, () => fetchTool.get(cardRewardsUrl)), cardRewardsUrl);
  // Not reached when the request fails, so the former record then stays as it was.
  keepCardRecord('ticket_reward', list);
  return list;
}
export const useCardRewards = () => useShared(cardRewardsUrl, getRewards);
