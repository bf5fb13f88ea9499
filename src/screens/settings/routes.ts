import { late } from '../../components/pages/screen';

export const routes = {
  SETTING: late(() => import('./notifications/SettingNotification'), 'SettingNotification'),
  SETTING_2ND_MARKET: late(() => import('./notifications/Setting2ndMarket'), 'Setting2ndMarket'),
};
