import { late } from '../../components/pages/screen';

export const routes = {
  ACCOUNT: late(() => import('./Account'), 'Account'),
};
