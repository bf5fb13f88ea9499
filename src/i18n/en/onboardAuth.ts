export default {
  title: 'P2P lending done right.',
  create_account: 'Create Account',
  log_in: 'Log in',
};
