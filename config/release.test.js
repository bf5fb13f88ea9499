/** @jest-environment node */
const { expo } = require('../app.json');
const configure = require('../app.config.js');

/** What app.config.js makes of a build's settings. */
function configWith(settings) {
  const before = process.env;
  process.env = { ...before, EXPO_PUBLIC_DOMAIN_URL: '', ...settings };
  try {
    return configure({ config: expo });
  } finally {
    process.env = before;
  }
}

test.each([
  ['https://bank.example', '/app'],
  ['https://bank.example/', '/app'],
  ['https://bank.example/mobile/', '/mobile/app'],
])('of all links to %s only %s opens the application', (EXPO_PUBLIC_DOMAIN_URL, path) => {
  const [filter] = configWith({ EXPO_PUBLIC_DOMAIN_URL }).android.intentFilters;
  expect(filter.data).toEqual([{ scheme: 'https', host: 'bank.example', path }]);
});

test("a release takes no scripts that a developer's machine has signed", () => {
  const release = { EXPO_PUBLIC_ENV_TYPE: 'staging', UPDATES_URL: 'https://updates.example', UPDATES_CERTIFICATE: '' };
  expect(() => configWith(release)).toThrow('UPDATES_CERTIFICATE');
  const named = configWith({ ...release, UPDATES_CERTIFICATE: './package.json' });
  expect(named.updates.codeSigningCertificate).toBe('./package.json');
});

test('production is not built with made-up accounts', async () => {
  const { plugins } = configWith({ EXPO_PUBLIC_ENV_TYPE: 'production' });
  const { mods } = require('./realAccounts.js')({ ...expo, mods: {} });
  expect(plugins).toContain('./config/realAccounts.js');
  await expect(mods.android.manifest({ modRequest: {} })).rejects.toThrow('GOOGLE_SERVICES_JSON');
  await expect(mods.ios.infoPlist({ modRequest: {} })).rejects.toThrow('GOOGLE_SERVICE_INFO_PLIST');
});
