import { late, type ScreenTable } from '../../components/pages/screen';

export const routes: ScreenTable = {
  ACCOUNT: late(() => import('./Account'), 'Account'),
};
