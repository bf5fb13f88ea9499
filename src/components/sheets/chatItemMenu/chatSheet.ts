import type { ViewStyle } from 'react-native';

/** The body of every sheet in the chat and in the forum. */
export const chatSheet = {
  borderTopLeftRadius: 10,
  borderTopRightRadius: 10,
  backgroundColor: '#1C1D21',
} as const satisfies ViewStyle;
