const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const facebook = ['FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN'];
const accounts = {
  android: ['GOOGLE_SERVICES_JSON', ...facebook],
  ios: ['GOOGLE_SERVICE_INFO_PLIST', 'GOOGLE_IOS_URL_SCHEME', ...facebook],
};

const checked = (platform) => (native) => {
  const missing = accounts[platform].find((name) => !process.env[name]?.trim());
  if (missing) throw new Error(`The setting ${missing} is missing: the account in app.json is made up.`);
  return native;
};

/** What customers install has real accounts at the vendors. A browser needs none, and isn't asked. */
module.exports = (config) => withInfoPlist(withAndroidManifest(config, checked('android')), checked('ios'));
