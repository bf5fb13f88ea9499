/** What is read here of the membership record. */
interface Summary {
  amount?: number;
  amount_to_3_level?: number;
  level_expired_date?: string | null;
  referral_membership_expired?: string | null;
}
export interface MembershipRecord {
  [field: string]: unknown;
  object_type?: string;
  data?: Summary;
  settings?: Record<string, { REQUIREMENT?: number[] } | undefined>;
}

const diamond = 3;

/** The part of the record that tells the points. */
export function getMembershipPoint<Record extends MembershipRecord>(record?: Record): NonNullable<Record['data']> {
  const named = record?.object_type ? record[record.object_type] : undefined;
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
