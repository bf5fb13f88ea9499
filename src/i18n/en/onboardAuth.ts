/**
 * Supplies the welcome screen's headline, pitch and two button labels, exposed by rest.ts as
 * onboard_auth.
 */
export default {
  title: 'P2P lending done right.',
  des: 'Lend and deposit at great rates, borrow against your crypto, and withdraw for free. No credit checks.',
  create_account: 'Create Account',
  log_in: 'Log in',
};
