import { settings } from '../settings';
import { version } from '../settings/version.json';

/** Version and build, as the backend, reports and the about pages name them. */
export const VERSION_APP = version;
export const VERSION_APP_BUILD = settings.BUILD_NUMBER;

export const ENV = { DEVELOPMENT: 'development', STAGING: 'staging', PRODUCTION: 'production' } as const;
export const ENV_PRODUCTION = ENV.PRODUCTION;

/** The `social_type` of a sign-in. The store keeps the kind as the text of its number. */
export const SOCIAL_TYPE_FACEBOOK = 0;
export const SOCIAL_TYPE_GOOGLE = 1;
export const LOGIN_TYPE_EMAIL = 2;
export const SOCIAL_TYPE_APPLE = 3;

/** How often a request is sent again with a fresh captcha token. */
export const LIMIT_RETRY_TIME = 5;
/** Storage key of the screen that a notification asked for and that could not be shown yet. */
export const NOTIFY_URL = 'NOTIFY_URL';

/** Dates in lists, details and exports: 05 Jan, 2021. */
export const DATE_FORMAT = 'DD MMM, YYYY';
/** Interest counts a year of 360 days. */
export const ONE_YEAR_SECONDS = 360 * 86_400;

export const EMAIL_SUPPORT = settings.EMAIL_SUPPORT;
/** The key of the service that finds the place of an IP address. */
export const FIND_IP_KEY = settings.FIND_IP_KEY;

/** The largest file that can be uploaded: 2 MiB. */
export const LIMIT_FILE_SIZE = 2 * 1024 * 1024;

/** Short selling and futures on real or on trial money. */
export const MODE_TYPES = { LIVE: 'live', DEMO: 'demo' } as const;
export const MODE_ROUTES = [
  { title: 'short_selling_transfer.switch_to_live', key: MODE_TYPES.LIVE },
  { title: 'short_selling_transfer.switch_to_demo', key: MODE_TYPES.DEMO },
] as const;

/** From where somebody went to write a review. */
export const SUBMIT_TRUSTPILOT_TYPE = { BADGE: 'badge', ACCOUNT: 'balance', LOTTERY: 'lottery' } as const;
