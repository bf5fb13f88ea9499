import {
  GOOGLE_AUTH_DISABLE_CODE_INVALID,
  GOOGLE_AUTH_DISABLE_PASSWORD_INVALID,
  type Order,
  SecurityServices,
} from '../../../api';

/** What somebody shows who switches the authenticator. Who signed in elsewhere has no password. */
export interface SwitchValues {
  otp: string;
  password?: string;
}

/** The key inside an authenticator's address. */
export const keyOf = (address: unknown): string =>
  (typeof address === 'string' && /secret=([^&#\r\n]*)/.exec(address)?.[1]) || '';

/** What switches the authenticator; nothing without a proof of who asks for it. */
export function switchOrder(
  method: 'POST' | 'DELETE',
  { otp, password }: SwitchValues,
  socialToken: string | undefined,
  loginType: string | undefined,
): Order | undefined {
  const Token = password || socialToken;
  return Token
    ? SecurityServices.switchAuthenticator(method, { OTP: otp, Token, Type: loginType ? Number(loginType) : undefined })
    : undefined;
}

/** What the platform says of a wrong password or code, in our words. */
export const switchRefusals = {
  [GOOGLE_AUTH_DISABLE_PASSWORD_INVALID]: 'security.google_auth_invalid_pwd',
  [GOOGLE_AUTH_DISABLE_CODE_INVALID]: 'security.google_auth_invalid_code',
};
