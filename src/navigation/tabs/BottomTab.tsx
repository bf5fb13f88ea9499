import { ScreenTabs } from '../../components/pages/screen/ScreenTabs';
import { BottomTabNavigator } from '../../features';
import type { RouteName } from '../../tables';
import { screenOf } from '../screenOf';
import { tabRoutes } from '../screens';

/** The place in the middle belongs to the menu of the bar: nobody comes here. */
const Nothing = () => null;

/** The main tabs. `initial` names the one that is open first. */
export function BottomTab({ route }: { route: { params?: { initial?: RouteName } } }) {
  const screens = Object.fromEntries(tabRoutes.map((tab) => [tab, tab === 'BRENMOOR_MENU' ? Nothing : screenOf(tab)]));
  return (
    <ScreenTabs
      screens={screens}
      initial={route.params?.initial}
      tabBar={(props) => <BottomTabNavigator {...props} />}
    />
  );
}
