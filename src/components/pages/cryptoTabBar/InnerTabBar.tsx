import { StyleSheet } from 'react-native';
import { useDimensions } from '../../../theme';
import { RenderTabBar } from '../renderTabBar';
import type { TabRoute } from '../tabView';
import { cryptoTabStyles, itemTabWidth, TabBarLabel } from './TabBarLabel';

interface InnerTabBarProps {
  tabs: TabRoute[];
  /** The position of the chosen one. */
  index: number;
  onIndexChange: (index: number) => void;
}

/** Tabs inside one of the crypto tab's own tabs. */
export const InnerTabBar = ({ tabs, index, onIndexChange }: InnerTabBarProps) => (
  <RenderTabBar
    layout={{ width: useDimensions().width }}
    navigationState={{ index, routes: tabs }}
    jumpTo={(key) => onIndexChange(tabs.findIndex((tab) => tab.key === key))}
    theme="dark"
    scrollEnabled
    renderLabel={TabBarLabel}
    style={cryptoTabStyles.tabBarContainer}
    tabStyle={styles.tab}
    indicatorStyle={cryptoTabStyles.indicator}
  />
);

const styles = StyleSheet.create({ tab: { width: itemTabWidth, minWidth: itemTabWidth, paddingHorizontal: 0 } });
