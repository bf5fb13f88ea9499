/**
 * Prompts for the 6-digit Google Authenticator code and words the message for a mismatch.
 */
export default {
  title: 'Google Authentication',
  des: 'Please input the 6-digit code from your Google Authenticator app.',
  error: 'Google authentication code not matched, please try again.',
};
