const { existsSync } = require('node:fs');

const setting = (name) => process.env[name]?.trim() || undefined;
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

  // Links of our own web site open the application.
  const site = /^https:\/\/([^/]+)/.exec(setting('EXPO_PUBLIC_DOMAIN_URL') ?? '')?.[1];
  const category = ['BROWSABLE', 'DEFAULT'];
  const links = site && [{ action: 'VIEW', autoVerify: true, data: [{ scheme: 'https', host: site }], category }];

  return {
    ...config,
    plugins,
    updates: updates(),
    ios: {
      ...config.ios,
      ...given({
        googleServicesFile: setting('GOOGLE_SERVICE_INFO_PLIST'),
        associatedDomains: site && [`applinks:${site}`],
      }),
    },
    android: {
      ...config.android,
      ...given({ googleServicesFile: setting('GOOGLE_SERVICES_JSON'), intentFilters: links }),
    },
  };
};

/** New scripts are taken only when they carry our signature: without a certificate to check it, none are. */
function updates() {
  const url = setting('UPDATES_URL');
  const codeSigningCertificate = setting('UPDATES_CERTIFICATE') ?? './keys/certificate.pem';
  if (!url) return { enabled: false };
  if (!existsSync(codeSigningCertificate)) {
    throw new Error(
      'UPDATES_URL needs a certificate: name it in UPDATES_CERTIFICATE, or make one by npm run certificate.',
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
