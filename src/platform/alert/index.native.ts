import { Alert } from 'react-native';
import type { ShowSystemAlert } from './types';

export type { SystemAlert, SystemAlertButton } from './types';

export const showSystemAlert: ShowSystemAlert = ({ title, message, buttons, cancelable = false }) =>
  new Promise((resolve) => {
    const all = buttons?.length ? buttons : [{ text: 'OK' }];
    Alert.alert(
      title,
      message,
      all.map(({ text, style, onPress }, at) => ({
        text,
        style,
        onPress: () => {
          resolve(at);
          onPress?.();
        },
      })),
      { cancelable, onDismiss: () => resolve(undefined) },
    );
  });
