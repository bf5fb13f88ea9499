/** Reminders of the draws come from the platform: the phone plans none of its own. */
export const postNotificationLotterySchedule = async (): Promise<true> => true;
