import { late } from '../../components/pages/screen';

export const routes = {
  MEMBERSHIP: late(() => import('./home/Membership'), 'Membership'),
  MEMBERSHIP_HISTORY: late(() => import('./rewards/MembershipHistory'), 'MembershipHistory'),
  MEMBERSHIP_HISTORY_DETAIL: late(() => import('./rewards/MembershipHistoryDetail'), 'MembershipHistoryDetail'),
  MEMBERSHIP_HISTORY_UNLOCK_REWARD: late(() => import('./rewards/MembershipHistoryUnlock'), 'MembershipHistoryUnlock'),
  MEMBERSHIP_HIW: late(() => import('./home/MembershipHIW'), 'MembershipHIW'),
  MEMBERSHIP_POINT_RECORD: late(() => import('./points/MembershipPointRecord'), 'MembershipPointRecord'),
};
