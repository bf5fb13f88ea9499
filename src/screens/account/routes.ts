import { late, type ScreenTable } from '../../components/screen';

export const routes: ScreenTable = {
  ACCOUNT: late(() => import('./Account'), 'Account'),
};
