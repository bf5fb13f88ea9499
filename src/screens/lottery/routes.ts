import { late } from '../../components/pages/screen';

export const routes = {
  LOTTERY: late(() => import('./group'), 'LotteryGroup'),
};
