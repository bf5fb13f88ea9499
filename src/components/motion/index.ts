import { Platform } from 'react-native';

/** Phones move a view without asking the script for each frame; browsers can't. */
export const nativeDriver = Platform.OS !== 'web';
