import { late } from '../../components/pages/screen';

export const routes = {
  REFERRAL: late(() => import('./home/Referral'), 'Referral'),
  REFERRAL_TERM: late(() => import('./terms/ReferralTerm'), 'ReferralTerm'),
};
