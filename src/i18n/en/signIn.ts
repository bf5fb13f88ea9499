export default {
  title: 'Log In',
  welcome: 'Welcome back',
  des: 'Log in with your email and password, or social media to continue.',
  email: 'E-mail Address',
  password: 'Password',
  instantly: 'Log in instantly',
  terms_conditions_des: 'By continuing you confirm that you agree with our ',
  terms_conditions_link: 'Terms & Conditions',
  google: 'Sign in with Google',
  apple: 'Sign in with Apple',
  facebook_tracking:
    'Facebook needs your permission to track. Allow it in the phone’s settings, or sign in another way.',
  forgot_my_password: 'Forgotten your password',
  profile_failed: 'You are signed in, but we couldn’t load your account.',
  session_ended: 'You have been signed out. Please sign in again.',
  user_password_incorrect: 'Please make sure your email & password are correct.',
};
