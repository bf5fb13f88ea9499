import type { GestureResponderEvent } from 'react-native';

/**
 * Browsers count quick presses at one place. Whoever pressed a button twice doesn't mean what the first press has put
 * there: neither the ground of a layer nor the buttons of a question.
 */
export const isSecondPress = (event?: GestureResponderEvent): boolean =>
  Number((event?.nativeEvent as { detail?: number } | undefined)?.detail) > 1;
