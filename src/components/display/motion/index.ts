import { Platform } from 'react-native';

/** For inputs that show in their own way that they have the focus: browsers draw a frame around them. */
export const ownFocus = { outlineStyle: 'none' } as object;

/** A browser presses buttons with the space bar, but no tab, choice or field: spread it onto those. */
export const spacePresses = (press: () => void) =>
  ({
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      press();
    },
  }) as object;

/** Phones move a view without asking the script for each frame; browsers can't. */
export const nativeDriver = Platform.OS !== 'web';
