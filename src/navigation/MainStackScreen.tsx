import { type AnyScreen, arrival, late, ScreenStack, useArrival } from '../components/pages/screen';
import { settings } from '../settings';
import { ENV_PRODUCTION, NavigationEnumTypes as Route } from '../tables';
import { setMainRoutes } from './navigationRef';
import { screenOf } from './screenOf';
import { mainRoutes } from './screens';

const BottomTab = late(() => import('./tabs/BottomTab'), 'BottomTab');

setMainRoutes(['MAIN', ...mainRoutes.map((route) => Route[route])]);

const recording = arrival(() => import('./ScreenRecording').catch(() => ({ ScreenRecording: () => null })));
function Recording({ mainStack }: { mainStack: string }) {
  const found = useArrival(recording);
  return found && <found.ScreenRecording mainStack={mainStack} />;
}

/** Has the tabs and the first of them arrive before somebody has signed in. */
export function loadHome() {
  for (const screen of [BottomTab, screenOf('HOME')]) (screen as AnyScreen).load?.();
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
