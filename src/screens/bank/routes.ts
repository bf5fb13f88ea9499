import { late, unfilmed } from '../../components/pages/screen';

export const routes = unfilmed({
  ENTER_NEW_BANK: late(
    () => import('../../features/banks/internationalBankAdd'),
    'InternationalBankAdd',
    'webViewModal',
  ),
  PROFILE: late(() => import('./Profile'), 'Profile'),
});
