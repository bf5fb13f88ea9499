import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Drawing, Images } from '../../../assets/images';
import type { TextKey } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { onTouchHaptic } from '../../../utils/device';
import { BrenmoorBottomMenu } from '../brenmoorBottomMenu';
import { BottomTabNavigatorStyle } from './BottomTabNavigatorStyle';
import { TabButton } from './TabButton';

interface BottomTabNavigatorProps extends BottomTabBarProps {
  containerStyle?: StyleProp<ViewStyle>;
  activeIconColor?: string;
  inactiveIconColor?: string;
  activeTextColor?: string;
  inactiveTextColor?: string;
}

interface Tab {
  label: TextKey;
  Icon: Drawing;
  size?: { width: number; height: number };
}

/** The tabs of the application and those of the budget. */
const tabOf = (name: string): Tab | undefined => {
  switch (name) {
    case Route.HOME:
      return { label: 'home.title', Icon: Images.icHome };
    case Route.CRYPTO:
      return { label: 'crypto.title', Icon: Images.icCard };
    case Route.COMMUNICATE:
      return { label: 'communicate.title', Icon: Images.icChatSupport };
    case Route.ACCOUNT:
      return { label: 'account.title', Icon: Images.icUser };
    case Route.BUDGETING_DASHBOARD:
      return { label: 'budget.bottom_tab.report', Icon: Images.icReport, size: { width: 20, height: 20 } };
    case Route.BUDGETING_TRANSACTIONS:
      return { label: 'budget.bottom_tab.transactions', Icon: Images.icTransaction };
    case Route.BUDGETING_BUDGET_LIST:
      return { label: 'budget.bottom_tab.budgets', Icon: Images.icPlanning };
    case Route.BUDGETING_SETTINGS:
      return { label: 'budget.bottom_tab.settings', Icon: Images.icSetting };
    default:
      return undefined;
  }
};

/** The bar below a set of tabs. */
export function BottomTabNavigator(props: BottomTabNavigatorProps): ReactNode {
  const { state, descriptors, navigation, containerStyle } = props;
  const { activeIconColor = Colors.malibu, inactiveIconColor = Colors.manatee1 } = props;
  const { activeTextColor = activeIconColor, inactiveTextColor = inactiveIconColor } = props;

  const open = (name: string, key: string) => {
    onTouchHaptic();
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!defaultPrevented) navigation.navigate(name);
  };

  // It is no tab: it stands in a gap between them.
  const menu = state.routes.findIndex(({ name }) => name === Route.BRENMOOR_MENU);
  const share = 100 / state.routes.length;
  return (
    <View style={[BottomTabNavigatorStyle.container, containerStyle]}>
      <View role="tablist" style={BottomTabNavigatorStyle.tabs}>
        {state.routes.map(({ name, key }, index) => {
          if (name === Route.BRENMOOR_MENU) return <View key={key} style={BottomTabNavigatorStyle.gap} />;
          const isFocused = index === state.index;
          return (
            <TabButton
              key={key}
              {...tabOf(name)}
              isFocused={isFocused}
              iconColor={isFocused ? activeIconColor : inactiveIconColor}
              textColor={isFocused ? activeTextColor : inactiveTextColor}
              accessibilityLabel={descriptors[key]?.options.tabBarAccessibilityLabel}
              onPress={() => open(name, key)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            />
          );
        })}
      </View>
      {menu >= 0 && (
        <View
          pointerEvents="box-none"
          style={[BottomTabNavigatorStyle.menu, { left: `${menu * share}%`, width: `${share}%` }]}
        >
          <BrenmoorBottomMenu />
        </View>
      )}
    </View>
  );
}
