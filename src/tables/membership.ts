import { t } from '../i18n';
import { Colors } from '../theme';

/** The levels, by name and by number. */
export enum MembershipLevel {
  MEMBER = 0,
  GOLD = 1,
  PLATINUM = 2,
  DIAMOND = 3,
}

/** The names are looked up when they are read: the texts may arrive after this table. */
const level = <Name extends 'member' | 'gold' | 'platinum' | 'diamond'>(
  type: MembershipLevel,
  name: Name,
  color: string,
) => ({
  type,
  get title() {
    return t(`membership.${name}.title`);
  },
  get title_short() {
    return t(`membership.${name}.title_short`);
  },
  /** The key of the benefits, for `tList` with the rewards of the level. */
  options: `membership.${name}.options` as const,
  color,
});

export const MembershipTypes = {
  [MembershipLevel.MEMBER]: level(MembershipLevel.MEMBER, 'member', Colors.blueRibbon),
  [MembershipLevel.GOLD]: level(MembershipLevel.GOLD, 'gold', Colors.buttercup),
  [MembershipLevel.PLATINUM]: level(MembershipLevel.PLATINUM, 'platinum', Colors.silverChalice),
  [MembershipLevel.DIAMOND]: level(MembershipLevel.DIAMOND, 'diamond', Colors.primary),
};
