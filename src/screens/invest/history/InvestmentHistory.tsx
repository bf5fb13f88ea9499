import type { ScreenProps } from '../../../components/pages/screen';
import { InvestmentHistoryItem, TermHistory } from '../../../features';
import { initialRoutes } from '../../../tables';

/** Every term deposit: those that run, and those that have ended. */
export const InvestmentHistory = ({ navigation }: ScreenProps) => (
  <TermHistory
    title="investment_history.title"
    overview="INVEST"
    tabs={initialRoutes}
    ItemComponent={InvestmentHistoryItem}
    navigation={navigation}
  />
);
