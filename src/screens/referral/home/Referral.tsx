import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import {
  reloadReferral,
  useMembership,
  useOrder,
  useOwnBadges,
  useReferralPromotion,
  useReferralRewards,
  useReferralUsers,
  useRewardTotals,
  useSystemBadges,
} from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, LoadingPage, Wrapper } from '../../../components';
import type { TextKey } from '../../../i18n';
import { useAccount, useCached } from '../../../store';
import { REFERRAL_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { HowItWorks } from '../explain/HowItWorks';
import { Testimonial } from '../explain/Testimonial';
import { LatestReferralHistory } from '../history/LatestReferralHistory';
import { formatChartData, vazovore, vorizediva } from '../history/milestones';
import { ReferralActivity } from '../history/ReferralActivity';
import { InviteFriend } from '../invitees/InviteFriend';
import { articles } from '../resources/articles';
import { WeMakeReferring } from '../resources/WeMakeReferring';
import { ReferralTerms } from '../terms/TermAndCondition';
import { useFirstLoad } from '../useFirstLoad';
import { PageBody } from './PageBody';
import { HangingCode, HeaderNonUs, HeaderPromotionUS, HeaderUS } from './ReferralHeader';
import { friendRewards } from './rewards';

const steps = 'referral.how_it_work';
const explained: Record<'us' | 'abroad', TextKey[]> = {
  us: [`${steps}.us.desc_1`, `${steps}.us.desc_2`, `${steps}.us.desc_3`, `${steps}.us.desc_4`, `${steps}.us.desc_5`],
  abroad: [`${steps}.non_us.desc_1`, `${steps}.non_us.desc_2`, `${steps}.non_us.desc_3`],
};

/** What a customer earns for bringing friends, and everything that it takes. */
export function Referral() {
  const page = useRef<ScrollView>(null);
  const order = useOrder();
  const isUS = useAccount('infoLocation')?.country_code === 'US';
  const trial = useAccount('systemConfig')?.USER_KYC_US_TRIAL_AMOUNT;

  const membership = useMembership();
  const offer = useReferralPromotion();
  const badges = useSystemBadges();
  const refUsers = useReferralUsers();
  const refRewards = useReferralRewards(false);
  const totals = useRewardTotals();
  const friends = useOwnBadges(vorizediva.types);
  const invested = useOwnBadges(vazovore.types);
  // What a friend brings is mostly known from home. The lists below it are as long as they are: nothing moves when they come.
  const isHeadThere = useFirstLoad([membership, offer]);
  const isBodyThere = useFirstLoad([badges, refUsers, refRewards, totals, friends, invested]);
  // What was answered before holds while nobody can tell.
  const rewards = friendRewards(useCached('membership'), isUS);

  const promotion = useAccount('referralPromotion');
  const [isEndPromotion, setEndPromotion] = useState(false);
  const hasPromotion = isUS && !isEndPromotion && Utils.timeOf(promotion?.to_date) > Date.now();
  const toTerms = () => page.current?.scrollToEnd({ animated: true });

  const values = {
    first_deposit_reward_amount: rewards.deposit,
    borrow_reward_amount: rewards.borrow,
    referral_reward: rewards.deposit,
    flex_reward_percent: rewards.share,
    kyc_trial_amount: Utils.formatMoneyByLocale(Number(trial ?? 0) / 100),
  };
  return (
    <Wrapper
      ref={page}
      theme="dark"
      themeRefresh="light"
      bgImage={Images.bgAffiliateHeader}
      bgFull
      onRefresh={reloadReferral}
      loading={order.busy}
    >
      <HorizontalHeader />
      {isHeadThere ? (
        <>
          {hasPromotion && promotion ? (
            <HeaderPromotionUS rewards={rewards} promotion={promotion} onEnd={() => setEndPromotion(true)} />
          ) : isUS ? (
            <HeaderUS rewards={rewards} onTerms={toTerms} />
          ) : (
            <HeaderNonUs rewards={rewards} onTerms={toTerms} />
          )}
          <HangingCode type={REFERRAL_TYPE} />
          <PageBody isThere={isBodyThere}>
            {isUS && <ReferralActivity totals={totals.data} />}
            <InviteFriend
              type={REFERRAL_TYPE}
              refUsers={refUsers}
              order={order}
              milestones={formatChartData(vorizediva, badges.data, friends.data)}
            />
            <LatestReferralHistory
              type={REFERRAL_TYPE}
              refRewards={refRewards}
              milestones={formatChartData(vazovore, badges.data, invested.data)}
            />
            <HowItWorks
              data={explained[isUS ? 'us' : 'abroad']}
              values={values}
              note={`${steps}.note`}
              noteValues={values}
            />
            {refUsers.data?.results.length === 0 && <Testimonial />}
            <WeMakeReferring data={articles.referral} type={REFERRAL_TYPE} />
            <ReferralTerms
              isUS={isUS}
              referralReward={rewards.deposit}
              referralFlexReward={rewards.share}
              borrowRewardAmount={rewards.borrow}
            />
          </PageBody>
        </>
      ) : (
        <LoadingPage />
      )}
    </Wrapper>
  );
}
