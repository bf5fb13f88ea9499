import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isOpen, type PlainRoute } from '../navigation/navigationRef';
import { ActionTypesEnum, type StoreAction } from './actionTypes';

const type = ActionTypesEnum;

export const ToastEnumStatus = { SUCCESS: 'SUCCESS', ERROR: 'ERROR', WARN: 'WARN' } as const;

interface Notice {
  /**
   * Says nothing of a customer: it is shown over the lock and the sign-in screen as well. All others wait there for their
   * owner.
   */
  isPublic?: boolean;
}

export interface ToastItem extends Notice {
  /** A text key, or the text itself. */
  message: string;
  message_props?: Record<string, unknown>;
  /** None counts as ERROR. */
  status?: keyof typeof ToastEnumStatus;
  /** Shows an error as a plain pill, without the offer to report it. */
  no_send_report?: boolean;
  /** Milliseconds. */
  duration?: number | string;
  /** Stamped when it is shown: the toast's identity. */
  timestamp?: number;
}

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertRecord extends Notice {
  title?: string;
  /** A text key, a text, or a piece of screen. */
  des?: ReactNode;
  buttons?: AlertButton[];
  /** Exactly false: only its buttons close it. */
  cancelable?: boolean;
  status?: 'success' | 'fail' | 'info';
  hiddenIcon?: boolean;
  styles?: { body?: StyleProp<ViewStyle>; content?: StyleProp<ViewStyle> };
  callback?: () => void;
}

export interface BadgeNotice {
  title?: string;
  des?: string;
  /** A key of the achievement drawings. */
  icon?: string;
  isWin?: boolean;
  showButton?: boolean;
  btnTitle?: string;
  btnPress?: () => void;
  actionLink?: string;
  actionName?: PlainRoute;
  isDisableBackdrop?: boolean;
  onClose?: () => void;
}

export interface ToastState {
  toasts: ToastItem[];
  style: StyleProp<ViewStyle>;
  alert: AlertRecord | null;
  /** One for the owner, under one for everybody. */
  nextAlert: AlertRecord | null;
  isShowAlert: boolean;
  notifyBadge: BadgeNotice | null;
  isShowNewBadge: boolean;
  isSend?: boolean;
}

export function toastAction(toast: ToastItem, style: StyleProp<ViewStyle> = {}) {
  toast.timestamp = Date.now();
  return { type: type.SET_TOAST, payload: { toast, style, isOverLock: !isOpen() } };
}
export const deleteToast = (timestamp: number | undefined) => ({ type: type.DELETE_TOAST, payload: timestamp });
/** What was told to nobody, as the session was over, is not for whoever signs in next. */
export const forgetPrivate = () => ({ type: type.FORGET_PRIVATE });
export const alertAction = (payload: AlertRecord) => ({ type: type.SHOW_ALERT, payload });
export const deleteAlert = () => ({ type: type.SHOW_ALERT, payload: null });
export const badgeAction = (payload: BadgeNotice | null) => ({ type: type.SHOW_NOTIFY_BADGE, payload });

const initial: ToastState = {
  toasts: [],
  style: {},
  alert: null,
  nextAlert: null,
  isShowAlert: false,
  notifyBadge: null,
  isShowNewBadge: false,
};

const isOfOneKind = (one: Notice, other: Notice) => Boolean(one.isPublic) === Boolean(other.isPublic);

/** One takes the place of another of its kind; one for everybody lies above one for the owner. */
function alertsWith({ alert, nextAlert }: ToastState, raised: AlertRecord | null) {
  if (!raised) return { alert: nextAlert, nextAlert: null };
  if (!alert || isOfOneKind(alert, raised)) return { alert: raised, nextAlert };
  return raised.isPublic ? { alert: raised, nextAlert: alert } : { alert, nextAlert: raised };
}

/** What a customer was told, or was to be told, goes with them. */
export function withoutPrivate(state: ToastState): ToastState {
  const [alert = null] = [state.alert, state.nextAlert].filter((one) => one?.isPublic);
  return {
    ...state,
    toasts: state.toasts.filter(({ isPublic }) => isPublic),
    alert,
    nextAlert: null,
    isShowAlert: alert !== null,
    notifyBadge: null,
  };
}

export function toastReducer(state: ToastState = initial, action: StoreAction): ToastState {
  switch (action.type) {
    case type.SET_TOAST: {
      const { toast, style, isOverLock } = (action as ReturnType<typeof toastAction>).payload;
      // Only under the lock does what its owner was told wait for them: else it would come up when it holds no more.
      const waiting = isOverLock ? state.toasts.filter((other) => !isOfOneKind(other, toast)) : [];
      return { ...state, toasts: [toast, ...waiting], style };
    }
    case type.DELETE_TOAST:
      return { ...state, toasts: state.toasts.filter((toast) => toast.timestamp !== action.payload) };
    case type.SHOW_ALERT: {
      const alerts = alertsWith(state, (action.payload as AlertRecord) ?? null);
      return { ...state, ...alerts, isShowAlert: alerts.alert !== null };
    }
    case type.SIGN_OUT:
    case type.FORGET_PRIVATE:
      return withoutPrivate(state);
    case type.SHOW_NOTIFY_BADGE:
      return { ...state, notifyBadge: (action.payload as BadgeNotice) ?? null };
    case type.SHOW_NOTIFY_NEW_BADGE:
      return { ...state, isShowNewBadge: Boolean(action.payload) };
    case type.SET_SEND_MESSAGE_ERROR:
      return { ...state, isSend: Boolean(action.payload) };
    default:
      return state;
  }
}
