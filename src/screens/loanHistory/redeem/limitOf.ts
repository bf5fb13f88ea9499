import type { RewardUser } from '../../../api';

/** The STAR that somebody has, and how many of them can be used at once. */
export function limitOf(reward?: RewardUser | null) {
  const balance = Number(reward?.user?.balance) || 0;
  const most = reward?.config?.borrow_max_rate;
  return { balance, limit: most !== undefined && most !== null && Number(most) < balance ? Number(most) : balance };
}
