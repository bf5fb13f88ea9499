import { type AnyScreen, arrival, late, ScreenStack, useArrival } from '../components/pages/screen';
import { settings } from '../settings';
import { ENV_PRODUCTION, routeName } from '../tables';
import { setMainRoutes } from './navigationRef';
import { screenOf } from './screenOf';
import { mainRoutes, type ScreenRoute } from './screens';
import { homeAtRest, idle } from './visits';

const BottomTab = late(() => import('./tabs/BottomTab'), 'BottomTab');

setMainRoutes(['MAIN', ...mainRoutes.map(routeName)]);

const recording = arrival(() => import('./ScreenRecording').catch(() => ({ ScreenRecording: () => null })));
function Recording({ mainStack }: { mainStack: string }) {
  const found = useArrival(recording);
  return found && <found.ScreenRecording mainStack={mainStack} />;
}

/** The main screens, those first that most people open next. */
const mainRoad: ScreenRoute[] = [
  'DEPOSIT_FIAT',
  'INVEST',
  'ACCOUNT',
  'INVESTMENT_HISTORY',
  'CRYPTO',
  'WITHDRAW',
  'TRANSFER',
  'DEPOSIT_CRYPTO',
  'CRYPTO_DEPOSIT',
  'APTO_GROUP',
  'COMMUNICATE',
  'ACCOUNT_ACTIVITY',
  'BORROW',
  'LO_MANUAL_INVEST',
  'PRO',
  'CRYPTO_SWAP_GROUP',
  'CRYPTO_CREDIT',
  'SHORT_SELLING_BASIC',
  'SHORT_SELLING_ADVANCE',
  'CRYPTO_FUTURES',
  'LOAN_HISTORY',
  'BUDGETING_BOTTOM_TAB',
  'LOTTERY',
  'CHAT_SUPPORT',
  'CHAT_SUPPORT_GROUP',
  'COMMUNITY',
  'COMMUNITY_THREAD_DETAIL',
  'GIFT_BOX',
  'REFERRAL',
  'MEMBERSHIP',
  'NOTIFICATIONS',
  'ACHIEVEMENT',
  'NFT_REWARD_GROUP',
  'VOUCHER',
];

/** Has what follows the sign-in arrive before it has happened, and the next screens while they look at home. */
export async function loadAhead() {
  const first: AnyScreen[] = [BottomTab, screenOf('SETTING_BIOMETRY_LOGIN'), screenOf('HOME')];
  for (const screen of first) screen.load?.();
  await homeAtRest;
  for (const route of mainRoad) {
    screenOf(route).load?.();
    await idle();
  }
}

/** Nearly every screen of the application, over the tabs. */
export function MainStackScreen({ route }: { route: { key: string } }) {
  const over = Object.fromEntries(mainRoutes.map((name) => [name, screenOf(name)]));
  return (
    <>
      <ScreenStack screens={{ MAIN: BottomTab, ...over }} />
      {settings.ENV_TYPE === ENV_PRODUCTION && <Recording mainStack={route.key} />}
    </>
  );
}
