import { late } from '../../components/pages/screen';

export const routes = {
  ENTER_NEW_BANK: late(
    () => import('../../features/banks/internationalBankAdd'),
    'InternationalBankAdd',
    'webViewModal',
  ),
  PROFILE: late(() => import('./Profile'), 'Profile'),
};
