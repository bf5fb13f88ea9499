import { late, unfilmed } from '../../components/pages/screen';

export const routes = unfilmed({
  NOTIFICATIONS: late(() => import('./Notification'), 'Notification'),
  NOTIFICATION_DETAIL: late(() => import('./NotificationDetail'), 'NotificationDetail'),
});
