import type { ScreenProps } from '../../../components/pages/screen';
import { InvestmentHistoryItem, TermHistory } from '../../../features';
import { initialRoutes, WIDTH_TAB_ITEM } from '../../../tables';

const tabStyle = { width: WIDTH_TAB_ITEM };

/** Every term deposit: those that run, and those that have ended. */
export const InvestmentHistory = ({ navigation }: ScreenProps) => (
  <TermHistory
    title="investment_history.title"
    overview="INVEST"
    tabs={initialRoutes}
    tabStyle={tabStyle}
    ItemComponent={InvestmentHistoryItem}
    navigation={navigation}
  />
);
