import { late, type ScreenTable } from '../../components/pages/screen';

export const routes: ScreenTable = { DEV_MODE: late(() => import('./DevMode'), 'DevMode') };
