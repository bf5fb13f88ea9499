import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TabRoute {
  key: string;
  /** A text key, or the text itself. */
  title?: string;
}

export interface TabState<Route extends TabRoute> {
  index: number;
  routes: Route[];
}

/** What a tab bar is given. */
export interface TabBarProps<Route extends TabRoute> {
  layout: { width: number };
  navigationState: TabState<Route>;
  jumpTo: (key: string) => void;
}

export interface TabViewProps<Route extends TabRoute> {
  navigationState: TabState<Route>;
  onIndexChange: (index: number) => void;
  /** A scene is built when its tab is first seen, and kept. */
  renderScene: (scene: { route: Route; jumpTo: (key: string) => void }) => ReactNode;
  renderTabBar: (props: TabBarProps<Route>) => ReactNode;
  sceneContainerStyle?: StyleProp<ViewStyle>;
}
