export default {
  title: 'Update your email address',
  des: 'As you’ve logged in with %{login_type}, please enter your email address to receive notifications and log in on desktop',
  btn_send: 'Update your email address',
  btn_skip: 'Skip',
  success_des: 'We’ve sent you a verification email. Please click the link in that email to verify your email address.',
  field_user_name: 'Name',
  field_user_name_des: 'What should we call you?',
};
