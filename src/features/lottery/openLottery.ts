import { navigate, navigationRef } from '../../navigation/navigationRef';
import { NavigationEnumTypes as Route, type RouteName } from '../../tables';
import { openInstead } from '../orders/openInstead';

/** A route's parameter can come from a link: only the lottery's own screens are opened by it. */
export const isLotteryRoute = (name: unknown): name is RouteName =>
  typeof name === 'string' && /^LOTTERY_/.test(name) && Object.values<string>(Route).includes(name);

/** One of the lottery's screens, from wherever somebody is. */
export const openLottery = (screen: RouteName, params?: object) => navigate(Route.LOTTERY, { screen, params } as never);

/** The same in place of the screens on which something was ordered, unless somebody has left them meanwhile. */
export function openLotteryInstead(replaced: RouteName[], screen: RouteName, params?: object) {
  const lottery = navigationRef.getRootState()?.routes.find(({ name }) => name === Route.LOTTERY);
  const isOpen = lottery?.state?.routes.some(({ name }) => (replaced as string[]).includes(name));
  if (isOpen) openInstead(replaced, screen as never, params as never);
  else openLottery(screen, params);
}
