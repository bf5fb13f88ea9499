/**
 * Words the unlock screen; %{type} takes the name of the unlock method, with a password as the
 * alternative.
 */
export default {
  title: 'Welcome back!',
  tap_login: 'Tap to unlock with %{type}.',
  login_with: 'Login with password',
  fingerprint_title: 'Allow login with %{type}.',
};
