import type { AnyScreen } from '../components/pages/screen';
import { allScreens, type ScreenRoute } from './screens';

export const screenOf = (route: ScreenRoute): AnyScreen => allScreens[route];
