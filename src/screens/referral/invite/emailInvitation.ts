import { t } from '../../../i18n';
import { Utils } from '../../../utils';

/** What a friend reads, until the customer writes something else. Without the trial's amount nothing is promised. */
export function emailTemplates(code: string | undefined, trialCents: unknown) {
  const dollars = Number(trialCents) / 100;
  if (!dollars) return { subject: '', message: '' };
  const kyc_trial_amount = Utils.formatMoneyByLocale(dollars);
  const referral_link = Utils.getLinkReferral(code);
  return {
    subject: t('referral.invite_emails.subject_value', { kyc_trial_amount }),
    message: t('referral.invite_emails.message_value', { kyc_trial_amount, referral_link }),
  };
}

/** The list, then what was typed and not added yet: each once. */
export const recipients = (list: string[], typed: string) => [...new Set(typed ? [...list, typed] : list)];
