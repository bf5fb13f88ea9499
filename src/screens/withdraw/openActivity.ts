import { resetTo } from '../../navigation/navigationRef';
import { AccountActivityTypes, NavigationEnumTypes as Route } from '../../tables';

/** The history of what left, in place of everything that could send it again. */
export const leaveForWithdrawals = (type: 'open' | 'fiat' | 'crypto') =>
  resetTo([
    { name: Route.MAIN },
    { name: Route.ACCOUNT_ACTIVITY, params: { activeTab: AccountActivityTypes.WITHDRAWALS, type } },
  ]);
