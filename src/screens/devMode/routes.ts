/*
 * Registers the screen, whose module is imported when its loader runs.
 */
import { late } from '../../components/pages/screen';

export const routes = { DEV_MODE: late(() => import('./DevMode'), 'DevMode') };
