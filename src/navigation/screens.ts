import { Dialog } from '../components';
import { type AnyScreen, comingIn, late, type ScreenProps, unfilmed, withBodies } from '../components/pages/screen';
import { routes as account } from '../screens/account/routes';
import { routes as accountActivity } from '../screens/accountActivity/routes';
import { routes as accreditation } from '../screens/accreditation/routes';
import { routes as achievement } from '../screens/achievement/routes';
import { routes as auth } from '../screens/auth/routes';
import { routes as bank } from '../screens/bank/routes';
import { routes as blog } from '../screens/blog/routes';
import { routes as borrow } from '../screens/borrow/routes';
import { routes as chatSupport } from '../screens/chatSupport/routes';
import { routes as coinSwap } from '../screens/coinSwap/routes';
import { bodies as coinBodies, routes as coins } from '../screens/coins/routes';
import { routes as communicate } from '../screens/communicate/routes';
import { routes as community } from '../screens/community/routes';
import { routes as crypto } from '../screens/crypto/routes';
import { routes as cryptoCredit } from '../screens/cryptoCredit/routes';
import { routes as cryptoFutures, bodies as futuresBodies } from '../screens/cryptoFutures/routes';
import { routes as debitCard } from '../screens/debitCard/routes';
import { routes as depositFiat } from '../screens/depositFiat/routes';
import { routes as devMode } from '../screens/devMode/routes';
import { routes as giftBox } from '../screens/giftBox/routes';
import { routes as home } from '../screens/home/routes';
import { routes as identity } from '../screens/identity/routes';
import { routes as inbox } from '../screens/inbox/routes';
import { routes as invest } from '../screens/invest/routes';
import { bodies as loanBodies, routes as loanHistory } from '../screens/loanHistory/routes';
import { routes as loInvest } from '../screens/loInvest/routes';
import { routes as lottery } from '../screens/lottery/routes';
import { routes as membership } from '../screens/membership/routes';
import { routes as nftReward } from '../screens/nftReward/routes';
import { routes as personalBudget } from '../screens/personalBudget/routes';
import { routes as referral } from '../screens/referral/routes';
import { routes as secondaryMarket } from '../screens/secondaryMarket/routes';
import { routes as settings } from '../screens/settings/routes';
import { routes as shortSelling, bodies as shortSellingBodies } from '../screens/shortSelling/routes';
import { routes as transfer } from '../screens/transfer/routes';
import { routes as voucher } from '../screens/voucher/routes';
import { routes as withdraw } from '../screens/withdraw/routes';
import { routes as withdrawCoin, bodies as withdrawCoinBodies } from '../screens/withdrawCoin/routes';
import type { RouteKey, RouteName } from '../tables';
import { rootRoutes } from './navigationRef';

/** A tab to begin with, or one to open. */
interface MainParams {
  initial?: RouteName;
  screen?: RouteName;
  params?: object;
}

const Withdraw = withBodies(withdraw.WITHDRAW, { ...withdrawCoinBodies });

/** Every screen that exists, from the doors of the areas. */
const screens = {
  ...account,
  ...accountActivity,
  ...accreditation,
  ...achievement,
  ...auth,
  ...bank,
  ...blog,
  ...borrow,
  ...chatSupport,
  ...coins,
  ...coinSwap,
  ...communicate,
  ...community,
  ...cryptoCredit,
  ...cryptoFutures,
  ...debitCard,
  ...depositFiat,
  ...devMode,
  ...giftBox,
  ...home,
  ...identity,
  ...inbox,
  ...invest,
  ...loanHistory,
  ...loInvest,
  ...lottery,
  ...membership,
  ...nftReward,
  ...personalBudget,
  ...referral,
  ...secondaryMarket,
  ...settings,
  ...shortSelling,
  ...transfer,
  ...voucher,
  ...withdraw,
  ...withdrawCoin,
  WITHDRAW: Withdraw,
  WITHDRAW_FIAT: Withdraw,
  WITHDRAW_CRYPTO: Withdraw,
  CRYPTO: withBodies(crypto.CRYPTO, { ...coinBodies, ...loanBodies, ...futuresBodies, ...shortSellingBodies }),
  // It lies over another screen: nothing may stand in its place until it comes.
  DIALOG: comingIn(Dialog, 'dialog'),
  ...unfilmed({ PDF_VIEWER: late(() => import('../features/documents/pdfViewer'), 'PDFViewer') }),
  SCAN_QR_CODE: late(() => import('../components/pages/scanQRCode'), 'ScanQRCode', 'webViewModal'),
  SEARCH_PICKER: late(() => import('../components/pickers/searchPicker'), 'SearchPicker'),
};

type Built = typeof screens;
export type ScreenRoute = keyof Built & RouteKey;

/** What is known of every route: the types of params are read from it. */
export type Screens = Built & {
  ROOT: (props: ScreenProps) => unknown;
  MAIN: (props: ScreenProps<MainParams | undefined>) => unknown;
};

// A route that has no name in `NavigationEnumTypes` is told here.
export const allScreens: Record<ScreenRoute, AnyScreen> = screens satisfies Record<
  Exclude<keyof Built, RouteKey>,
  never
>;

export const tabRoutes = ['HOME', 'CRYPTO', 'BRENMOOR_MENU', 'COMMUNICATE', 'ACCOUNT'] as const satisfies RouteKey[];
const elsewhere: readonly string[] = [...rootRoutes, ...tabRoutes];

/** All others stand in the main stack, over the tabs. */
export const mainRoutes = Object.keys(screens).filter((route) => !elsewhere.includes(route)) as ScreenRoute[];
