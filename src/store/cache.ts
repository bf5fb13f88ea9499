import type { Membership, ProfileInterest, SystemVariable, UserInternal, UserProfile } from './account';
import { ActionTypesEnum, type StoreAction } from './actionTypes';

const type = ActionTypesEnum;

/** Answers and marks that screens share, by key. */
export type KeyedCache = Record<string, unknown>;

/** What the account service keeps in the `reducer` slice. */
export interface CachedRecords {
  userProfile: UserProfile;
  profileInterest: ProfileInterest;
  membership: Membership;
  systemVariable: SystemVariable;
  userInternal: UserInternal;
}
/** What lies under a key, as far as that is known. */
export type Cached<Key extends string> = Key extends keyof CachedRecords ? CachedRecords[Key] | undefined : unknown;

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

export const updateReduxAction = (
  reduceKey: string,
  payload: unknown,
  actionType: string = type.UPDATE_REDUX_ACTION,
) => ({
  type: actionType,
  reduceKey,
  payload,
});
export const resetReduxAction = (reduceKey: string | string[], actionType: string = type.RESET_REDUX_ACTION) => ({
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
    return Object.fromEntries(Object.entries(state).filter(([key]) => !cleared.has(key)));
  };
}

const general = keyedCache(type.UPDATE_REDUX_ACTION, type.RESET_REDUX_ACTION);

export function commonReducer(state: KeyedCache | undefined, action: StoreAction): KeyedCache {
  if (action.type !== type.COMPLETE_ACTION_TYPE) return general(state, action);
  return general(
    state,
    action.payload
      ? updateReduxAction(CommonReducerEnums.actionType, action.payload)
      : resetReduxAction(CommonReducerEnums.actionType),
  );
}
