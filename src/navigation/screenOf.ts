import { type AnyScreen, late } from '../components/pages/screen';
import type { RouteKey } from '../tables';
import { builtScreens } from './screens';

const notBuiltYet = late(() => import('./NotBuiltYet'), 'NotBuiltYet');

export const screenOf = (route: RouteKey): AnyScreen => builtScreens[route] ?? notBuiltYet;
