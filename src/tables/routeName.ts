import type { NavigationEnumTypes, RouteKey, RouteName } from './routes';

type Names = typeof NavigationEnumTypes;

/** These routes are called otherwise than their key. */
const others: { [Key in RouteKey as Names[Key] extends Key ? never : Key]: Names[Key] } = {
  VOUCHER: 'EVOUCHER',
  VOUCHER_GROUP: 'EVOUCHER_GROUP',
  VOUCHER_COMPLETE: 'EVOUCHER_COMPLETE',
  VOUCHER_HISTORY: 'EVOUCHER_HISTORY',
};

/** The name of a route by its key, for what comes with the first load: the table of all routes is long. */
export const routeName = (key: RouteKey): RouteName =>
  (key in others ? others[key as keyof typeof others] : key) as RouteName;
