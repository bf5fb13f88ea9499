export { BadgeReminder } from './BadgeReminder';
export { BadgeReminderStyle } from './BadgeReminderStyle';
export { UnlockRewardTicket } from './UnlockRewardTicket';
