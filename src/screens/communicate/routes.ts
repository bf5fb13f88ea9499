import { late, type ScreenTable } from '../../components/pages/screen';

export const routes: ScreenTable = {
  COMMUNICATE: late(() => import('./Communicate'), 'Communicate'),
};
