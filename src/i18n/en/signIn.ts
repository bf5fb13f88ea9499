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
  forgot_my_password: 'Forgotten your password',
  user_password_incorrect: 'Please make sure your email & password are correct.',
};
