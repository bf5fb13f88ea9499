import type { Badge } from '../../../api';
import { t } from '../../../i18n';
import type { UserProfile } from '../../../store';
import { BADGE_STATUS, CAN_SUBMIT_TYPES } from '../../../tables';
import { Utils } from '../../../utils';

/** Whether a proof can be sent: there is none yet, or the last one was sent back. */
export const canRequest = ({ Type, your }: Badge): boolean =>
  CAN_SUBMIT_TYPES.includes(Type) && (!your?.Proof || your.Status === BADGE_STATUS[3]);

type Profile = Partial<Pick<UserProfile, 'ID' | 'FullName' | 'UserName' | 'Email'>>;

/** What others read of a badge, and where they find the customer's. */
export function shareContent(profile: Profile, domain: string) {
  const name = profile.FullName?.trim() || profile.UserName || profile.Email || '';
  return {
    text: t('achievement.share.text', { name }),
    link: `${domain}badges?code=${Utils.base64EndCode(String(profile.ID ?? ''))}`,
  };
}

/** A name can hold any character. */
export const tweetOf = (address: string, { text, link }: ReturnType<typeof shareContent>) =>
  `${address}?text=${encodeURIComponent(text)}&url=${encodeURIComponent(link)}`;
