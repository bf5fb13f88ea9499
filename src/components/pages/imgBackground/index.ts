import { StyleSheet } from 'react-native';

/** Where the picture behind the chat and the forum lies: as wide as the screen, whatever that is at the moment. */
export const imgBackgroundStyles = StyleSheet.create({
  img: { position: 'absolute', top: 0, right: 0, width: '100%', height: undefined, aspectRatio: 1 / 0.416 },
});
