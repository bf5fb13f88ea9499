/**
 * Supplies the settings texts for secondary market alerts, email confirmations and the about page.
 * Adding and updating an alert have separate confirmations that take the same min_rate and
 * max_term, so one set of values serves both. any_term can stand in for the number when there is
 * no limit, giving "maximum term of any number of months". question_disable promises a 24-hour
 * block on withdrawals and transfers, a figure that must match the rule actually applied.
 * version_build needs both values: version_app 2.1 and version_build 45 give "Version 2.1 (45)",
 * while version_app alone gives "v2.1".
 */
export default {
  secondary_market: {
    title: 'Secondary market notifications',
    description_disable:
      'Secondary market notifications are off. You won’t be reminded when new orders appear. Enable notifications to avoid missing the best deals.',
    description_enable:
      'Got it. Secondary market notifications are on. You’ll receive a notification whenever a new order appears that matches your criteria below.',
    receive_notify: 'Enable',
    min_rate: 'Min rate (APR): %',
    max_term_label: 'Max term (Months)',
    any_term: 'any number of',
    des_message_remove:
      'Are you sure you want to disable secondary market notifications? You might miss out on the best deals.',
    failed: 'Failed',
    des_confirm_add:
      'We’ll notify you of new orders that match your minimum interest rate of %{min_rate}% and maximum term of %{max_term} months. Do you want to proceed?',
    des_confirm_update:
      'You’re about to change your notification settings to a minimum interest rate of %{min_rate}% and maximum term of %{max_term} months. Do you want to proceed?',
  },
  email_confirmation: {
    title: 'Email Confirmation',
    question: 'What are email confirmations?',
    required_2fa: 'Please turn on 2FA',
    help: 'With email confirmations on, we email you a link for every withdrawal and transfer. Your money only moves once you click it. This comes on top of two-factor authentication.',
    question_disable:
      'Without email confirmations, only two-factor authentication protects your withdrawals and transfers. For your security, we’ll also block withdrawals and transfers for 24 hours after you disable them. Do you want to continue?',
    enable_detail:
      'Email confirmations are enabled on all withdrawals and transfers. You authorize each one by clicking the link we email you.',
    disable_detail:
      'Email confirmations are disabled. Enable them for extra security on your withdrawals and transfers.',
  },
  about_us: {
    title: 'About Us',
    version_app: 'v%{version_app}',
    version_build: 'Version %{version_app} (%{version_build})',
    copyright: '© Tarvelle. All rights reserved.',
  },
};
