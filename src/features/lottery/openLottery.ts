import { navigate } from '../../navigation/navigationRef';
import { NavigationEnumTypes as Route, type RouteName } from '../../tables';

/** A route's parameter can come from a link: only the lottery's own screens are opened by it. */
export const isLotteryRoute = (name: unknown): name is RouteName =>
  typeof name === 'string' && /^LOTTERY_/.test(name) && Object.values<string>(Route).includes(name);

/** One of the lottery's screens, from wherever somebody is. */
export const openLottery = (screen: RouteName, params?: object) => navigate(Route.LOTTERY, { screen, params } as never);
