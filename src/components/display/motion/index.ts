import { Platform } from 'react-native';

/** For inputs that show in their own way that they have the focus: browsers draw a frame around them. */
export const ownFocus = { outlineStyle: 'none' } as object;

/** Phones move a view without asking the script for each frame; browsers can't. */
export const nativeDriver = Platform.OS !== 'web';
