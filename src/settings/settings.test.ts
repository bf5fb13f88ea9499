/*
 * Tries readSettings with plain objects in place of the build's environment. Most cases start from
 * `complete`, a release that passes every check, and spread a change over it, so that a refusal
 * can only come from that change. The last test compares .env.example with the settings in the
 * code.
 */
import { readFileSync } from 'node:fs';
import { readSettings } from '.';

/**
 * Has to hold every name in `needed`: when one is added there and not here, the release tests fail
 * for the wrong reason.
 */
const complete = {
  ENV_TYPE: 'production',
  DOMAIN_URL: 'https://bank.example',
  API_KEY: 'key',
  COOKIE: 'cookie',
  GOOGLE_CAPTCHA_V3_KEY: 'site',
  MQTT_URI: 'wss://chat.example/mqtt',
  MQTT_ADDRESS: 'chat.example',
  MQTT_PORT: '443',
  EXCHANGE_STREAM_URL: 'wss://prices.example',
  CHART_SCRIPT_URL: 'https://charts.example/widget.js',
  LOTTERY_DRAW_PAGE_URL: 'https://draw.example/',
  FIND_IP_URL: 'https://ip.example/me',
  EMAIL_SUPPORT: 'help@bank.example',
  CARD_SITE_URL: 'https://cards.example',
  CARD_SCRIPT_URL: 'https://cards.example/script-4.2.js',
  CARD_SCRIPT_HASH: 'sha384-oqVuAfXRKap7fdgcCY5uykM6+R9GqQ8K/uxy9rx7HNQlGYl1kPzQho1wx4JwY8wC',
};

test('without any setting the application talks to the development backend', () => {
  // The port is taken from the default address. This holds where there is no `document`; with one,
  // the address would be the page's own origin.
  expect(readSettings({})).toMatchObject({
    ENV_TYPE: 'development',
    DOMAIN_URL: 'http://localhost:8000/',
    MQTT_URI: 'ws://localhost:8000/mqtt',
    MQTT_PORT: '8000',
  });
});

test('a release that is tried on this machine may talk to it in the open', () => {
  // Both are still checked as parts of a release, and pass because the host is exactly localhost.
  const local = { DOMAIN_URL: 'http://localhost:8000', MQTT_URI: 'ws://localhost:8000/mqtt' };
  expect(readSettings({ ...complete, ...local }).DOMAIN_URL).toBe('http://localhost:8000/');
});

test('the base address ends in one slash, as the paths of requests expect', () => {
  expect(readSettings(complete).DOMAIN_URL).toBe('https://bank.example/');
  expect(readSettings({ ...complete, DOMAIN_URL: 'https://bank.example/' }).DOMAIN_URL).toBe('https://bank.example/');
});

test('a place of files ends with its host, so that no longer name begins like it', () => {
  // The first lacks the slash and gets it, the second keeps its own; the space after the comma is
  // no part of either.
  const FILE_URLS = 'https://files.example, https://more.example/a/';
  expect(readSettings({ ...complete, FILE_URLS }).FILE_URLS).toEqual([
    'https://files.example/',
    'https://more.example/a/',
  ]);
});

test.each([
  [{ API_KEY: ' ' }, 'API_KEY is missing'],
  [{ DOMAIN_URL: 'bank.example' }, 'DOMAIN_URL must be a web address, not "bank.example"'],
  [{ CARD_SCRIPT_HASH: '' }, 'CARD_SCRIPT_HASH is missing'],
  [{ MQTT_URI: 'https://chat.example' }, 'MQTT_URI must be'],
  [{ MQTT_PORT: '44E3' }, 'MQTT_PORT must be'],
  [{ DOMAIN_URL: 'http://bank.example' }, 'DOMAIN_URL must begin with https://'],
  [{ DOMAIN_URL: 'http://localhost.thief.example' }, 'DOMAIN_URL must begin with https://'],
  [{ ENV_TYPE: 'staging', MQTT_URI: 'ws://chat.example' }, 'MQTT_URI must begin with wss://'],
  [{ BLOG_URLS: 'https://blog.example, http://news.example' }, 'BLOG_URLS must begin with https://'],
  [{ ONESIGNAL_REST_API: 'secret' }, 'ONESIGNAL_REST_API must be empty'],
  [{ ENV_TYPE: 'prod' }, 'ENV_TYPE must be one of development, staging, production, not "prod"'],
])('%j is told by name', (wrong, sentence) => {
  expect(() => readSettings({ ...complete, ...wrong })).toThrow(sentence);
});

test('.env.example tells of every setting, and works as it stands', () => {
  const example = readFileSync('.env.example', 'utf8');
  // Takes the lines that begin with the prefix, so lines that are commented out don't count. The
  // name is kept without the prefix, and the value may be empty.
  const lines = [...example.matchAll(/^EXPO_PUBLIC_(\w+)=(.*)$/gm)].map(([, name, value]) => [name, value]);
  const values = Object.fromEntries(lines);
  // Fails both for a setting that the example lacks and for one that the code doesn't know;
  // sorting leaves the order in the file free.
  expect(Object.keys(values).sort()).toEqual(Object.keys(readSettings({})).sort());
  // So a value in the example has to be empty or lead to the same result as the default.
  expect(readSettings(values)).toEqual(readSettings({}));
});
