import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationEnumTypes, type RouteKey } from '../../tables';
import { screenLayout } from '../screenLayout';
import { screenOf } from '../screens';

const Tab = createBottomTabNavigator<Record<string, object | undefined>>();
const tabs: RouteKey[] = ['HOME', 'CRYPTO', 'BRENMOOR_MENU', 'COMMUNICATE', 'ACCOUNT'];

/** The main tabs. */
export function BottomTab() {
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }} screenLayout={screenLayout}>
      {tabs.map((tab) => (
        <Tab.Screen key={tab} name={NavigationEnumTypes[tab]} component={screenOf(tab)} />
      ))}
    </Tab.Navigator>
  );
}
