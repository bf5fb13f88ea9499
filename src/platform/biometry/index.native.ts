import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { Biometry } from './types';

export const biometry: Biometry = {
  kind: async () => {
    if (!(await isEnrolledAsync())) return undefined;
    if (Platform.OS === 'android') return 'Fingerprint';
    const types = await supportedAuthenticationTypesAsync();
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  confirm: async (promptMessage, { cancelText, fallbackLabel, biometryOnly } = {}) => {
    const answer = await authenticateAsync({
      promptMessage,
      cancelLabel: cancelText,
      fallbackLabel,
      disableDeviceFallback: biometryOnly,
    });
    return answer.success;
  },
};
