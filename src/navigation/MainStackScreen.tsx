import { late, ScreenStack } from '../components/pages/screen';
import { settings } from '../settings';
import { ENV_PRODUCTION, NavigationEnumTypes as Route } from '../tables';
import { mainStackRoutes } from './mainStackRoutes';
import { setMainRoutes } from './navigationRef';
import { ScreenRecording } from './ScreenRecording';
import { screenOf } from './screens';

const BottomTab = late(() => import('./tabs/BottomTab'), 'BottomTab');

setMainRoutes(mainStackRoutes.map(([route]) => Route[route]));

/** Nearly every screen of the application, over the tabs. */
export function MainStackScreen({ route }: { route: { key: string } }) {
  return (
    <>
      <ScreenStack
        screens={mainStackRoutes.map(([name, transition]) => [
          name,
          name === 'MAIN' ? BottomTab : screenOf(name),
          transition,
        ])}
      />
      {settings.ENV_TYPE === ENV_PRODUCTION && <ScreenRecording mainStack={route.key} />}
    </>
  );
}
