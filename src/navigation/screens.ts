import { Dialog } from '../components';
import { late, type ScreenTable } from '../components/pages/screen';
import { routes as account } from '../screens/account/routes';
import { routes as auth } from '../screens/auth/routes';
import { routes as bank } from '../screens/bank/routes';
import { routes as communicate } from '../screens/communicate/routes';
import { routes as depositFiat } from '../screens/depositFiat/routes';
import { routes as devMode } from '../screens/devMode/routes';
import { routes as home } from '../screens/home/routes';
import { routes as invest } from '../screens/invest/routes';
import type { RouteKey } from '../tables';

const notBuiltYet = late(() => import('./NotBuiltYet'), 'NotBuiltYet');

/** Every screen that exists, from the doors of the areas. */
const screens: ScreenTable = {
  ...account,
  ...auth,
  ...bank,
  ...communicate,
  ...depositFiat,
  ...devMode,
  ...home,
  ...invest,
  // It lies over another screen: nothing may stand in its place until it comes.
  DIALOG: Dialog,
  SCAN_QR_CODE: late(() => import('../components/pages/scanQRCode'), 'ScanQRCode'),
  SEARCH_PICKER: late(() => import('../components/pickers/searchPicker'), 'SearchPicker'),
};

export const screenOf = (route: RouteKey) => screens[route] ?? notBuiltYet;
