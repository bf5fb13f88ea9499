import { late, type ScreenTable } from '../../components/pages/screen';

export const routes = {
  ACCOUNT_ACTIVITY: late(() => import('./activity/AccountActivity'), 'AccountActivity'),
  ACCOUNT_ACTIVITY_DETAIL: late(() => import('./detail/AccountActivityDetail'), 'AccountActivityDetail'),
  ZEN_DESK: late(() => import('./support/AccountActivityZendesk'), 'AccountActivityZendesk'),
  DEPOSIT_ZEN_DESK: late(() => import('./support/AccountActivityDepositZendesk'), 'AccountActivityDepositZendesk'),
} satisfies ScreenTable;
