/**
 * Words the password reset request, from the email prompt to the confirmation that a link was
 * sent; the user is told to check the spam folder too.
 */
export default {
  title: 'Forgotten your password?',
  des: 'Enter the email address you signed up with and we’ll send you instructions to reset your password. If you don’t see our email, please check your spam folder.',
  email: 'E-mail Address',
  btn_send: 'Reset your password',
  successfully: 'We have sent a link to your email. Please follow the instructions to sign in with your new password.',
};
