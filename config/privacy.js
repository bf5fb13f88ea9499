const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { written } = require('./nativeLines.js');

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
