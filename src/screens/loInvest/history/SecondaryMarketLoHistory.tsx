import type { ScreenProps } from '../../../components/pages/screen';
import { AccountHistory, HistoryHeaderOverview } from '../../../features';
import { latestOf, resaleTabs } from './tabs';
import { type LoHistoryParams, useLoHistory } from './useLoHistory';

/** The loan investments that a customer buys from others, or sells to them. */
export const SecondaryMarketLoHistory = (screen: ScreenProps<LoHistoryParams | undefined>) => (
  <AccountHistory
    {...useLoHistory(resaleTabs, screen, latestOf)}
    title="2nd_market_lo.title"
    titleDes="2nd_market_lo.title_des"
    headerComponent={<HistoryHeaderOverview type="2ND_LO" />}
  />
);
