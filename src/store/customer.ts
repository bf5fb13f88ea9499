import type { AccountState } from './account';
import { entriesOf, type KeyedCache } from './cache';
import type { RootState } from './store';
import { withoutPrivate } from './toast';

export const ANOTHER_CUSTOMER = 'ANOTHER_CUSTOMER';

/** Somebody else has signed in on this phone, or somebody of whom nothing is known yet. */
export const setAnotherCustomer = (ID: number | string = '') => ({ type: ANOTHER_CUSTOMER, payload: ID });

/** What belongs to the phone, and what the new session has already brought. */
const kept: (keyof AccountState)[] = [
  'token',
  'tokenExpire',
  'refreshToken',
  'accessTokenExpire',
  'userProfile',
  'deviceToken',
  'infoLocation',
  'systemConfig',
  'biometryType',
  'loginType',
  'lastEmailLogin',
  'signUpFromSource',
];
const keptAnswers = ['userProfile', 'systemVariable'];

/** Under their numbers customers find their own things again; whatever has no such key was the former one's. */
const ownOnly = (cache: KeyedCache) => entriesOf(cache, (key) => /^\d+\|/.test(key) || keptAnswers.includes(key));

/**
 * Nobody sees what the customer before them had, nor opens their account by the face or finger that opened it: everything
 * is as in the beginning, but for what is named here.
 */
export function forgetFormer(state: RootState, initial: RootState, lastUserID: number | string): RootState {
  const account = Object.fromEntries(kept.map((key) => [key, state.account[key]])) as AccountState;
  return {
    ...initial,
    account: { ...account, lastUserID, enabledBiometry: false },
    reducer: ownOnly(state.reducer),
    chatSupport: ownOnly(state.chatSupport),
    lottery: ownOnly(state.lottery),
    nftReward: ownOnly(state.nftReward),
    apto: ownOnly(state.apto),
    toast: withoutPrivate(state.toast),
    // Open forms go with their screens.
    form: state.form,
  };
}
