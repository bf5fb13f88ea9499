import { ImpactFeedbackStyle, impactAsync, selectionAsync } from 'expo-haptics';
import { Platform } from 'react-native';

/** A light tick under the finger. Nobody waits for it, and a phone without a motor gives none. */
export function hapticTick(): void {
  const tick = Platform.OS === 'android' ? selectionAsync() : impactAsync(ImpactFeedbackStyle.Light);
  tick.catch(() => undefined);
}
