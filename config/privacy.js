const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Writes lines before a place that Expo's template has, also when they stand there already. */
const written = (lines, place) => (native) => {
  const file = native.modResults;
  if (file.contents.includes(lines)) return native;
  if (!place.test(file.contents))
    throw new Error(`Expo writes ${file.path} in another way than it did: see config/privacy.js.`);
  file.contents = file.contents.replace(place, (found) => lines + found);
  return native;
};

/** Before the first request: iPhones write no answer to their disk. */
const noCache = '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)\n';

/** Our curtain comes too late for the picture that Android shows among the recent applications. */
const noPicture = `    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
      setRecentsScreenshotEnabled(false)
    }
`;

/** What the phone's own system would keep of a customer. */
module.exports = (config) =>
  withAppDelegate(
    withMainActivity(config, written(noPicture, /^ *super\.onCreate\(/m)),
    written(noCache, /^ *let delegate = ReactNativeDelegate\(\)/m),
  );
