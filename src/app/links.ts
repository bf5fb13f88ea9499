import { isLocked, type PlainRoute, type RouteRequest, resetTo } from '../navigation/navigationRef';
import type { Link } from '../platform/links/types';
import { settings } from '../settings';
import { keepPendingRoute, setSignUpFromSource, store, storeReady } from '../store';
import { NavigationEnumTypes as Route } from '../tables';

/** Only the first pair counts, as it is written: its value runs to the next "=" or "?". */
function firstPair(url: string): [key?: string, value?: string] {
  const [key, value] = (url.split('?')[1] ?? '').split('=');
  return [key, value];
}

const overMain = (...names: PlainRoute[]): RouteRequest[] => [Route.MAIN, ...names].map((name) => ({ name }));

/** What the web site's "Open in the app" buttons can ask for. */
const places: Partial<Record<string, () => RouteRequest[]>> = {
  GIFT_BOX: () => overMain(Route.GIFT_BOX),
  FLEX: () => overMain(Route.FLEX),
  INVEST: () => overMain(Route.INVEST),
  REFERRAL: () => overMain(Route.REFERRAL),
  CRYPTO_FUTURES: () => overMain(Route.CRYPTO_FUTURES),
  SHORT_SELLING_BASIC: () => overMain(Route.SHORT_SELLING_MENU, Route.SHORT_SELLING_BASIC),
  BUDGETING_BOTTOM_TAB: () => {
    const { isFinishGuide } = store.getState().budgeting;
    const params = isFinishGuide ? undefined : { screen: Route.BUDGETING_GET_STARTED };
    return [{ name: Route.MAIN }, { name: Route.BUDGETING_BOTTOM_TAB, params }];
  },
  LOTTERY: () => overMain(Route.LOTTERY),
  LOTTERY_DASHBOARD: () => [{ name: Route.MAIN }, { name: Route.LOTTERY, params: { screen: Route.LOTTERY_DASHBOARD } }],
  NFT_REWARD: () => overMain(Route.NFT_REWARD_GROUP),
};

/** Follows a link of the web site: where somebody came from, or which screen it wants. */
export async function handleDynamicLink(link?: Link | null): Promise<void> {
  const url = link?.url ?? '';
  const [key, value = ''] = firstPair(url);
  // Before the stored state is back nobody is signed in, and what is written would be lost.
  await storeReady;
  if (key === 'downloadFrom') store.dispatch(setSignUpFromSource(value));

  const { token, userProfile } = store.getState().account;
  if (key !== 'href' || !url.includes(settings.DOMAIN_URL) || !token || !userProfile) return;
  const routes = Object.hasOwn(places, value) ? places[value]?.() : undefined;
  if (!routes) return;
  if (!isLocked()) resetTo(routes);
  // The lock screen and the home tab open it later.
  else await keepPendingRoute(JSON.stringify(routes.at(-1))).catch(() => undefined);
}
