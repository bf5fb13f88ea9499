import type { ScreenProps } from '../../../components/pages/screen';
import { AccountHistory } from '../../../features';
import { loTabs } from './tabs';
import { type LoHistoryParams, useLoHistory } from './useLoHistory';

/** What a customer has lent through partners. */
export const BuyBackGuaranteedHistory = (screen: ScreenProps<LoHistoryParams | undefined>) => (
  <AccountHistory
    {...useLoHistory(loTabs, screen)}
    title="buy_back_guaranteed_history.title"
    titleDes="buy_back_guaranteed_history.title_des"
  />
);
