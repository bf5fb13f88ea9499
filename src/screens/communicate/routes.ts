import { late, type ScreenTable } from '../../components/screen';

export const routes: ScreenTable = {
  COMMUNICATE: late(() => import('./Communicate'), 'Communicate'),
};
