export { ToastMessage, type ToastMessageProps } from './ToastMessage';
export { ToastMessageStyle, ToastStyle } from './ToastMessageStyle';
