import { type AccountActivityRoute, accountActivityRoutes, activityFilterIndex } from '../../../tables';

/** Which tab to open, and on which filter. Links from outside name them as well, so any text can stand there. */
export interface AccountActivityParams {
  activeTab?: string;
  type?: string;
}

const isNamed = (name: string | undefined, key: string) => String(name ?? '').toUpperCase() === key;

/** The key of the tab that is asked for: the overview, unless there is one of that name. */
export const tabOf = ({ activeTab }: AccountActivityParams): AccountActivityRoute['key'] =>
  accountActivityRoutes.find(({ key }) => isNamed(activeTab, key))?.key ?? 'OVERVIEW';

/** With what a tab begins. */
export interface TabStart {
  route: AccountActivityRoute;
  activeIndex: number;
}

/** Whoever has just withdrawn dollars asks for one of these. */
const justOrdered = ['open', 'fiat'];

/** Dollars that are still on their way are listed as well. */
const withOpenOrders = (route: AccountActivityRoute): AccountActivityRoute => ({
  ...route,
  filters: route.filters?.map((filter) =>
    filter.key === 'fiat' ? { ...filter, url: `${filter.filterUrl}&is_done=0,1` } : filter,
  ),
});

/** How a tab begins that is built now. */
export function startOf(route: AccountActivityRoute, params: AccountActivityParams): TabStart {
  if (!isNamed(params.activeTab, route.key)) return { route, activeIndex: 0 };
  const activeIndex = activityFilterIndex(route, params.type);
  const isAfterOrder = route.key === 'WITHDRAWALS' && justOrdered.includes(String(params.type).toLowerCase());
  return { route: isAfterOrder ? withOpenOrders(route) : route, activeIndex };
}
