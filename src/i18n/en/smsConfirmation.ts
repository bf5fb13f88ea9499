export default {
  title: 'SMS Confirmation',
  disable: 'Disable SMS Confirmation',
  enable: 'Enable SMS Confirmation',
  code_sent: 'Code sent to %{phone}',
  auth_title: 'SMS Authentication',
  auth_des: 'Code send to %{phone}. Please input the 6-digit code from your phone',
  resend_code: "Didn't get code. Resend again?",
  invalid_code: 'Invalid verification code',
  step_1: "Step 1: Enter your mobile number and then click 'Send code'.",
  step_2: 'Step 2: Enter your Google Authentication code.',
  step_3: "Step 3: Enter the SMS authentication code we sent you and then click 'Done'.",
};
