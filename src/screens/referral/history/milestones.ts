import type { Badge } from '../../../api';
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

interface Programme {
  /** From the first goal to the last. */
  types: [bronze: string, silver: string, gold: string];
  /** Dollars are told in cents. */
  isMoney: boolean;
  tiers: [bronze: string, silver: string, gold: string];
}

/** Friends who have passed the identity check. */
export const vorizediva: Programme = {
  types: ['referring_friend_10_referees', 'referring_friend_50_referees', 'referring_friend_100_referees'],
  isMoney: false,
  tiers: [' & a bronze Vorizediva badge', ' & a silver Vorizediva badge', ' & a gold Vorizediva badge'],
};

/** Dollars that friends have invested. */
export const vazovore: Programme = {
  types: ['referring_invest_100k', 'referring_invest_200k', 'referring_invest_500k'],
  isMoney: true,
  tiers: [' & a bronze  Vazovore badge', ' & a silver Vazovore badge', ' & a gold  Vazovore badge'],
};

/** In the order in which the platform lists them. Where somebody's own count isn't known, nothing is claimed. */
export function formatChartData({ types, isMoney, tiers }: Programme, all?: Badge[], own?: Badge[]): ChartMilestone[] {
  if (!all || !own) return [];
  const unit = isMoney ? 100 : 1;
  return all.flatMap(({ Type: type, Quantity: quantity = 0, RewardAmount: reward = 0 }) => {
    const tier = types.indexOf(type);
    if (tier < 0 || !quantity) return [];
    const value = (own.find((badge) => badge.Type === type)?.Quantity ?? 0) / unit;
    const goal = quantity / unit;
    const dotValue = reward / 100;
    const rest = isMoney
      ? `${Utils.formatDollars(goal - value, { isShort: true })} more from your referees `
      : `${goal - value} referees left `;
    return {
      type,
      quantity: goal,
      value,
      dotValue,
      desc1: rest,
      desc2: `to earn ${Utils.formatDollars(dotValue)}${tiers[tier]}`,
    };
  });
}
