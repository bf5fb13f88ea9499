import type { InfoLocation, UserProfile } from '../../../store';
import { Utils } from '../../../utils';

/** Cards are for verified people in the United States: by tax, or by where their device seems to be. */
export function firstScreen(profile?: UserProfile | '', location?: InfoLocation) {
  if (!Utils.isUserUS(profile, location)) return 'APTO_NON_US';
  return Utils.isKyc(profile ? profile.VerifiedLevel : undefined) ? 'APTO' : 'APTO_NEED_KYC';
}
