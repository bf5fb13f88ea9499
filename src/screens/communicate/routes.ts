import { late } from '../../components/pages/screen';

export const routes = {
  COMMUNICATE: late(() => import('./Communicate'), 'Communicate'),
};
