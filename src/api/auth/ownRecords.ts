import { askShared, useShared } from '../useShared';
import { account, ownUrls } from './account';

/** What the platform knows of the signed-in person. Most of it lands in the store: `useCached` and `useAccount` read it. */
export const useProfileInterest = () => useShared(ownUrls.profileInterest, account.getProfileInterest);
export const askProfileInterest = () => askShared(ownUrls.profileInterest, account.getProfileInterest);
export const useMembership = () => useShared(ownUrls.membership, account.getMemberShipRedux);
export const useUserProfile = () => useShared(ownUrls.userProfile, account.getUserProfile);
export const useReferralPromotion = () => useShared(ownUrls.referralPromotion, account.getReferralPromotion);
export const useAttributes = () => useShared(ownUrls.attributes, account.getAttributes);
