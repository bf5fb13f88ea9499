const { existsSync } = require('node:fs');
const { version } = require('./src/settings/version.json');

const setting = (name) => process.env[name]?.trim() || undefined;
const isDevelopment = (setting('EXPO_PUBLIC_ENV_TYPE') ?? 'development') === 'development';
const given = (values) => Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));

/** What app.json says, with the settings of a build: .env.example lists them. */
module.exports = ({ config }) => {
  const facebook = setting('FACEBOOK_APP_ID');
  const vendors = {
    'onesignal-expo-plugin': { mode: setting('EXPO_PUBLIC_ENV_TYPE') === 'production' ? 'production' : undefined },
    '@react-native-google-signin/google-signin': { iosUrlScheme: setting('GOOGLE_IOS_URL_SCHEME') },
    'react-native-fbsdk-next': {
      appID: facebook,
      scheme: facebook && `fb${facebook}`,
      clientToken: setting('FACEBOOK_CLIENT_TOKEN'),
    },
  };
  const plugins = config.plugins.map((plugin) => {
    const [name, options] = [plugin].flat();
    return vendors[name] ? [name, { ...options, ...given(vendors[name]) }] : plugin;
  });

  if (setting('EXPO_PUBLIC_ENV_TYPE') === 'production') plugins.push('./config/realAccounts.js');

  // "Open in the app" on our own web site leads here. Its other links, as for a new password, stay with the browser.
  const [, site, folder = ''] = /^https:\/\/([^/]+)((?:\/[^/]+)*)/.exec(setting('EXPO_PUBLIC_DOMAIN_URL') ?? '') ?? [];
  const data = [{ scheme: 'https', host: site, path: `${folder}/app` }];
  const links = site && [{ action: 'VIEW', autoVerify: true, data, category: ['BROWSABLE', 'DEFAULT'] }];

  return {
    ...config,
    version,
    plugins,
    updates: updates(),
    ios: {
      ...config.ios,
      ...given({
        googleServicesFile: setting('GOOGLE_SERVICE_INFO_PLIST'),
        appleTeamId: setting('APPLE_TEAM_ID'),
        buildNumber: setting('EXPO_PUBLIC_BUILD_NUMBER'),
        associatedDomains: site && [`applinks:${site}`],
      }),
    },
    android: {
      ...config.android,
      ...given({
        googleServicesFile: setting('GOOGLE_SERVICES_JSON'),
        versionCode: setting('EXPO_PUBLIC_BUILD_NUMBER') && Number(setting('EXPO_PUBLIC_BUILD_NUMBER')),
        intentFilters: links,
      }),
    },
  };
};

/** New scripts are taken only when they carry our signature: without a certificate to check it, none are. */
function updates() {
  const url = setting('UPDATES_URL');
  if (!url) return { enabled: false };
  // A developer's own certificate is for development: whoever has that machine could change the application.
  const codeSigningCertificate = setting('UPDATES_CERTIFICATE') ?? (isDevelopment ? './keys/certificate.pem' : '');
  if (!existsSync(codeSigningCertificate)) {
    throw new Error(
      'UPDATES_URL needs a certificate: name it in UPDATES_CERTIFICATE, or for development make one by npm run certificate.',
    );
  }
  return {
    url,
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    // The application names its line of versions here when it runs.
    requestHeaders: { 'expo-channel-name': setting('EXPO_PUBLIC_ENV_TYPE') ?? 'development' },
  };
}
