import type { ErrorRecord } from '../../utils';
import { askShared, refreshNow, useShared } from '../useShared';
import { account, ownUrls } from './account';
import type { WithdrawQuery } from './types';

/** What the platform knows of the signed-in person. Most of it lands in the store: `useCached` and `useAccount` read it. */
export const useProfileInterest = () => useShared(ownUrls.profileInterest, account.getProfileInterest);
export const askProfileInterest = () => askShared(ownUrls.profileInterest, account.getProfileInterest);
/**
 * Cents that can be withdrawn now, as the store keeps them. `query` says for which way out: the latest answer counts.
 */
export const useAvailableWithdraw = (query: WithdrawQuery, isWanted = true) =>
  useShared(isWanted ? `${ownUrls.availableWithdraw} of ${JSON.stringify(query)}` : undefined, async () => {
    const cents = await account.getAvailableWithdraw(query);
    if (cents === undefined) throw { url: ownUrls.availableWithdraw } satisfies ErrorRecord;
    return cents;
  });
export const useMembership = () => useShared(ownUrls.membership, account.getMemberShipRedux);
export const useUserProfile = () => useShared(ownUrls.userProfile, account.getUserProfile);
export const useReferralPromotion = () => useShared(ownUrls.referralPromotion, account.getReferralPromotion);
export const useAttributes = () => useShared(ownUrls.attributes, account.getAttributes);

/** Every balance that a screen shows: its owner may have gone to fetch money, and come back. */
export const refreshMoney = () =>
  refreshNow(ownUrls.profileInterest, ownUrls.availableWithdraw, ownUrls.availableCredit, ownUrls.collateralBalance);
