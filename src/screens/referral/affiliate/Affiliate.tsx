/*
 * Puts together the page for affiliates: a header with the rewards and the code, then the goal,
 * invitees, history, steps, articles and terms. It loads everything itself and hands the results
 * down, so the parts share one set of data. The page opens in two stages: the header waits for the
 * reward setting alone, the body for the six other loads. An order started among the invitees
 * covers the whole page while it is busy.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import {
  useAffiliatePeriod,
  useAffiliateReward,
  useAffiliateTotals,
  useOrder,
  useReferralRewards,
  useReferralUsers,
  useRewardTotals,
  useSystemBadges,
} from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, LoadingPage, Wrapper } from '../../../components';
import { t } from '../../../i18n';
import { tellPlainly } from '../../../store';
import { AFFILIATE_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { HowItWorks } from '../explain/HowItWorks';
import { LatestReferralHistory } from '../history/LatestReferralHistory';
import { PageBody } from '../home/PageBody';
import { HangingCode, HeaderFrame } from '../home/ReferralHeader';
import { RewardTiles } from '../home/RewardTiles';
import { InviteFriend } from '../invitees/InviteFriend';
import { articles } from '../resources/articles';
import { WeMakeReferring } from '../resources/WeMakeReferring';
import { AffiliateTerms } from '../terms/TermAndCondition';
import { useFirstLoad } from '../useFirstLoad';
import { AffiliateReward } from './AffiliateReward';
import { promoRewardOf } from './promoReward';

/**
 * Text keys of the steps and the tiles are built from these two prefixes.
 */
const steps = 'affiliate.how_it_work';
const tiles = 'affiliate.promotions.us';

/**
 * Undefined is passed on instead of becoming $0.00, so the summary can show a dash for a figure
 * that isn't known. A real zero is still formatted as an amount.
 */
const dollars = (value: number | undefined) => (value === undefined ? undefined : Utils.formatDollars(value));
const count = (value: number | undefined) => (value === undefined ? undefined : String(value));

/** For those who recommend us to many. */
export function Affiliate() {
  // Needed for the link to the terms, which stand last in the body: scrolling to the end brings
  // them into view.
  const page = useRef<ScrollView>(null);
  const order = useOrder();
  // The page doesn't draw these itself; it waits for them before the body appears. A failure is
  // reported through tellPlainly.
  const badges = useSystemBadges(tellPlainly);
  const refUsers = useReferralUsers();
  const refRewards = useReferralRewards(true);
  const setting = useAffiliateReward();
  const totals = useAffiliateTotals();
  const sums = useRewardTotals();
  const period = useAffiliatePeriod();
  // Kept apart from the body, so that a slow list doesn't hold back the header and the code.
  const isHeadThere = useFirstLoad([setting]);
  const isBodyThere = useFirstLoad([badges, refUsers, refRewards, totals, sums, period]);
  // Worked out once: it doesn't change under somebody's eyes.
  const [openedAt] = useState(() => Date.now());
  // Judged by the moment of opening. Somebody who comes at 23:59 on the last day of a promotion
  // keeps seeing its reward after midnight. Without a setting it stays undefined and the tiles are
  // left out.
  const reward = setting.data && promoRewardOf(setting.data, openedAt);
  // Without totals all three are undefined, and the summaries below show dashes.
  const { signedUp, qualified, earned } = totals.data ?? {};

  return (
    <Wrapper ref={page} theme="dark" bgImage={Images.bgAffiliateHeader} bgFull loading={order.busy}>
      <HorizontalHeader />
      {isHeadThere ? (
        <>
          <HeaderFrame title="affiliate.header_title" onTerms={() => page.current?.scrollToEnd({ animated: true })}>
            {reward !== undefined && (
              <RewardTiles
                tiles={[
                  { title: t(`${tiles}.title_1`, { referralReward: reward }), desc: t(`${tiles}.desc_1`) },
                  { title: t(`${tiles}.title_2`, { referralFlexReward: '20' }), desc: t(`${tiles}.desc_2`) },
                ]}
              />
            )}
          </HeaderFrame>
          <HangingCode type={AFFILIATE_TYPE} />
          <PageBody isThere={isBodyThere}>
            <AffiliateReward setting={setting} period={period} />
            <InviteFriend
              type={AFFILIATE_TYPE}
              refUsers={refUsers}
              order={order}
              affiSums={[
                { label: 'affiliate.summary.reward', value: count(signedUp) },
                { label: 'affiliate.summary.kyc_count', value: dollars(sums.data?.pending) },
              ]}
            />
            <LatestReferralHistory
              type={AFFILIATE_TYPE}
              refRewards={refRewards}
              affiSums={[
                { label: 'affiliate.summary.reward_2', value: count(qualified) },
                { label: 'affiliate.summary.kyc_count_2', value: dollars(earned) },
              ]}
            />
            <HowItWorks
              data={[`${steps}.desc_1`, `${steps}.desc_2`, `${steps}.desc_3`, `${steps}.desc_4`, `${steps}.desc_5`]}
              note={`${steps}.note`}
            />
            <WeMakeReferring data={articles.affiliate} type={AFFILIATE_TYPE} />
            <AffiliateTerms />
          </PageBody>
        </>
      ) : (
        <LoadingPage />
      )}
    </Wrapper>
  );
}
