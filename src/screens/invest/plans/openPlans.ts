import { CommonActions } from '@react-navigation/native';
import { navigate, navigationRef } from '../../../navigation/navigationRef';
import { NavigationEnumTypes } from '../../../tables';

const { PERIODIC_INVESTMENT_CALCULATOR, PERIODIC_INVESTMENT_LIST, PERIODIC_INVESTMENT_RESULT } = NavigationEnumTypes;
const replaced: string[] = [PERIODIC_INVESTMENT_CALCULATOR, PERIODIC_INVESTMENT_RESULT, PERIODIC_INVESTMENT_LIST];

/** Opens the list in place of the screens on which a plan was made: no way leads back to those. */
export function openPlans() {
  const isReplaced = ({ name }: { name: string }) => replaced.includes(name);
  const stack = navigationRef.getRootState()?.routes.find(({ state }) => state?.routes.some(isReplaced))?.state;
  if (!stack?.key) return navigate(PERIODIC_INVESTMENT_LIST);
  const below = stack.routes.filter((route) => !isReplaced(route));
  const routes = [...below, { name: PERIODIC_INVESTMENT_LIST }];
  const reset = CommonActions.reset({ ...stack, routes, index: below.length } as never);
  return navigationRef.dispatch({ ...reset, target: stack.key });
}
