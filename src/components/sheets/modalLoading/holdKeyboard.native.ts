import type { View } from 'react-native';

/** On phones a cover keeps fingers off, and there is nothing else. */
export const holdKeyboard = (_cover: View | null) => () => undefined;
