import { late, type ScreenTable } from '../../components/screen';

export const routes: ScreenTable = { DEV_MODE: late(() => import('./DevMode'), 'DevMode') };
