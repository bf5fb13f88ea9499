import type { Membership, MembershipLevel as MembershipPoints, UserProfile } from '../../../store';
import { MembershipLevel, MembershipTypes } from '../../../tables';
import { Utils } from '../../../utils';

const isLevel = (level: number): level is MembershipLevel => Object.hasOwn(MembershipTypes, level);

/** The customer's points, once the platform has told any. */
export function pointsOf(membership: Membership | undefined): MembershipPoints | undefined {
  const points = Utils.getMembershipPoint(membership);
  return Object.keys(points).length > 0 ? points : undefined;
}

/** The name of the level that the customer's own points reach. */
export function titleOfPoints({ amount_to_next_level, next_level }: MembershipPoints): string {
  const level = amount_to_next_level ? Number(next_level) - 1 : MembershipLevel.DIAMOND;
  return MembershipTypes[isLevel(level) ? level : MembershipLevel.MEMBER].title;
}

/** The name of the level that they hold. */
export const titleOfLevel = (points: MembershipPoints, profile?: UserProfile): string =>
  Utils.isDiamondByReferral(profile, points) ? MembershipTypes[MembershipLevel.DIAMOND].title : titleOfPoints(points);
