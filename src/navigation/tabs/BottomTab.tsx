import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { BottomTabNavigator } from '../../features';
import { NavigationEnumTypes as Route, type RouteName } from '../../tables';
import { screenLayout } from '../screenLayout';
import { screenOf } from '../screenOf';
import { tabRoutes } from '../screens';

const Tab = createBottomTabNavigator<Record<string, object | undefined>>();
/** The place in the middle belongs to the menu of the bar: nobody comes here. */
const Nothing = () => null;

/** The main tabs. `initial` names the one that is open first. */
export function BottomTab({ route }: { route: { params?: { initial?: RouteName } } }) {
  return (
    <Tab.Navigator
      initialRouteName={route.params?.initial ?? Route.HOME}
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout}
      tabBar={(props) => <BottomTabNavigator {...props} />}
    >
      {tabRoutes.map((tab) => (
        <Tab.Screen key={tab} name={Route[tab]} component={tab === 'BRENMOOR_MENU' ? Nothing : screenOf(tab)} />
      ))}
    </Tab.Navigator>
  );
}
