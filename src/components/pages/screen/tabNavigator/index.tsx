import type {
  BottomTabBarProps,
  BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type State = TabNavigationState<ParamListBase>;
type Events = Record<string, object>;
type Props = TabRouterOptions &
  DefaultNavigatorOptions<ParamListBase, string | undefined, State, BottomTabNavigationOptions, Events, unknown> & {
    tabBar(props: BottomTabBarProps): ReactNode;
  };

/** Tabs in a browser: one is drawn when it is first opened, and lives on unseen. See `stackNavigator`. */
function BrowserTabs({ tabBar, ...props }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    TabRouterOptions,
    Record<string, () => void>,
    BottomTabNavigationOptions,
    Events
  >(TabRouter, props);
  const open = state.routes[state.index]?.key ?? '';
  const [seen, setSeen] = useState([open]);
  if (!seen.includes(open)) setSeen([...seen, open]);
  return render(
    <View style={styles.frame}>
      <View style={styles.frame}>
        {state.routes.map(({ key }) => (
          <View key={key} aria-hidden={key !== open} style={[styles.tab, key !== open && styles.away]}>
            {seen.includes(key) && descriptors[key]?.render()}
          </View>
        ))}
      </View>
      {tabBar({ state, descriptors, navigation } as unknown as BottomTabBarProps)}
    </View>,
  );
}

export const createTabNavigator = createNavigatorFactory(BrowserTabs) as unknown as typeof createBottomTabNavigator;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  tab: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  away: { display: 'none' },
});
