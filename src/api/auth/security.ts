import { LIMIT_RETRY_TIME } from '../../tables';
import { HEADER_X_CAPTCHA_V3 } from '../codes';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import type { CaptchaHandle } from '../withCaptcha';

const authenticator = 'api/auth/authenticate2fa';
const phone = (mode: 'on' | 'off', step: 'request' | 'check') => `api/auth/verify-phone-number-${mode}-${step}`;

/** Where and when somebody signed in to the account. */
export const loginHistoryUrl = 'api/auth/login-history';

/** What guards an account. Whatever changes something is an order, to be sent by `useOrder` or `sendOrder`. */
export const SecurityServices = {
  /** The address with which an authenticator is set up: the key stands in it. */
  getAuthenticator: () => fetchTool.get<unknown>(authenticator),
  /** `Token` is the password, or what the account elsewhere gives that was opened again. */
  switchAuthenticator: (method: 'POST' | 'DELETE', data: { OTP: string; Token: string; Type?: number }): Order => ({
    url: authenticator,
    method,
    data,
  }),
  /** Has a code sent to the phone that the profile names. `otp` is the authenticator's code, here and below. */
  requestCode: (otp: string, captcha: CaptchaHandle | null): Order => ({
    url: 'api/auth/request-otp-token',
    headers: { otp },
    captcha,
    captchaHeader: HEADER_X_CAPTCHA_V3,
    retries: LIMIT_RETRY_TIME - 1,
    changes: [],
  }),
  /** Has a code sent to a phone that is to guard the account, or to do so no more. */
  requestPhoneCode: (mode: 'on' | 'off', PhoneNumber: string, otp: string, captcha: CaptchaHandle | null): Order => ({
    url: phone(mode, 'request'),
    data: mode === 'on' ? { PhoneNumber } : undefined,
    headers: { otp },
    captcha,
    changes: [],
  }),
  switchPhone: (mode: 'on' | 'off', PhoneNumber: string, Code: string, captcha: CaptchaHandle | null): Order => ({
    url: phone(mode, 'check'),
    data: { Code, PhoneNumber },
    captcha,
  }),
  /** Signs a browser in that shows this code. */
  approveLogin: (LoginCode: string | undefined): Order => ({ url: 'auth/authen-login-qr', data: { LoginCode } }),
};
