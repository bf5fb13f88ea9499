/*
 * Fills the translated benefit lines of a level with its rewards and with the customer's referral
 * rates.
 */
import { tList } from '../../../i18n';
import type { Membership } from '../../../store';
import type { LevelSetting, MembershipSettings } from '../../../utils';
import { decimalOrZero } from '../../../utils/decimal';

/**
 * A reward of 0 or an empty one also becomes undefined, so the defaults of benefitsOf apply to it.
 */
const rewardOf = ({ REWARDS = [] }: LevelSetting, kind: string) =>
  REWARDS.find(({ reward_type }) => reward_type === kind)?.reward || undefined;

/** What a level brings, line by line. */
export function benefitsOf(level: MembershipSettings[string], { referral_reward, referral_flex_reward }: Membership) {
  if (!level.options) return [];
  // Multiplies both referral rewards: a flex reward of 0.005 with factor 2 becomes 0.005 × 100 × 2
  // = 1 percent.
  const factor = level.REFERRAL ?? 1;
  return tList(level.options, {
    reward_fiat: rewardOf(level, 'fiat') ?? 50,
    reward_star: rewardOf(level, 'reward') ?? 1,
    reward_us_fiat: decimalOrZero(referral_reward ?? 0)
      .times(factor)
      .toNumber(),
    reward_percent: decimalOrZero(referral_flex_reward ?? 0)
      .times(100)
      .times(factor)
      .toNumber(),
  });
}
