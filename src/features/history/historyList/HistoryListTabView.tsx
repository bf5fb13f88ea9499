import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import RenderTabBar from '../../../components/pages/renderTabBar';
import { type TabRoute, TabView } from '../../../components/pages/tabView';
import { getHeightBottomSpace } from '../../../theme';

interface HistoryListTabViewProps<Route extends TabRoute> {
  /** Taken once. */
  initialRoutes: Route[];
  renderScene: (scene: { route: Route }) => ReactNode;
  /** Stands under the tabs and knows which one is open. */
  ListFooterComponent?: ComponentType<{ route: Route }>;
  tabStyle?: StyleProp<ViewStyle>;
  theme?: 'light' | 'dark';
  onCallBackIndex?: (index: number) => void;
  /** The tab to open on, and to move to whenever the screen is asked for it. */
  activeKey?: string;
  renderLabel?: (label: { route: Route; focused: boolean }) => ReactNode;
  /** The tabs scroll sideways. */
  scrollEnabled?: boolean;
}

/** One list a tab. */
export function HistoryListTabView<Route extends TabRoute>(props: HistoryListTabViewProps<Route>) {
  const { renderScene, ListFooterComponent, tabStyle, theme = 'light', onCallBackIndex, activeKey } = props;
  const [routes] = useState(props.initialRoutes);
  const positionOf = (key: string | undefined) => routes.findIndex((route) => route.key === key);
  const [index, setIndex] = useState(() => Math.max(positionOf(activeKey), 0));
  const change = (next: number) => {
    setIndex(next);
    onCallBackIndex?.(next);
  };

  const follow = useEffectEvent((key: string | undefined) => {
    const wanted = positionOf(key);
    if (wanted >= 0 && wanted !== index) change(wanted);
  });
  // Whoever is led here again is given new params, though they name the same tab.
  const params = use(NavigationRouteContext)?.params;
  // biome-ignore lint/correctness/useExhaustiveDependencies: they tell when
  useEffect(() => follow(activeKey), [activeKey, params]);

  const route = routes[index];
  return (
    <View style={[styles.frame, ListFooterComponent && styles.withFooter]}>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={change}
        renderScene={renderScene}
        renderTabBar={(bar) => (
          <RenderTabBar
            {...bar}
            tabStyle={tabStyle}
            theme={theme}
            renderLabel={props.renderLabel}
            scrollEnabled={props.scrollEnabled}
          />
        )}
        sceneContainerStyle={styles.scene}
      />
      {ListFooterComponent && route && <ListFooterComponent route={route} />}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Below a high head there is room for a list all the same: in a browser the whole page scrolls then. */
  frame: { flex: 1, ...Platform.select({ web: { minHeight: 240 } }) },
  /** A list alone scrolls to the edge of the screen. */
  withFooter: { paddingBottom: getHeightBottomSpace() },
  scene: { paddingTop: 10 },
});
