const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const named = (place) => (native) => {
  native.modResults.contents = native.modResults.contents.replace(place, `$1"${native.name}"`);
  return native;
};

/** The native projects ask for the application by its own name, where Expo's template says "main". */
module.exports = (config) =>
  withAppDelegate(
    withMainActivity(config, named(/(getMainComponentName\(\): String = )"main"/)),
    named(/(withModuleName: )"main"/),
  );
