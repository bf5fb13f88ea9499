import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { Colors } from '../theme';

/** Every screen draws its own header. */
export const containerNavigationOptions: NativeStackNavigationOptions = { headerShown: false };

/** A card that rises over the screen below. */
export const configModalWebview: NativeStackNavigationOptions = {
  gestureDirection: 'vertical',
  ...(Platform.OS === 'ios' ? { presentation: 'modal' } : { animation: 'fade_from_bottom' }),
};

export const modalOptions: NativeStackNavigationOptions = { gestureDirection: 'vertical', presentation: 'modal' };

/** Covers what lies below at once, and no gesture takes it away. */
export const lockOptions: NativeStackNavigationOptions = { gestureEnabled: false, animation: 'none' };

export const dialogOptions: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'fade_from_bottom',
  contentStyle: { backgroundColor: Colors.black50 },
};
