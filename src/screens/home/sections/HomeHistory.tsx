import { useOriginatorLoans } from '../../../api';
import type { TextKey } from '../../../i18n';
import { navigate, type RouteLink } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { HomeHistoryItem } from '../parts/HomeHistoryItem';
import { HomeSection } from '../parts/HomeSection';

type History = RouteLink & {
  title: TextKey;
  subTitle?: TextKey;
};

const histories: History[] = [
  {
    title: 'lottery.title',
    subTitle: 'account_history.investments',
    screen: Route.LOTTERY,
    params: { screen: Route.LOTTERY_HISTORY_INVESTMENT },
  },
  { title: 'account_history.investments', screen: Route.INVESTMENT_HISTORY },
  { title: 'home.secondary_market', screen: Route.SECONDARY_MARKET_HISTORY },
  { title: 'account_history.loan', screen: Route.LOAN_HISTORY },
  { title: 'crypto_swap.title', screen: Route.CRYPTO_SWAP_GROUP, params: { screen: Route.CRYPTO_SWAP_HISTORY } },
  {
    title: 'account_history.buy_back_guaranteed',
    subTitle: 'account_history.investments',
    screen: Route.BUY_BACK_GUARANTEED_HISTORY,
  },
  { title: 'home.lo', subTitle: 'home.secondary_market', screen: Route.SECONDARY_MARKET_LO_HISTORY },
];

export function HomeHistory() {
  const { data: hasInvested = false } = useOriginatorLoans();
  return (
    <HomeSection title="account.history.title">
      {histories
        .filter(({ screen }) => hasInvested || screen !== Route.BUY_BACK_GUARANTEED_HISTORY)
        .map(({ title, subTitle, screen, params }) => (
          <HomeHistoryItem key={screen} title={title} subTitle={subTitle} onPress={() => navigate(screen, params)} />
        ))}
    </HomeSection>
  );
}
