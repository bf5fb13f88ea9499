import { useEffect, useRef } from 'react';
import {
  AuthServices,
  askProfileInterest,
  fetchTool,
  fetchToolWithRedux,
  ownUrls,
  promotionListUrl,
  refresh,
  refreshNow,
  reload,
  useAttributes,
  useLoOverview,
  useMembership,
  useProfileInterest,
  usePromotionList,
  useReferralPromotion,
  useShared,
  useUserProfile,
} from '../../api';
import { knownAmount, knownRecords, recordOf } from '../../api/answers';
import { useArrangement } from '../../components/pages/hooks';
import { ActionTypesEnum, AptoReducerEnums, type ProfileInterest } from '../../store';
import { Utils } from '../../utils';
import type { Invested } from './card/wealth';

const address = {
  rewards: 'spending-api/reward/rewards/summary/',
  deposits: 'saving-api/saving/matched-term-deposits/',
  originators: 'lo-api/lo-investment/investment-overview/',
  lottery: 'saving-lottery-api/auth/balance',
};

const loadRewards = () =>
  fetchToolWithRedux({
    url: address.rewards,
    method: 'GET',
    reduxType: Utils.getReduxKeyFromUser(AptoReducerEnums.ticket_reward),
    type: ActionTypesEnum.SET_APTO,
  });

async function loadDeposits(): Promise<Invested['matchedTermDeposits']> {
  return knownRecords(await fetchTool.get(address.deposits), address.deposits);
}
const loadLottery = async () =>
  knownAmount(recordOf(recordOf(await fetchTool.get(address.lottery)).result).balance, address.lottery);

const addresses = [
  ...Object.values(address),
  ownUrls.profileInterest,
  ownUrls.membership,
  ownUrls.userProfile,
  ownUrls.attributes,
  promotionListUrl,
];
export const reloadHome = () => reload(...addresses);
/** For whoever comes back: money can have arrived by itself, with a message. The rest may be a minute old. */
export function refreshHome() {
  void refresh(...addresses);
  askProfileInterest().catch(() => undefined);
  void AuthServices.getNotificationUnread();
}

/** What has left the balance may work elsewhere now, and what has come may have worked there: neither counts twice. */
export function useMoved(record: ProfileInterest | undefined) {
  const balance = record && `${record.BrenmoorBalance} ${record.BrenmoorBalanceHolding}`;
  const known = useRef(balance);
  useEffect(() => {
    const before = known.current;
    known.current = balance;
    // The first one comes together with the rest.
    if (before && before !== balance) void refreshNow(address.deposits, address.originators, address.lottery);
  }, [balance]);
}

/** Everything that the home tab shows. Each part comes by itself: one that fails leaves what was known of it. */
export function useHomeData() {
  // These three land in the store, and so do the rewards.
  const known = [useProfileInterest(), useMembership(), useUserProfile()];
  useShared(address.rewards, loadRewards);
  // It stands above the menu of the account tab, which must not move under a finger.
  useReferralPromotion();
  const deposits = useShared(address.deposits, loadDeposits);
  const originators = useLoOverview();
  const lottery = useShared(address.lottery, loadLottery);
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
