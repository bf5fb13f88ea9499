/**
 * Supplies the messages for a session that cannot continue, keeping a login on another device and
 * an expired token apart from any unexpected error. Only the first tells the user to enter their
 * credentials again.
 */
export default {
  authorization_existed_in_other_device:
    "You're already logged in on another device. Please re-enter your email address and password to continue.",
  token_expired: 'Token is expired',
  unexpected_error: 'Unexpected error. Please try again.',
};
