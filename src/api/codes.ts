/** Statuses, header names and error codes of the platform's answers. */
export const HTTP_STATUS_OK = 200;
export const HTTP_STATUS_401 = 401;
export const HTTP_STATUS_403 = 403;
export const HTTP_STATUS_404 = 404;
export const HTTP_STATUS_406 = 406;
export const HTTP_STATUS_500 = 500;
export const HTTP_STATUS_503 = 503;

export const METHOD_GET = 'GET';
export const METHOD_POST = 'POST';
export const METHOD_PUT = 'PUT';
export const METHOD_DELETE = 'DELETE';

export const HEADER_AUTHORIZATION = 'authorization';
export const HEADER_REFRESH_TOKEN = 'refreshtoken';
export const HEADER_X_CAPTCHA_V3 = 'x-recaptcha';
/** The captcha token's other name: for the error report and the testimonial video. */
export const HEADER_CAPTCHA_V3 = 'recaptcha';
/** Names one order, however often it arrives. */
export const HEADER_ORDER_KEY = 'idempotency-key';
export const PUBLIC_API = 'public-api';

export const INVALID_PASSWORD_ERROR = -1001;
export const SIGN_UP_EMAIL_EXISTS = -1005;
/** A wrong one-time code, from the authenticator or by SMS. */
export const ERROR_CODE_OTP = -1045;
export const GOOGLE_AUTH_DISABLE_CODE_INVALID = -1045;
export const GOOGLE_CAPTCHA_ERROR_CODE = -1076;
export const SMS_CODE_INVALID = -1085;
export const REQUIRED_KYC = -1086;
export const USER_NOT_FOUND_ERROR = -2007;
export const INVALID_ARGUMENT = -9000;
export const GOOGLE_AUTH_DISABLE_PASSWORD_INVALID = -9004;
export const BLOCK_RECALL_ERROR = -9033;
export const OUT_OF_DATE_CODE = -9035;
export const OUT_OF_PRICE_CODE = -9036;

export const ERROR_MESSAGE_OTP = 'invalid_otp';
export const ERROR_MESSAGE_OTP_SMS = 'invalid_otp_sms';
export const GOOGLE_CAPTCHA_ERROR = 'invalid_recaptcha';
export const SELL_LO_ERROR = 'already_paid_principal';
export const DNS_LOOKUP_ERROR = 'DNS_LOOKUP_ERROR';
/** Thrown by the sign-in operations, never sent: a second factor is needed. */
export const GOOGLE_AUTH_REQUIRE = 'GOOGLE_AUTH_REQUIRE';
