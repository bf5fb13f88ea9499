import { useSelector } from 'react-redux';
import { type RootState, useAccount, useProfile } from '../../../store';
import { PRIZE_WHEEL_ENDS, NavigationEnumTypes as Route } from '../../../tables';
import { HomeAccountItem } from '../parts/HomeAccountItem';
import { HomeSection } from '../parts/HomeSection';
import { pictures } from '../pictures';

/** What a friend's first deposit and first loan bring. Outside the US only the loan counts. */
const rewardIn = (country: string | undefined) => (country && country !== 'US' ? '$20' : '$30');

export function HomeActivity() {
  const profile = useProfile();
  const country = useAccount('infoLocation')?.country_code;
  const isBudgetKnown = useSelector((state: RootState) => state.budgeting.isFinishGuide);
  return (
    <HomeSection title="home.activity">
      {profile?.AffiliateUser ? (
        <HomeAccountItem title="affiliate.title" icon={pictures.affiliate} screen={Route.AFFILIATE} />
      ) : (
        <HomeAccountItem
          title="home.share_earn"
          icon={pictures.share}
          screen={Route.REFERRAL}
          supLeftText={rewardIn(country)}
        />
      )}
      <HomeAccountItem
        title="home.transfer"
        icon={pictures.transfer}
        screen={Route.TRANSFER}
        isRequired2Fa
        checkSuspendWithdrawalTo
      />
      <HomeAccountItem
        title="home.budget"
        subTitle="home.personal"
        icon={pictures.budget}
        screen={Route.BUDGETING_BOTTOM_TAB}
        params={isBudgetKnown ? undefined : { screen: Route.BUDGETING_GET_STARTED }}
        isRequired2Fa
      />
      <HomeAccountItem
        title="gift_box.title"
        icon={pictures.prizeWheel}
        screen={Route.GIFT_BOX}
        isNew
        timeHidden={PRIZE_WHEEL_ENDS}
      />
    </HomeSection>
  );
}
