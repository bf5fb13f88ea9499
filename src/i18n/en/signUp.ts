export default {
  title: 'Create Account',
  welcome: 'Create Account',
  des: 'Create account with your email and password, or social media to continue.',
  referral_code: 'Invitation code (optional)',
  instantly: 'Register instantly',
  email_exist: 'This email already exists in our system. Please try another.',
  have_account: 'Already have an account?',
  agree_title: 'By ticking this box, I agree to Tarvelle’s',
  referral_code_invalid: 'Invalid referral code',
  error_tick_agree: 'Please tick agree to Tarvelle’s.',
  dns_lookup_fail:
    'The email address “%{email}” looks like it contains a typo or spelling mistake. Are you sure you want to sign up with this email address?',
};
