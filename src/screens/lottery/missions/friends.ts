import type { InvitationEntry } from '../../../api';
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
  if (!text) return 'Require';
  if (!emailRegex.test(text) && !phoneNumberRegex.test(text)) return 'Email or Phone Number invalid';
  if (held.some((entry) => entry.item === item)) return 'Email or Phone Number has been already';
  if (item === Email?.toLowerCase() || text === PhoneNumber) return "You can't add yourself";
  return undefined;
}
