import { late, unfilmed } from '../../components/pages/screen';

export const routes = unfilmed({
  ACCOUNT: late(() => import('./Account'), 'Account'),
});
