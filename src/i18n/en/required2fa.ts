/**
 * Supplies the notice that two-factor authentication must be turned on. detail1 stops after
 * "please email " with a trailing space, so the caller has to append the support address to finish
 * the sentence.
 */
export default {
  title: 'Action required',
  detail1:
    'For your security, we now require all accounts to enable 2-Factor Authorization (2FA). Please enable this now from your settings menu. If you have any problems, please email ',
  enable_2fa: 'Enable 2FA now',
};
