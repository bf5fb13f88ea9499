/*
 * Picks one of four membership drawings by level and passes it the size given. For the customer's
 * own card, a diamond earned by referral overrides `level`; example cards keep the level they were
 * asked for.
 */
import { Images } from '../../../assets/images';
import { useCached, useProfile } from '../../../store';
import { MembershipLevel } from '../../../tables';
import { getMembershipPoint, isDiamondByReferral } from '../../../utils/membership';

interface GetYourCardProps {
  level?: number;
  style?: { width?: number; height?: number };
  /** The customer's own card, not an example of a level. */
  isMain?: boolean;
}

/** The drawing of a membership card. */
export function GetYourCard({ level, style = {}, isMain = false }: GetYourCardProps) {
  // Both hooks run for example cards too, since hooks may not depend on `isMain`.
  const profile = useProfile();
  const points = getMembershipPoint(useCached('membership'));
  const size = { width: style.width, height: style.height };
  const shown = isMain && isDiamondByReferral(profile, points) ? MembershipLevel.DIAMOND : level;
  switch (shown) {
    case MembershipLevel.GOLD:
      return <Images.imgMemberGold {...size} />;
    case MembershipLevel.PLATINUM:
      return <Images.imgMemberPlatinum {...size} />;
    case MembershipLevel.DIAMOND:
      return <Images.imgMemberDiamond {...size} />;
    // A missing level and one without a case of its own both end here.
    default:
      return <Images.imgMemberNew {...size} />;
  }
}
