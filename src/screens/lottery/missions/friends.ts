import type { InvitationEntry } from '../../../api';
import { t } from '../../../i18n';
import type { UserProfile } from '../../../store';
import { emailRegex, phoneNumberRegex } from '../../../utils';

/** So many friends are invited together. */
export const friendCount = 5;

export const entryOf = (text: string): InvitationEntry => ({
  item: text.toLowerCase(),
  type: emailRegex.test(text) ? 'email' : 'sms',
});

/** What is wrong with somebody's address or number, in words. */
export function validatorEmailPhone(
  text: string,
  held: readonly InvitationEntry[],
  { Email, PhoneNumber }: Partial<Pick<UserProfile, 'Email' | 'PhoneNumber'>>,
): string | undefined {
  const item = text.toLowerCase();
  if (!text) return t('lottery.missions.referral_friend.contact_required');
  if (!emailRegex.test(text) && !phoneNumberRegex.test(text))
    return t('lottery.missions.referral_friend.contact_invalid');
  if (held.some((entry) => entry.item === item)) return t('lottery.missions.referral_friend.contact_repeated');
  if (item === Email?.toLowerCase() || text === PhoneNumber) return t('lottery.missions.referral_friend.contact_own');
  return undefined;
}
