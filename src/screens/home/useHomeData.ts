import { useEffect, useRef } from 'react';
import {
  refreshLent,
  useAttributes,
  useCardRewards,
  useLoOverview,
  useLotteryBalance,
  useMembership,
  useProfileInterest,
  usePromotionList,
  useReferralPromotion,
  useRunningDeposits,
  useUserProfile,
} from '../../api';
import { useArrangement } from '../../components/pages/hooks';
import type { ProfileInterest } from '../../store';

/** What has left the balance may work elsewhere now, and what has come may have worked there: neither counts twice. */
export function useMoved(record: ProfileInterest | undefined) {
  const balance = record && `${record.BrenmoorBalance} ${record.BrenmoorBalanceHolding}`;
  const known = useRef(balance);
  useEffect(() => {
    const before = known.current;
    known.current = balance;
    // The first one comes together with the rest.
    if (before && before !== balance) void refreshLent();
  }, [balance]);
}

/** Everything that the home tab shows. Each part comes by itself: one that fails leaves what was known of it. */
export function useHomeData() {
  // These three land in the store, and so do the rewards.
  const known = [useProfileInterest(), useMembership(), useUserProfile()];
  useCardRewards();
  // It stands above the menu of the account tab, which must not move under a finger.
  useReferralPromotion();
  const deposits = useRunningDeposits();
  const originators = useLoOverview();
  const lottery = useLotteryBalance();
  const attributes = useAttributes();
  const offers = usePromotionList();
  // The lottery has a card of its own.
  const promotions = (offers.data ?? []).filter(({ key }) => key !== 'lottery');
  return {
    matchedTermDeposits: deposits.data,
    loSummary: originators.data,
    totalLotteryInvest: lottery.data,
    isComing: [deposits, originators, lottery].some(({ data, loading }) => data === undefined && loading),
    promotions,
    arrangement: useArrangement(
      { isBorrower: Boolean(attributes.data?.IsBorrower), hasPromotions: promotions.length > 0 },
      [attributes, offers].every(({ data, loading }) => data !== undefined || !loading),
    ),
    loading: known.some(({ loading }) => loading),
  };
}
