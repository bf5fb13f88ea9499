import { Keyboard } from 'react-native';

/** How much of the window's lower end the keyboard covers now. */
export const keyboardHeight = (): number => Keyboard.metrics()?.height ?? 0;
