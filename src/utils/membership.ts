import { MembershipLevel, MembershipTypes } from '../tables/membership';

/** What is read here of the membership record. */
interface Summary {
  amount?: number;
  amount_to_3_level?: number;
  level_expired_date?: string | null;
  referral_membership_expired?: string | null;
}
export interface MembershipRecord {
  object_type?: string;
  data?: Summary;
  settings?: Record<string, LevelSetting | undefined>;
}

interface LevelReward {
  /** "fiat" is dollars, "reward" STAR. */
  reward_type?: string;
  reward?: number;
}

/** What the platform says of a level. */
export interface LevelSetting {
  /** The range of its points: the second one no longer belongs to it. */
  REQUIREMENT?: number[];
  /** How many times the usual reward a friend brings. */
  REFERRAL?: number;
  REWARDS?: LevelReward[];
}
type LevelTexts = (typeof MembershipTypes)[MembershipLevel];
export type MembershipSettings = Record<string, Partial<LevelTexts> & LevelSetting>;

const diamond = 3;

/** The part of the record that tells the points. */
export function getMembershipPoint<Record extends MembershipRecord>(record?: Record): NonNullable<Record['data']> {
  const named = Object.entries(record ?? {}).find(([name]) => name === record?.object_type)?.[1];
  const found = typeof named === 'object' ? (named as Record['data']) : undefined;
  return found ?? record?.data ?? {};
}

/** The level whose range holds the customer's points: 0 is none. */
export function getCurrentLevel(record?: MembershipRecord): number {
  const points = Number(getMembershipPoint(record).amount) || 0;
  const holds = (level: number) => {
    const [from = Number.NaN, to = Number.NaN] = record?.settings?.[level]?.REQUIREMENT ?? [];
    return from <= points && points < to;
  };
  return [1, 2, diamond].find(holds) ?? 0;
}

/** Whether the customer holds the highest level for bringing friends, not for their own points. */
export function isDiamondByReferral(profile: { Membership?: number } | '' | undefined, summary: Summary = {}): boolean {
  if (!profile || profile.Membership !== diamond) return false;
  const { amount_to_3_level = 0, referral_membership_expired, level_expired_date } = summary;
  return amount_to_3_level > 0 || Date.parse(referral_membership_expired ?? '') > Date.parse(level_expired_date ?? '');
}

/** The levels above the first one, by number: the application's texts with what the platform says of each. */
export function getSettings(record?: MembershipRecord): MembershipSettings {
  const { [MembershipLevel.MEMBER]: _first, ...levels } = MembershipTypes;
  const settings: MembershipSettings = { ...levels };
  for (const [level, told] of Object.entries(record?.settings ?? {})) settings[level] = { ...settings[level], ...told };
  return settings;
}
