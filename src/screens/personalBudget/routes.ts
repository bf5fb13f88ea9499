/*
 * Ties one route name to the budget's screens through a dynamic import.
 */
import { late, unfilmed } from '../../components/pages/screen';

export const routes = unfilmed({
  BUDGETING_BOTTOM_TAB: late(() => import('./group'), 'BudgetingGroup'),
});
