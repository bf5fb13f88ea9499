import type { AffiliateRewardSetting } from '../../../api';
import { Utils } from '../../../utils';

/** The calendar day of a date on this phone. */
function dayOf(date: string | undefined): [start: number, end: number] | undefined {
  const time = Utils.timeOf(date);
  if (Number.isNaN(time)) return undefined;
  const [start, end] = [new Date(time), new Date(time)];
  return [start.setHours(0, 0, 0, 0), end.setHours(23, 59, 59, 999)];
}

/** Dollars for each referee: more while a promotion runs, from the first of its days to the end of the last. */
export function promoRewardOf(setting: AffiliateRewardSetting, now = Date.now()): number | undefined {
  const [first, last] = [dayOf(setting.promotionStart), dayOf(setting.promotionEnd)];
  const isRunning = first && last && first[0] <= now && now <= last[1];
  return isRunning ? setting.promotionReward : setting.reward;
}
