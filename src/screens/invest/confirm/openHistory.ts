import { openInstead } from '../../../features';
import { InvestmentHistoryFilters, NavigationEnumTypes as Route } from '../../../tables';

const { INVEST, INVEST_CONFIRMATION, INVESTMENT_HISTORY } = Route;

/** After a deposit was ordered. A history that was open before knows nothing of it. */
export const openHistory = () =>
  openInstead([INVEST, INVEST_CONFIRMATION, INVESTMENT_HISTORY], INVESTMENT_HISTORY, {
    activeKey: InvestmentHistoryFilters.ACTIVE,
  });
