export * from './account';
export { ActionTypesEnum, type StoreAction } from './actionTypes';
export * from './cache';
export { setAnotherCustomer } from './customer';
export * from './features';
export * from './form';
export * from './pendingRoute';
export { persistor, type RootState, readCached, store, storeReady, useAccount, useCached } from './store';
export * from './toast';
