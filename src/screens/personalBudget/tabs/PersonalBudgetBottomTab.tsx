import { useEffect } from 'react';
import { askImporting, reloadBudget, useImporting } from '../../../api';
import type { ScreenTable } from '../../../components/pages/screen';
import { ScreenTabs } from '../../../components/pages/screen/ScreenTabs';
import { BottomTabNavigator } from '../../../features';
import { Colors } from '../../../theme';
import { behind } from '../../../utils/behind';

const pause = 5000;

/** Banks take a while to tell of their transactions: once they have, every screen shows them. */
function useArrivals() {
  const { data: isProcessing = false } = useImporting();
  useEffect(() => {
    if (!isProcessing) return;
    const timer = setInterval(async () => {
      const isOnItsWay = await askImporting().catch(() => true);
      if (!isOnItsWay) void reloadBudget();
    }, pause);
    return () => clearInterval(timer);
  }, [isProcessing]);
}

/** The tabs of the budget. */
export function PersonalBudgetBottomTab({ screens }: { screens: ScreenTable }) {
  useArrivals();
  // Nobody shall wait for the next tab.
  useEffect(
    () =>
      behind(() => {
        for (const screen of Object.values(screens)) screen?.load?.();
      }),
    [screens],
  );
  return (
    <ScreenTabs
      screens={screens}
      tabBar={(props) => (
        <BottomTabNavigator
          {...props}
          containerStyle={{ backgroundColor: Colors.white }}
          activeIconColor="#0052CC"
          inactiveIconColor={Colors.boulder}
        />
      )}
    />
  );
}
