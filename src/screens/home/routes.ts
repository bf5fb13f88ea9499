import { late } from '../../components/pages/screen';

export const routes = {
  HOME: late(() => import('./Home'), 'Home'),
};
