import { late, type ScreenTable } from '../../components/screen';

export const routes: ScreenTable = {
  HOME: late(() => import('./Home'), 'Home'),
};
