import { Alert } from 'react-native';
import { isOpen, onLocked, untilBack } from '../../navigation/navigationRef';
import type { ShowSystemAlert } from './types';

export type { SystemAlert, SystemAlertButton } from './types';

const show: ShowSystemAlert = ({ title, message, buttons, cancelable = false }) =>
  new Promise((resolve) => {
    const all = buttons?.length ? buttons : [{ text: 'OK' }];
    let isAsking = true;
    const leave = (at?: number) => {
      if (!isAsking) return;
      isAsking = false;
      forget();
      resolve(at);
      if (at !== undefined) all[at]?.onPress?.();
    };
    // The phone shows it above the lock as well, where anybody could press.
    const forget = onLocked(leave);
    Alert.alert(
      title,
      message,
      all.map(({ text, style }, at) => ({ text, style, onPress: () => leave(at) })),
      { cancelable, onDismiss: leave },
    );
  });

export const showSystemAlert: ShowSystemAlert = (alert) =>
  isOpen() ? show(alert) : untilBack().then(() => show(alert));
