// Gestures weigh more than the rest of the first screen: in a browser whatever moves under a finger brings its own root.
export { View as GestureRoot } from 'react-native';
