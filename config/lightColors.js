const { withMainApplication } = require('expo/config-plugins');
const { written } = require('./nativeLines.js');

const light = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )
`;

/**
 * On a dark Android the system would draw its own parts of our light pages in dark colours: what is typed, placeholders,
 * dialogs, the calendar. iPhones are told by Expo.
 */
module.exports = (config) => withMainApplication(config, written(light, /^ *loadReactNative\(/m));
