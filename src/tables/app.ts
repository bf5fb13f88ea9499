/** Version and build, as the backend, reports and the about pages name them. */
export const VERSION_APP = '2.4.6';
export const VERSION_APP_BUILD = '1';

/** How often a request is sent again with a fresh captcha token. */
export const LIMIT_RETRY_TIME = 5;
/** Storage key of the screen that a notification asked for and that could not be shown yet. */
export const NOTIFY_URL = 'NOTIFY_URL';
