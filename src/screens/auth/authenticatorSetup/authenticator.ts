import {
  GOOGLE_AUTH_DISABLE_CODE_INVALID,
  GOOGLE_AUTH_DISABLE_PASSWORD_INVALID,
  type Order,
  type OrderOutcome,
} from '../../../api';
import type { FormValues } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';

export const authenticatorUrl = 'api/auth/authenticate2fa';

/** The key inside an authenticator's address. */
export const keyOf = (address: unknown): string =>
  (typeof address === 'string' && /secret=([^&#\r\n]*)/.exec(address)?.[1]) || '';

/** What switches the authenticator; nothing without a proof of who asks for it. */
export function switchOrder(
  method: 'POST' | 'DELETE',
  { otp, password }: FormValues,
  socialToken: string | undefined,
  loginType: string | undefined,
): Order | undefined {
  const Token = password || socialToken;
  return Token
    ? { url: authenticatorUrl, method, data: { OTP: otp, Token, Type: loginType ? Number(loginType) : undefined } }
    : undefined;
}

const messages: Partial<Record<string, string>> = {
  [GOOGLE_AUTH_DISABLE_PASSWORD_INVALID]: 'security.google_auth_invalid_pwd',
  [GOOGLE_AUTH_DISABLE_CODE_INVALID]: 'security.google_auth_invalid_code',
};

/** Why the platform refuses; it can also do so inside an answer that looks like a success. */
export function refusalOf(outcome: OrderOutcome<unknown>): string | undefined {
  if (outcome.result === 'refused') {
    return messages[String(Utils.getErrorResponseCode(outcome.error))] ?? outcome.message;
  }
  const inside: ErrorRecord = { data: outcome.result === 'done' ? outcome.answer : undefined };
  return Utils.getErrorResponseCode(inside) ? Utils.getErrorRequestMessage(inside) : undefined;
}
