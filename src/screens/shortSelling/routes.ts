import { late } from '../../components/pages/screen';

export const routes = {
  SHORT_SELLING_MENU: late(() => import('./menu/ShortSellingMenu'), 'ShortSellingMenu'),
};
