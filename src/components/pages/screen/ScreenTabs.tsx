import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { type ReactNode, use } from 'react';
import { type RouteKey, type RouteName, routeName } from '../../../tables';
import type { AnyScreen, ScreenTable } from '.';
import { StackRules } from './ScreenStack';
import { createTabNavigator } from './tabNavigator';

const Tab = createTabNavigator<Record<string, object | undefined>>();

interface ScreenTabsProps {
  screens: ScreenTable;
  /** The tab that is open first: the first one otherwise. */
  initial?: RouteName;
  /** The bar below them. */
  tabBar: (props: BottomTabBarProps) => ReactNode;
}

/** Screens beside each other: those of the application's bar, or an area's own under one of its routes. */
export function ScreenTabs({ screens, initial, tabBar }: ScreenTabsProps) {
  const { screenLayout } = use(StackRules);
  return (
    <Tab.Navigator
      initialRouteName={initial}
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout as never}
      tabBar={tabBar}
    >
      {(Object.entries(screens) as [RouteKey, AnyScreen][]).map(([route, screen]) => (
        <Tab.Screen key={route} name={routeName(route)} component={screen} />
      ))}
    </Tab.Navigator>
  );
}
