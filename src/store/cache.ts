import type { ErrorRecord } from '../utils';
import type { Membership, ProfileInterest, SystemVariable, UserInternal, UserProfile } from './account';
import { ActionTypesEnum, type StoreAction } from './actionTypes';

const type = ActionTypesEnum;

/**
 * What lies under each key: of the keyed caches, of the budget and of the forum. An area adds its own where it has its
 * types: `declare module '../../store/cache' { interface CachedRecords { pendingTicket: PendingGroup[] } }`.
 */
export interface CachedRecords {
  userProfile: UserProfile;
  profileInterest: ProfileInterest;
  membership: Membership;
  systemVariable: SystemVariable;
  userInternal: UserInternal;
  /** The latest request that failed. */
  requestErrorInfo: ErrorRecord;
  /** The money action that has just been completed. */
  actionType: keyof typeof ActionTypes;
  /** Positions of the open menus. */
  transferMenu: string;
  withdrawMenu: string;
  cryptoFutureTrialMode: boolean;
  /** Short names, the latest first. */
  recentEmojis: string[];
}
type Name = keyof CachedRecords;

/** Answers and marks that screens share, by key: for everybody, or for one customer (`getReduxKeyFromUser`). */
export type KeyedCache = { [Key in Name]?: CachedRecords[Key] } & {
  [Key in Name as `${string}|${Key}`]?: CachedRecords[Key];
};
export type CacheKey = keyof KeyedCache;

/** The entries of a cache that a rule picks by their keys. */
export const entriesOf = (cache: KeyedCache, isPicked: (key: string) => boolean): KeyedCache =>
  Object.fromEntries(Object.entries(cache).filter(([key]) => isPicked(key))) as KeyedCache;

/** Named keys of the `reducer` slice. */
export const CommonReducerEnums = {
  actionType: 'actionType',
  petDonationProfile: 'petDonationProfile',
  transferMenu: 'transferMenu',
  withdrawMenu: 'withdrawMenu',
  pushLotteryId: 'pushLotteryId',
  lotteryPeriodRewards: 'lotteryPeriodRewards',
  cryptoFutureTrialMode: 'cryptoFutureTrialMode',
  cryptoFutureCoinSelected: 'cryptoFutureCoinSelected',
} as const;

/** Names that a completed money action is marked with. */
export const ActionTypes = {
  TRANSFER: 'TRANSFER',
  INVEST: 'INVEST',
  BORROW: 'BORROW',
  WITHDRAW_FIAT: 'WITHDRAW_FIAT',
  WITHDRAW_CRYPTO: 'WITHDRAW_CRYPTO',
  TRANSFER_MENU: 'TRANSFER_MENU',
} as const;

export const updateReduxAction = <Key extends CacheKey>(
  reduceKey: Key,
  payload: KeyedCache[Key],
  actionType: string = type.UPDATE_REDUX_ACTION,
) => ({
  type: actionType,
  reduceKey,
  payload,
});
export const resetReduxAction = (reduceKey: CacheKey | CacheKey[], actionType: string = type.RESET_REDUX_ACTION) => ({
  type: actionType,
  reduceKey,
});
export const completeActionType = (payload?: keyof typeof ActionTypes) => ({
  type: type.COMPLETE_ACTION_TYPE,
  payload,
});
export const showNotifyNewBadgeAction = (payload: boolean) => ({ type: type.SHOW_NOTIFY_NEW_BADGE, payload });

/** A cache with a set and a clear action of its own. A cleared key reads like one that was never set. */
export function keyedCache(setType: string, clearType: string) {
  return (state: KeyedCache = {}, action: StoreAction): KeyedCache => {
    if (action.type === setType) return { ...state, [String(action.reduceKey)]: action.payload };
    if (action.type !== clearType) return state;
    const cleared = new Set([action.reduceKey ?? []].flat());
    return entriesOf(state, (key) => !cleared.has(key));
  };
}

const general = keyedCache(type.UPDATE_REDUX_ACTION, type.RESET_REDUX_ACTION);

export function commonReducer(state: KeyedCache | undefined, action: StoreAction): KeyedCache {
  if (action.type !== type.COMPLETE_ACTION_TYPE) return general(state, action);
  return general(
    state,
    action.payload
      ? updateReduxAction(CommonReducerEnums.actionType, action.payload as CachedRecords['actionType'])
      : resetReduxAction(CommonReducerEnums.actionType),
  );
}
