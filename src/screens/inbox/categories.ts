import { Images } from '../../assets/images';

/** What the inbox keeps apart, from top to bottom. The server knows them by their ids. */
export const NotificationCategory = [
  { id: '1', Icon: Images.icNotifySystem, title: 'notification.category.system' },
  { id: '2', Icon: Images.icNotifySuggest, title: 'notification.category.suggest' },
  { id: '0', Icon: Images.icNotifyNormal, title: 'notification.category.normal' },
] as const;

export type CategoryId = (typeof NotificationCategory)[number]['id'];
