/** The browser's start is all that it takes of Expo's package, which holds the modules of phones as well. */
export { default as registerRootComponent } from 'expo/src/launch/registerRootComponent';
