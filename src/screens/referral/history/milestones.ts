import type { Badge } from '../../../api';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';

/** A badge on the way of a chart. */
export interface ChartMilestone {
  type: string;
  /** The goal, and how far the customer is. */
  quantity: number;
  value: number;
  /** Dollars. */
  dotValue: number;
  /** What is missing, and what it brings. */
  desc1: string;
  desc2: string;
}

const texts = 'referral.milestones';
const tiers = ['bronze', 'silver', 'gold'] as const;

interface Programme {
  /** From the first goal to the last. */
  types: [bronze: string, silver: string, gold: string];
  /** Dollars are told in cents. */
  isMoney: boolean;
  name: 'vorizediva' | 'vazovore';
}

/** Friends who have passed the identity check. */
export const vorizediva: Programme = {
  types: ['referring_friend_10_referees', 'referring_friend_50_referees', 'referring_friend_100_referees'],
  isMoney: false,
  name: 'vorizediva',
};

/** Dollars that friends have invested. */
export const vazovore: Programme = {
  types: ['referring_invest_100k', 'referring_invest_200k', 'referring_invest_500k'],
  isMoney: true,
  name: 'vazovore',
};

/** In the order in which the platform lists them. Where somebody's own count isn't known, nothing is claimed. */
export function formatChartData({ types, isMoney, name }: Programme, all?: Badge[], own?: Badge[]): ChartMilestone[] {
  if (!all || !own) return [];
  const unit = isMoney ? 100 : 1;
  return all.flatMap(({ Type: type, Quantity: quantity = 0, RewardAmount: reward = 0 }) => {
    const tier = tiers[types.indexOf(type)];
    if (!tier || !quantity) return [];
    const value = (own.find((badge) => badge.Type === type)?.Quantity ?? 0) / unit;
    const goal = quantity / unit;
    const dotValue = reward / 100;
    const rest = isMoney
      ? t(`${texts}.money_left`, { amount: Utils.formatDollars(goal - value, { isShort: true }) })
      : t(`${texts}.referees_left`, { count: goal - value });
    return {
      type,
      quantity: goal,
      value,
      dotValue,
      desc1: rest,
      desc2: t(`${texts}.reward`, { reward: Utils.formatDollars(dotValue), badge: t(`${texts}.${name}.${tier}`) }),
    };
  });
}
