import { comingIn, late, unfilmed } from '../../components/pages/screen';
import { SignIn } from './signIn/SignIn';
import { Starting } from './starting/Starting';

export { beginStart, firstAtOnce, loadForAll } from './starting/firstScreen';
export { RenderInitialStarting } from './starting/Starting';

/** The first two are there at once; everything else comes when it is opened. */
export const routes = {
  STARTING: Starting,
  // Passwords, keys and codes. Somebody can sign in anew while the session before is still kept.
  ...unfilmed({
    SIGN_IN: comingIn(SignIn, 'modal'),
    SIGN_UP: late(() => import('./signUp/SignUp'), 'SignUp', 'modal'),
    GOOGLE_AUTHENTICATION: late(() => import('./googleAuthentication/GoogleAuthentication'), 'GoogleAuthentication'),
    GOOGLE_AUTHENTICATION_ENABLE: late(
      () => import('./authenticatorSetup/GoogleAuthenticationEnable'),
      'GoogleAuthenticationEnable',
    ),
    GOOGLE_AUTHENTICATION_DISABLE: late(
      () => import('./authenticatorSetup/GoogleAuthenticationDisable'),
      'GoogleAuthenticationDisable',
    ),
    SMS_CONFIRMATION_STEP_1: late(() => import('./smsConfirmation/Step1'), 'Step1'),
    SMS_CONFIRMATION_STEP_2: late(() => import('./smsConfirmation/Step2'), 'Step2'),
    SMS_CONFIRMATION_STEP_3: late(() => import('./smsConfirmation/Step3'), 'Step3'),
    SMS_AUTHENTICATION: late(() => import('./smsConfirmation/SMSAuthentication'), 'SMSAuthentication'),
    LOGIN_ACTIVITY: late(() => import('./loginActivity/LoginActivity'), 'LoginActivity'),
    SIGN_IN_SCAN_BARCODE: late(() => import('./signInScanBarcode/SignInScanBarcode'), 'SignInScanBarcode'),
    LOCK_SCREEN: late(() => import('./lockScreen/LockScreen'), 'LockScreen', 'lock'),
  }),
  THANK_YOU: late(() => import('./thankYou/ThankYou'), 'ThankYou'),
  FORGOT_PASSWORD: late(() => import('./forgotPassword/ForgotPassword'), 'ForgotPassword'),
  SETTING_APPLE_EMAIL: late(() => import('./settingAppleEmail/SettingAppleEmail'), 'SettingAppleEmail'),
  SETTING_BIOMETRY_LOGIN: late(() => import('./settingBiometryLogin/SettingBiometryLogin'), 'SettingBiometryLogin'),
};
