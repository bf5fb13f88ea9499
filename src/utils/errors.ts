/** The one form in which a failed request reaches its caller. */
export interface ErrorRecord {
  url?: string;
  /** The answer's body; absent when no answer came. */
  data?: unknown;
  status?: number;
  statusMessage?: string;
}

type Body = {
  Error?: { Code?: number | string; Message?: string; Detail?: string };
  error?: { code?: number | string; message?: string };
  message?: string;
  /** The sentence of the "lo-api/" group. */
  detail?: string;
  code?: number | string;
};

/** Bodies can be empty, a text, or anything that a proxy sent. */
const bodyOf = (error: ErrorRecord | undefined | null): Body =>
  typeof error?.data === 'object' && error.data !== null ? (error.data as Body) : {};

const twoFactorCodes: unknown[] = [-1045, 'invalid_otp', 'invalid_otp_sms'];
const captchaCode = -1076;
const plainTexts: Record<string, string> = {
  'invalid recaptcha': 'common.error',
  'invalid argument': 'common.error',
  'Not enough balance': 'validator.balance_not_enough',
};

/** A text key, or the server's own sentence. */
export function getErrorRequestMessage(error?: ErrorRecord | null): string {
  const { Error: upper, error: lower, message, detail } = bodyOf(error);
  const text = [detail, upper?.Detail, message, upper?.Message, lower?.message].find(
    (one) => typeof one === 'string' && one,
  );
  if (!text) return 'common.error';
  return Object.hasOwn(plainTexts, text) ? (plainTexts[text] as string) : text;
}

export function getErrorResponseCode(error?: ErrorRecord | null): number | string | undefined {
  const body = bodyOf(error);
  return body.Error?.Code || body.code || error?.status;
}

/** Whether the server wants an authenticator or SMS code. A refused captcha can look the same: test for that first. */
export function isTwoFactor(error?: ErrorRecord | null): boolean {
  const body = bodyOf(error);
  const code = body.Error?.Code || body.error?.code || body.code;
  return twoFactorCodes.includes(code) || error?.status === 403;
}

export function checkCaptchaInValid(error?: ErrorRecord | null): boolean {
  const body = bodyOf(error);
  return body.error?.code === captchaCode || body.Error?.Code === captchaCode;
}
