import { CommonActions } from '@react-navigation/native';
import { navigate, navigationRef } from '../../../navigation/navigationRef';
import { InvestmentHistoryFilters, NavigationEnumTypes } from '../../../tables';

const { INVEST, INVEST_CONFIRMATION, INVESTMENT_HISTORY } = NavigationEnumTypes;
/** The way to an order, and a history that was open before it and knows nothing of it. */
const replaced: string[] = [INVEST, INVEST_CONFIRMATION, INVESTMENT_HISTORY];

/** Opens the term deposits in place of the screens on which one was ordered: no way leads back to those. */
export function openHistory() {
  const params = { activeKey: InvestmentHistoryFilters.ACTIVE };
  const isReplaced = ({ name }: { name: string }) => replaced.includes(name);
  const stack = navigationRef.getRootState()?.routes.find(({ state }) => state?.routes.some(isReplaced))?.state;
  if (!stack?.key) return navigate(INVESTMENT_HISTORY, params);
  const below = stack.routes.filter((route) => !isReplaced(route));
  const routes = [...below, { name: INVESTMENT_HISTORY, params }];
  const reset = CommonActions.reset({ ...stack, routes, index: below.length } as never);
  return navigationRef.dispatch({ ...reset, target: stack.key });
}
