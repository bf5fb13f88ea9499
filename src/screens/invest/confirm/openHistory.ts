import { InvestmentHistoryFilters, NavigationEnumTypes } from '../../../tables';
import { openInstead } from '../openInstead';

const { INVEST, INVEST_CONFIRMATION, INVESTMENT_HISTORY } = NavigationEnumTypes;

/** After a deposit was ordered. A history that was open before knows nothing of it. */
export const openHistory = () =>
  openInstead([INVEST, INVEST_CONFIRMATION, INVESTMENT_HISTORY], INVESTMENT_HISTORY, {
    activeKey: InvestmentHistoryFilters.ACTIVE,
  });
