import { late } from '../../components/pages/screen';

export const routes = {
  NOTIFICATIONS: late(() => import('./Notification'), 'Notification'),
  NOTIFICATION_DETAIL: late(() => import('./NotificationDetail'), 'NotificationDetail'),
};
