import { late, ScreenStack } from '../components/pages/screen';
import { settings } from '../settings';
import { ENV_PRODUCTION, NavigationEnumTypes as Route } from '../tables';
import { setMainRoutes } from './navigationRef';
import { ScreenRecording } from './ScreenRecording';
import { screenOf } from './screenOf';
import { mainRoutes } from './screens';

const BottomTab = late(() => import('./tabs/BottomTab'), 'BottomTab');

setMainRoutes(['MAIN', ...mainRoutes.map((route) => Route[route])]);

/** Nearly every screen of the application, over the tabs. */
export function MainStackScreen({ route }: { route: { key: string } }) {
  const over = Object.fromEntries(mainRoutes.map((name) => [name, screenOf(name)]));
  return (
    <>
      <ScreenStack screens={{ MAIN: BottomTab, ...over }} />
      {settings.ENV_TYPE === ENV_PRODUCTION && <ScreenRecording mainStack={route.key} />}
    </>
  );
}
