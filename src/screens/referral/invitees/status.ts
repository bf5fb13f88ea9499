import type { ReferralUser } from '../../../api';
import { rowOf } from '../../../tables';
import { Colors } from '../../../theme';
import { Validators } from '../../../utils';

interface StatusLook {
  text?: string;
  /** Of the status and of what is reached. */
  color: string;
  /** Steps of four. */
  level: number;
  /** What a reminder is counted as. */
  event?: string;
}

const underway = '#8A5600';
const done = Colors.mariner;

/** How far a friend has come, as the platform calls it. */
const looks: Record<string, StatusLook> = {
  pending: { text: 'referral.status.pending', color: underway, level: 0 },
  registered: { text: 'referral.status.registered', color: underway, level: 1, event: 'remindsignup_button' },
  verified_email: { text: 'referral.status.verified_email', color: underway, level: 2, event: 'remindemail_button' },
  kyc: { text: 'referral.status.kyc', color: underway, level: 3, event: 'remindkyc_button' },
  deposit: { text: 'referral.status.deposit', color: done, level: 4, event: 'reminddeposit_button' },
  borrow: { text: 'referral.status.borrow', color: done, level: 4 },
};

export const refUsersGetStatus = (status: string): StatusLook => rowOf(looks, status) ?? { color: underway, level: 0 };

/** Points are still to come for them. */
export const isBeforeKyc = (status: string) => ['pending', 'registered', 'verified_email'].includes(status);

export const isAddress = (contact: string) => Validators.checkEmail(contact) === undefined;

const hour = 3_600_000;

/** Whether somebody can be reminded now, was lately, or can't be at all. */
export function reminderOf(
  { status, contact, remindedAt }: ReferralUser,
  now = Date.now(),
): 'due' | 'sent' | undefined {
  if (status === 'deposit' || !isAddress(contact)) return undefined;
  if (!remindedAt) return 'due';
  return Math.floor((now - Date.parse(remindedAt)) / hour) > 24 ? 'due' : 'sent';
}
