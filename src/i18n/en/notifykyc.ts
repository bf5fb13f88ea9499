/**
 * Supplies the prompts for email verification and identity checks. kyc_link starts with a line
 * break, so when it is appended to a prompt the call to action lands on its own line.
 */
export default {
  need_verify_email: 'Please verify your email to activate your account',
  processing: 'Your KYC information is being processed. We’ll notify you when you’re good to go.',
  new_user_kyc:
    "For your security, please verify your identity (KYC). Until you're verified, you won't be able to use any of our products or services.",
  kyc_link: '\nGo to verify now.',
};
