import type { Membership } from '../../store';
import type { BadgeGroup } from '../../tables';
import type { UserBadge } from '../auth/types';

/** What a badge brings. */
interface BadgeReward {
  /** Points where `RewardType` is 2, cents otherwise. */
  RewardAmount?: number;
  /** 2 brings points, 3 something with a name, anything else dollars. */
  RewardType?: number;
  RewardName?: string;
  /** Cents that are lent for the customer. */
  TrialRewardAmount?: number;
  RewardLotteryTicketsNum?: number;
}

export interface BadgeQuestion {
  Question: string;
  /** By the key that is sent. */
  Answers: Record<string, string>;
}

/** Something that can be won. */
export interface Badge extends BadgeReward {
  Type: string;
  Title?: string;
  Description?: string;
  /** How much of it is needed: in cents where `QuantityType` is 2. */
  Quantity?: number;
  QuantityType?: number;
  KYCEnabled?: boolean;
  /** The questions of the mini course, by number. */
  Extra?: Record<string, BadgeQuestion>;
  /** How far the customer has come with it. */
  your?: UserBadge | null;
  /** The section that it stands in, and the badges that it is shown with as one. */
  reType?: string;
  grType?: BadgeGroup;
  /** Of the badges for a level. */
  Membership?: Membership;
}

export interface BadgeSummary {
  BadgeRewardNumber?: number;
  BadgeProgramNumber?: number;
  /** Cents. */
  RewardAmount?: number;
  RewardMembershipPoint?: number;
}

export interface BadgeHistoryItem extends BadgeReward {
  Type: string;
  BadgeName?: string;
  UpdatedAt?: string;
}

/** What becomes of an answer: the right one's key, and why. */
export interface CourseVerdict {
  Answer?: string | number;
  Info?: string;
}
