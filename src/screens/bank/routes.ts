import { late, type ScreenTable } from '../../components/pages/screen';

export const routes: ScreenTable = {
  ENTER_NEW_BANK: late(() => import('./InternationalBankAdd'), 'InternationalBankAdd'),
  PROFILE: late(() => import('./Profile'), 'Profile'),
};
