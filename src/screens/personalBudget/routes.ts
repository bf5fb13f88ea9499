import { late } from '../../components/pages/screen';

export const routes = {
  BUDGETING_BOTTOM_TAB: late(() => import('./group'), 'BudgetingGroup'),
};
