import { useSelector } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { setAccountReader } from '../utils/account';
import { type AccountState, accountReducer } from './account';
import { ActionTypesEnum, type StoreAction } from './actionTypes';
import { type CacheKey, commonReducer, type KeyedCache } from './cache';
import { ANOTHER_CUSTOMER, forgetFormer, withoutCustomer } from './customer';
import {
  aptoReducer,
  budgetingReducer,
  chatSupportReducer,
  communityReducer,
  lotteryReducer,
  nftRewardReducer,
} from './features';
import { formReducer } from './form/slice';
import { persist, READ_BACK } from './persistence';
import { toastReducer } from './toast';

const slices = combineReducers({
  account: accountReducer,
  toast: toastReducer,
  form: formReducer,
  reducer: commonReducer,
  budgeting: budgetingReducer,
  chatSupport: chatSupportReducer,
  lottery: lotteryReducer,
  nftReward: nftRewardReducer,
  apto: aptoReducer,
  community: communityReducer,
});

export type RootState = ReturnType<typeof slices>;

/** What was stored replaces a slice; what it lacks, as it is older than a field, is as in the beginning. */
function readBack(state: RootState, stored: object, initial: RootState): RootState {
  const known = Object.entries(stored).filter(([slice]) => Object.hasOwn(state, slice));
  const whole = known.map(([slice, found]) => [slice, { ...initial[slice as keyof RootState], ...found }]);
  return { ...state, ...Object.fromEntries(whole) };
}

function rootReducer(state: RootState | undefined, action: StoreAction): RootState {
  const next = slices(state, action);
  const initial = () => slices(undefined, action);
  if (action.type === ANOTHER_CUSTOMER) return forgetFormer(next, initial(), action.payload as number | string);
  if (action.type === READ_BACK) return readBack(next, action.payload as object, initial());
  if (action.type !== ActionTypesEnum.SIGN_OUT) return next;
  // As after a restart: else the next one's session would store it again.
  const { toast: _shown, form: _open, ...rest } = next;
  return readBack(next, withoutCustomer(rest), initial());
}

export const store = createStore(rootReducer);

setAccountReader(() => {
  const { token, userProfile } = store.getState().account;
  return { token, userID: userProfile ? userProfile.ID : undefined };
});

/** The handle of the persistence: `ready` once the stored state is back, `written()` once all changes are stored. */
export const persistor = persist(store);
/** Whoever changes a kept slice at start waits for this first, or the read-back overwrites the change. */
export const storeReady = persistor.ready;

/** One value of the signed-in account. */
export const useAccount = <K extends keyof AccountState>(key: K): AccountState[K] =>
  useSelector((state: RootState) => state.account[key]);

/** The customer's own profile, once it is known. */
export const useProfile = () => useAccount('userProfile') || undefined;

/** One answer of the keyed cache. */
export const useCached = <Key extends CacheKey>(key: Key): KeyedCache[Key] =>
  useSelector((state: RootState) => state.reducer[key]);
/** The same, outside screens. */
export const readCached = <Key extends CacheKey>(key: Key): KeyedCache[Key] => store.getState().reducer[key];
