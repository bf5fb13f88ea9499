import { late, type ScreenTable } from '../../components/pages/screen';

export const routes: ScreenTable = {
  HOME: late(() => import('./Home'), 'Home'),
};
