import { late } from '../../components/pages/screen';

export const routes = {
  AFFILIATE: late(() => import('./affiliate/Affiliate'), 'Affiliate'),
  REFERRAL: late(() => import('./home/Referral'), 'Referral'),
  REFERRAL_INVITE_EMAIL: late(() => import('./invite/ReferralInviteEmail'), 'ReferralInviteEmail'),
  REFERRAL_SMS: late(() => import('./invite/ReferralSMS'), 'ReferralSMS'),
  REFERRAL_TERM: late(() => import('./terms/ReferralTerm'), 'ReferralTerm'),
};
