import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { Colors } from '../../../theme';

/** Every screen draws its own header. */
export const containerNavigationOptions: NativeStackNavigationOptions = { headerShown: false };

/** A card that rises over the screen below. */
export const configModalWebview: NativeStackNavigationOptions = {
  gestureDirection: 'vertical',
  ...(Platform.OS === 'ios' ? { presentation: 'modal' } : { animation: 'fade_from_bottom' }),
};

/** The ways in which a screen comes in, beside the platform's own. */
export const transitions = {
  modal: { gestureDirection: 'vertical', presentation: 'modal' },
  webViewModal: configModalWebview,
  /** What lies below shows through. */
  dialog: {
    gestureDirection: 'vertical',
    presentation: 'transparentModal',
    animation: 'fade_from_bottom',
    contentStyle: { backgroundColor: Colors.black50 },
  },
  /** Covers what lies below at once, and no gesture takes it away. */
  lock: { gestureEnabled: false, animation: 'none' },
  /** The same over a whole area: cards that rose inside of it would stay above an ordinary screen on iOS. */
  lockOver: { gestureEnabled: false, animation: 'none', presentation: 'fullScreenModal' },
} satisfies Record<string, NativeStackNavigationOptions>;

export type Transition = keyof typeof transitions;
