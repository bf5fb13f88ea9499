/**
 * Every build-time setting, read and checked once. Expo writes the values of EXPO_PUBLIC_* into the bundle,
 * and only where the whole expression stands: that is why each one is spelled out.
 */
const given = {
  DOMAIN_URL: process.env.EXPO_PUBLIC_DOMAIN_URL,
  API_KEY: process.env.EXPO_PUBLIC_API_KEY,
  COOKIE: process.env.EXPO_PUBLIC_COOKIE,
  ENV_TYPE: process.env.EXPO_PUBLIC_ENV_TYPE,
  BUILD_NUMBER: process.env.EXPO_PUBLIC_BUILD_NUMBER,
  BLOG_URLS: process.env.EXPO_PUBLIC_BLOG_URLS,
  FILE_URLS: process.env.EXPO_PUBLIC_FILE_URLS,
  EXCHANGE_REST_HOST: process.env.EXPO_PUBLIC_EXCHANGE_REST_HOST,
  EXCHANGE_STREAM_URL: process.env.EXPO_PUBLIC_EXCHANGE_STREAM_URL,
  CHART_SCRIPT_URL: process.env.EXPO_PUBLIC_CHART_SCRIPT_URL,
  LOTTERY_DRAW_PAGE_URL: process.env.EXPO_PUBLIC_LOTTERY_DRAW_PAGE_URL,
  PUSH_REST_HOST: process.env.EXPO_PUBLIC_PUSH_REST_HOST,
  ONESIGNAL_APP_ID: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID,
  ONESIGNAL_REST_API: process.env.EXPO_PUBLIC_ONESIGNAL_REST_API,
  GOOGLE_CAPTCHA_V3_KEY: process.env.EXPO_PUBLIC_GOOGLE_CAPTCHA_V3_KEY,
  MQTT_URI: process.env.EXPO_PUBLIC_MQTT_URI,
  MQTT_PORT: process.env.EXPO_PUBLIC_MQTT_PORT,
  MQTT_ADDRESS: process.env.EXPO_PUBLIC_MQTT_ADDRESS,
  SMART_LOOK_API_CODE: process.env.EXPO_PUBLIC_SMART_LOOK_API_CODE,
  CODE_PUSH_IOS_KEY: process.env.EXPO_PUBLIC_CODE_PUSH_IOS_KEY,
  CODE_PUSH_ANDROID_KEY: process.env.EXPO_PUBLIC_CODE_PUSH_ANDROID_KEY,
  CARD_SITE_URL: process.env.EXPO_PUBLIC_CARD_SITE_URL,
  CARD_SCRIPT_URL: process.env.EXPO_PUBLIC_CARD_SCRIPT_URL,
  CARD_SCRIPT_HASH: process.env.EXPO_PUBLIC_CARD_SCRIPT_HASH,
  CARD_KEY_FILLER: process.env.EXPO_PUBLIC_CARD_KEY_FILLER,
  WEB_FONT_URL: process.env.EXPO_PUBLIC_WEB_FONT_URL,
  WITH_PERSONAL_TEMP_ID: process.env.EXPO_PUBLIC_WITH_PERSONAL_TEMP_ID,
  FIND_IP_URL: process.env.EXPO_PUBLIC_FIND_IP_URL,
  FIND_IP_KEY: process.env.EXPO_PUBLIC_FIND_IP_KEY,
  EMAIL_CHECKER_URL: process.env.EXPO_PUBLIC_EMAIL_CHECKER_URL,
  EMAIL_CHECKER_KEY: process.env.EXPO_PUBLIC_EMAIL_CHECKER_KEY,
  EMAIL_SUPPORT: process.env.EXPO_PUBLIC_EMAIL_SUPPORT,
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID,
  ANDROID_APP_ID: process.env.EXPO_PUBLIC_ANDROID_APP_ID,
  TRUSTPILOT_NAME: process.env.EXPO_PUBLIC_TRUSTPILOT_NAME,
  HELP_DESK_URL: process.env.EXPO_PUBLIC_HELP_DESK_URL,
  KYC_GUIDELINE_URL: process.env.EXPO_PUBLIC_KYC_GUIDELINE_URL,
  SUPPORT_PHONE: process.env.EXPO_PUBLIC_SUPPORT_PHONE,
  COMPANY_NAME: process.env.EXPO_PUBLIC_COMPANY_NAME,
  COMPANY_STREET: process.env.EXPO_PUBLIC_COMPANY_STREET,
  COMPANY_CITY: process.env.EXPO_PUBLIC_COMPANY_CITY,
  TELEGRAM_URL: process.env.EXPO_PUBLIC_TELEGRAM_URL,
  FACEBOOK_URL: process.env.EXPO_PUBLIC_FACEBOOK_URL,
  TWITTER_URL: process.env.EXPO_PUBLIC_TWITTER_URL,
  MEDIUM_URL: process.env.EXPO_PUBLIC_MEDIUM_URL,
  YOUTUBE_URL: process.env.EXPO_PUBLIC_YOUTUBE_URL,
  CERTIFICATE_URL: process.env.EXPO_PUBLIC_CERTIFICATE_URL,
  CERTIFICATE_IMAGE_URL: process.env.EXPO_PUBLIC_CERTIFICATE_IMAGE_URL,
  TWEET_URL: process.env.EXPO_PUBLIC_TWEET_URL,
  FACEBOOK_SHARE_URL: process.env.EXPO_PUBLIC_FACEBOOK_SHARE_URL,
  ARTICLES_URL: process.env.EXPO_PUBLIC_ARTICLES_URL,
  PRIZE_WHEEL_ENDS: process.env.EXPO_PUBLIC_PRIZE_WHEEL_ENDS,
  PRIZE_WHEEL_URL: process.env.EXPO_PUBLIC_PRIZE_WHEEL_URL,
  WINNER_VIDEO_URL: process.env.EXPO_PUBLIC_WINNER_VIDEO_URL,
  NFT_INTRO_VIDEO: process.env.EXPO_PUBLIC_NFT_INTRO_VIDEO,
  NFT_ARTIST: process.env.EXPO_PUBLIC_NFT_ARTIST,
  BRAND_LOGOS_URL: process.env.EXPO_PUBLIC_BRAND_LOGOS_URL,
  BRAND_FONT_URL: process.env.EXPO_PUBLIC_BRAND_FONT_URL,
  BRAND_BANNERS_URL: process.env.EXPO_PUBLIC_BRAND_BANNERS_URL,
  COMMUNITY_WEB_URL: process.env.EXPO_PUBLIC_COMMUNITY_WEB_URL,
  VIDEO_EMBED_URL: process.env.EXPO_PUBLIC_VIDEO_EMBED_URL,
};

/**
 * Taken from the keys of `given`, so a setting added there is at once a valid name in the tables
 * below.
 */
type SettingName = keyof typeof given;
/**
 * Apart from the three left out, each setting is a text, and an empty one when it was neither
 * given nor has a default.
 */
type Settings = Record<Exclude<SettingName, 'ENV_TYPE' | 'BLOG_URLS' | 'FILE_URLS'>, string> & {
  ENV_TYPE: 'development' | 'staging' | 'production';
  BLOG_URLS: string[];
  /** Each ends with "/". */
  FILE_URLS: string[];
};

/**
 * The pattern for ENV_TYPE in `forms` and the type in Settings spell out the same three names, so
 * a new environment has to be added in all three places.
 */
const environments = ['development', 'staging', 'production'] as const;

/** What customers get can't do without these; a development build talks to the development backend. */
const needed: SettingName[] = [
  'DOMAIN_URL',
  'API_KEY',
  'COOKIE',
  'GOOGLE_CAPTCHA_V3_KEY',
  'MQTT_URI',
  'MQTT_ADDRESS',
  'MQTT_PORT',
  'EXCHANGE_STREAM_URL',
  'CHART_SCRIPT_URL',
  'LOTTERY_DRAW_PAGE_URL',
  'FIND_IP_URL',
  'EMAIL_SUPPORT',
  'CARD_SITE_URL',
  'CARD_SCRIPT_URL',
  'CARD_SCRIPT_HASH',
];

const address = /^https?:\/\/[^/\s]+\S*$/;
/**
 * Each row holds names, the pattern for their values and the words that end the error message.
 * Only values that were given are tested, and a setting in no row, such as API_KEY or BLOG_URLS,
 * has no form to meet. The patterns carry no g flag, so test() remembers no position from one
 * value to the next.
 */
const forms: [names: SettingName[], form: RegExp, what: string][] = [
  [['DOMAIN_URL', 'FIND_IP_URL', 'EMAIL_CHECKER_URL'], address, 'a web address'],
  [['CARD_SITE_URL', 'CARD_SCRIPT_URL', 'CHART_SCRIPT_URL', 'WEB_FONT_URL'], address, 'a web address'],
  [['LOTTERY_DRAW_PAGE_URL', 'VIDEO_EMBED_URL'], /^https?:\/\/[^/\s]+\S*\/$/, 'a web address that ends with /'],
  [['CARD_SCRIPT_HASH'], /^sha(256|384|512)-[\w+/]+=*$/, 'a hash such as sha384-...'],
  [['CARD_KEY_FILLER'], /^[ -~]$/, 'one character'],
  [['HELP_DESK_URL', 'KYC_GUIDELINE_URL', 'TELEGRAM_URL', 'FACEBOOK_URL', 'TWITTER_URL'], address, 'a web address'],
  [['MEDIUM_URL', 'YOUTUBE_URL', 'CERTIFICATE_URL', 'CERTIFICATE_IMAGE_URL'], address, 'a web address'],
  [['TWEET_URL', 'FACEBOOK_SHARE_URL', 'ARTICLES_URL'], address, 'a web address'],
  [['BRAND_LOGOS_URL', 'BRAND_FONT_URL', 'BRAND_BANNERS_URL', 'COMMUNITY_WEB_URL'], address, 'a web address'],
  [['PRIZE_WHEEL_URL', 'WINNER_VIDEO_URL'], address, 'a web address'],
  [['PRIZE_WHEEL_ENDS'], /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/, 'a date and time such as 2027-01-31T23:59:59'],
  [['SUPPORT_PHONE'], /^\+[\d ]{8,20}$/, 'a phone number that begins with + and the country'],
  [['MQTT_URI', 'EXCHANGE_STREAM_URL'], /^wss?:\/\/\S+$/, 'an address that begins with wss:// or ws://'],
  [['BUILD_NUMBER'], /^[1-9]\d*$/, 'a whole number above 0'],
  [['MQTT_PORT'], /^\d{1,5}$/, 'the number of a port'],
  [['EMAIL_SUPPORT'], /^\S+@\S+$/, 'an e-mail address'],
  [['ENV_TYPE'], /^(development|staging|production)$/, `one of ${environments.join(', ')}`],
];

/** What is sent there tells of customers: outside of this machine it goes sealed. */
const platforms: SettingName[] = [
  'DOMAIN_URL',
  'BLOG_URLS',
  'FILE_URLS',
  'EXCHANGE_REST_HOST',
  'EXCHANGE_STREAM_URL',
  'CHART_SCRIPT_URL',
  'LOTTERY_DRAW_PAGE_URL',
  'PUSH_REST_HOST',
  'MQTT_URI',
  'CARD_SITE_URL',
  'CARD_SCRIPT_URL',
  'WEB_FONT_URL',
  'FIND_IP_URL',
  'EMAIL_CHECKER_URL',
];

const inTheOpen = /\b(http|ws):\/\/(?!localhost(?:[:/\s]|$))/i;

/** In a browser the application is served by the backend that it talks to. */
const ownOrigin = () => (typeof document === 'undefined' ? 'http://localhost:8000' : globalThis.location.origin);

/**
 * First checks what was given, then fills the gaps, and throws at the first setting that is wrong.
 * The checks have to come before the defaults, or a release that lacks a needed setting would
 * quietly get a development address. Values come in as an argument, so tests can pass their own.
 */
export function readSettings(values: Partial<Record<SettingName, string>>): Settings {
  // Absent, empty and blank are the same from here on: an API_KEY of " " counts as missing.
  const text = (name: SettingName) => values[name]?.trim() ?? '';
  for (const [names, form, what] of forms) {
    // An empty value is passed over, because whether it may be empty depends on the environment
    // and is decided further down.
    const wrong = names.find((name) => text(name) && !form.test(text(name)));
    if (wrong) throw new Error(`The setting ${wrong} must be ${what}, not "${text(wrong)}".`);
  }
  // A misspelt environment has already been refused by `forms`, so the fallback stands only for a
  // setting that wasn't given.
  const ENV_TYPE = environments.find((known) => known === text('ENV_TYPE')) ?? 'development';
  for (const name of ENV_TYPE === 'development' ? [] : platforms) {
    const [, way] = inTheOpen.exec(text(name)) ?? [];
    if (way) throw new Error(`The setting ${name} must begin with ${way}s://: others could read what goes there.`);
  }
  // False in development, undefined when nothing lacks, otherwise the first missing name; only the
  // last of these throws.
  const missing = ENV_TYPE !== 'development' && needed.find((name) => !text(name));
  if (missing) throw new Error(`The setting ${missing} is missing: a ${ENV_TYPE} build needs it.`);

  if (ENV_TYPE !== 'development' && text('ONESIGNAL_REST_API'))
    throw new Error('The setting ONESIGNAL_REST_API must be empty: whoever has the application could read the secret.');

  // A slash at the end is taken off and put back, so the address ends in one whether or not it was
  // given with it. The defaults below append their paths directly and count on it.
  const DOMAIN_URL = `${(text('DOMAIN_URL') || ownOrigin()).replace(/\/$/, '')}/`;
  const [, secure, host = '', port] = /^http(s?):\/\/([^:/]+)(?::(\d+))?/.exec(DOMAIN_URL) ?? [];
  // Only the first "http" is replaced, and an "s" after it stays: https becomes wss, http becomes
  // ws.
  const sockets = DOMAIN_URL.replace('http', 'ws');
  /** The development backend plays what a company has around its application; a release shows only what it really has. */
  const played: Partial<Record<SettingName, string>> = {
    HELP_DESK_URL: `${DOMAIN_URL}outside/help-desk`,
    SUPPORT_PHONE: '+1 619 555 0100',
    COMPANY_NAME: 'Tarvelle, Inc.',
    COMPANY_STREET: '1200 Lantern Quay, Suite 400',
    COMPANY_CITY: 'San Diego, CA 92101, USA',
    TELEGRAM_URL: `${DOMAIN_URL}outside/channel/telegram`,
    FACEBOOK_URL: `${DOMAIN_URL}outside/channel/facebook`,
    TWITTER_URL: `${DOMAIN_URL}outside/channel/twitter`,
    MEDIUM_URL: `${DOMAIN_URL}outside/channel/medium`,
    YOUTUBE_URL: `${DOMAIN_URL}outside/channel/youtube`,
    CERTIFICATE_URL: `${DOMAIN_URL}outside/certificate`,
    CERTIFICATE_IMAGE_URL: `${DOMAIN_URL}outside/certificate/badge.png`,
    TWEET_URL: `${DOMAIN_URL}outside/share/twitter`,
    FACEBOOK_SHARE_URL: `${DOMAIN_URL}outside/share/facebook`,
    ARTICLES_URL: `${DOMAIN_URL}outside/articles/`,
    WINNER_VIDEO_URL: `${DOMAIN_URL}outside/channel/youtube`,
    BRAND_LOGOS_URL: `${DOMAIN_URL}outside/brand/logos`,
    BRAND_FONT_URL: `${DOMAIN_URL}outside/brand/font`,
    BRAND_BANNERS_URL: `${DOMAIN_URL}outside/brand/banners`,
    VIDEO_EMBED_URL: `${DOMAIN_URL}outside/video/embed/`,
  };
  // Defaults for what wasn't given. In development `played` is spread after the first
  // VIDEO_EMBED_URL and replaces it; a release keeps the first and leaves the other played names
  // empty. The entries for names in `needed` serve development only, since a release without them
  // has thrown above.
  const otherwise: Partial<Record<SettingName, string>> = {
    VIDEO_EMBED_URL: 'https://www.youtube.com/embed/',
    ...(ENV_TYPE === 'development' && played),
    BUILD_NUMBER: '1',
    EMAIL_SUPPORT: 'support@tarvelle.example',
    ANDROID_APP_ID: 'com.tarvelle.drelt',
    TRUSTPILOT_NAME: 'tarvelle.example',
    FIND_IP_URL: `${DOMAIN_URL}outside/ip/me`,
    EMAIL_CHECKER_URL: `${DOMAIN_URL}outside/email/verify/v1`,
    EXCHANGE_STREAM_URL: `${sockets}outside/exchange`,
    CHART_SCRIPT_URL: `${DOMAIN_URL}outside/chart/widget.js`,
    LOTTERY_DRAW_PAGE_URL: `${DOMAIN_URL}outside/lottery/draw/`,
    CARD_SITE_URL: `${DOMAIN_URL}outside/card`,
    CARD_SCRIPT_URL: `${DOMAIN_URL}outside/card/script.js`,
    CARD_KEY_FILLER: '0',
    PRIZE_WHEEL_URL: `${DOMAIN_URL}prize-wheel`,
    NFT_INTRO_VIDEO: 'intro',
    NFT_ARTIST: '@tarvelle.studio',
    BLOG_URLS: `${DOMAIN_URL}blog/`,
    FILE_URLS: DOMAIN_URL,
    MQTT_URI: `${sockets}mqtt`,
    MQTT_ADDRESS: host,
    MQTT_PORT: port ?? (secure ? '443' : '80'),
    COMMUNITY_WEB_URL: DOMAIN_URL,
  };
  // Goes through the keys of `given` and not those of `values`, so the result has every setting
  // even for an empty argument. The || lets an empty text fall through to the default, which ??
  // would not.
  const settings = Object.fromEntries(
    (Object.keys(given) as SettingName[]).map((name) => [name, text(name) || otherwise[name] || '']),
  );
  // Splits at commas and white space, and drops the empty pieces that a comma at the end leaves:
  // "a, b," becomes a and b.
  const list = (name: SettingName) =>
    String(settings[name])
      .split(/[\s,]+/)
      .filter(Boolean);
  // The spread has to stand first: it still holds DOMAIN_URL as it was given and the lists as one
  // text, and the lines after it put the worked-out values in their place. A place of files gets a
  // slash at its end unless it has one.
  return {
    ...(settings as unknown as Settings),
    DOMAIN_URL,
    ENV_TYPE,
    BLOG_URLS: list('BLOG_URLS'),
    FILE_URLS: list('FILE_URLS').map((place) => place.replace(/\/?$/, '/')),
  };
}

/**
 * Runs when the module is first imported, so a wrong setting stops whatever imports it, before any
 * request is made with it.
 */
export const settings = readSettings(given);
