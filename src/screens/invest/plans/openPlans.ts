import { openInstead } from '../../../features';
import { NavigationEnumTypes as Route } from '../../../tables';

const { PERIODIC_INVESTMENT_CALCULATOR, PERIODIC_INVESTMENT_LIST, PERIODIC_INVESTMENT_RESULT } = Route;

/** After a plan was made. A list that was open before knows nothing of it. */
export const openPlans = () =>
  openInstead(
    [PERIODIC_INVESTMENT_CALCULATOR, PERIODIC_INVESTMENT_RESULT, PERIODIC_INVESTMENT_LIST],
    PERIODIC_INVESTMENT_LIST,
  );
