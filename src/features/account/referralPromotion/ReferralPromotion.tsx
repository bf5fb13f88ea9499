import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ownUrls, refresh, reload, useReferralPromotion } from '../../../api';
import { useAccount, useProfile } from '../../../store';
import { MembershipLevel } from '../../../tables';
import { Utils } from '../../../utils';
import { MembershipButton, MembershipCard, SecondMarketCard } from './banners';

const look = () => void refresh(ownUrls.referralPromotion);
const askAgain = () => void reload(ownUrls.referralPromotion);

/** The moment at which the promotion ends, while that lies ahead. Its passing redraws and asks for a following one. */
function useLiveUntil(toDate: unknown): number | undefined {
  const end = typeof toDate === 'string' ? Utils.timeOf(toDate) : Number.NaN;
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    if (!(end > now)) return undefined;
    // A timer holds 24 days at most.
    const timer = setTimeout(
      () => {
        setNow(Date.now());
        if (Date.now() >= end) askAgain();
      },
      Math.min(end - Date.now(), 3_600_000),
    );
    return () => clearTimeout(timer);
  }, [end, now]);
  return end > now ? end : undefined;
}

interface ReferralPromotionProps {
  /** "2nd_market", "referral_membership" or "account_membership". */
  type?: string;
}

/** Advertises the free upgrade for referrals to those who can have it. */
export function ReferralPromotion({ type }: ReferralPromotionProps) {
  // It lands in the store.
  useReferralPromotion();
  useFocusEffect(look);
  const end = useLiveUntil(useAccount('referralPromotion')?.to_date);
  const profile = useProfile();
  const location = useAccount('infoLocation');
  if (!end || !profile || profile.AffiliateUser || !Utils.isUserUS(profile, location)) return null;
  if (profile.Membership === MembershipLevel.DIAMOND) return null;
  if (type === '2nd_market') return <SecondMarketCard end={end} onLastSecond={askAgain} />;
  if (type === 'referral_membership') return <MembershipCard />;
  if (type === 'account_membership') return <MembershipButton />;
  return <View />;
}
