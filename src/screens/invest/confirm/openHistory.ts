import { CommonActions } from '@react-navigation/native';
import { navigate, navigationRef } from '../../../navigation/navigationRef';
import { InvestmentHistoryFilters, NavigationEnumTypes } from '../../../tables';

const { INVEST, INVEST_CONFIRMATION, INVESTMENT_HISTORY } = NavigationEnumTypes;
const isDone = (name: string) => name === INVEST || name === INVEST_CONFIRMATION;

/** Opens the term deposits in place of the screens on which one was ordered: no way leads back to those. */
export function openHistory() {
  const params = { activeKey: InvestmentHistoryFilters.ACTIVE };
  const stack = navigationRef
    .getRootState()
    ?.routes.find(({ state }) => state?.routes.some(({ name }) => isDone(name)));
  if (!stack?.state?.key) return navigate(INVESTMENT_HISTORY, params);
  const below = stack.state.routes.filter(({ name }) => !isDone(name));
  const routes = [...below, { name: INVESTMENT_HISTORY, params }];
  const reset = CommonActions.reset({ ...stack.state, routes, index: below.length } as never);
  return navigationRef.dispatch({ ...reset, target: stack.state.key });
}
