import { type TextKey, t } from '../../../i18n';
import { rowOf } from '../../../tables';
import { Utils } from '../../../utils';

export interface MembershipPointEntry {
  id?: number | string;
  created_at?: string;
  /** What moved the points. */
  ref_type?: string;
  amount?: number;
  point_status?: string;
  /** The level held by then. */
  membership?: number;
}

const texts: Record<string, TextKey> = {
  collateral_loan_matched: 'membership_point_record.ref_type_borrow',
  lo_investment_investment: 'membership_point_record.ref_type_invest',
  saving_termdeposit: 'membership_point_record.saving_termdeposit',
  user_badge_result: 'membership_point_record.ref_type_badge',
  users__referee: 'membership_point_record.ref_users_referee',
  user_referral_kyc_passed: 'membership_point_record.user_referral_kyc_passed',
  user_tickets: 'membership_point_record.user_tickets',
  gift_reward: 'membership_point_record.gift_reward',
  gift_ticket_transaction: 'membership_point_record.gift_ticket_transaction',
  saving_lottery_term: 'membership_point_record.saving_lottery_term',
  reward_membershiphistory: 'membership_point_record.reward_membershiphistory',
  saving_userquizanswer: 'membership_point_record.saving_userquizanswer',
};

/** Why points came or went. */
export function activityText({ ref_type = '', amount = 0 }: MembershipPointEntry): string {
  const key = rowOf(texts, ref_type);
  const value = Utils.formatMoneyByLocale(Math.abs(amount));
  const label = t(`membership_point_record.${amount > 0 ? 'invested' : 'sold'}`);
  return key ? t(key, { value, label }) : '-';
}
