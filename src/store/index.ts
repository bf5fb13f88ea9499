export * from './account';
export { ActionTypesEnum, type StoreAction } from './actionTypes';
export * from './cache';
export { setAnotherCustomer } from './customer';
export * from './features';
export * from './form';
export * from './notices';
export * from './pendingRoute';
export * from './renewals';
export { persistor, type RootState, readCached, store, storeReady, useAccount, useCached, useProfile } from './store';
// What shows a message stands in notices: an action alone would show nothing.
export {
  type AlertButton,
  type AlertRecord,
  type BadgeNotice,
  deleteAlert,
  deleteToast,
  forgetPrivate,
  ToastEnumStatus,
  type ToastItem,
} from './toast';
