import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { store } from './store';
import {
  type AlertButton,
  type AlertRecord,
  alertAction,
  type BadgeNotice,
  badgeAction,
  type ToastItem,
  toastAction,
} from './toast';

/** Shows a message over all screens. */
export function setToast(toast: ToastItem, style?: StyleProp<ViewStyle>): void {
  store.dispatch(toastAction(toast, style));
}

/** Says that something went through. */
export const tellDone = (message = 'common.message.success') => setToast({ message, status: 'SUCCESS' });

/** Says why nothing came of something, or what is not possible, without the offer to report it. */
export const tellPlainly = (message: string) => setToast({ message, no_send_report: true });

/** Shows an alert as it is told apart from others: by its record. */
export function showAlert(alert: AlertRecord): void {
  store.dispatch(alertAction(alert));
}

/** Shows an alert. Where the answer matters, `askYes` and `askAlert` give it. */
export function setAlert(
  title?: string,
  des?: ReactNode,
  buttons?: AlertButton[],
  cancelable?: boolean,
  status?: AlertRecord['status'],
  hiddenIcon?: boolean,
  styles?: AlertRecord['styles'],
  callback?: () => void,
): void {
  showAlert({ title, des, buttons, cancelable, status, hiddenIcon, styles, callback });
}

/** Shows a won badge; without one, the badge that is shown goes. */
export function setNotifyBadge(badge: BadgeNotice | null = null): void {
  store.dispatch(badgeAction(badge));
}
