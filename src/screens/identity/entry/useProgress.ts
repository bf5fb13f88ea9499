import { useLayoutEffect } from 'react';
import { AccountReducerEnums, readCached, store, type UserProfile, updateReduxAction, useCached } from '../../../store';
import { VERIFIED_LEVEL } from '../../../tables';
import type { IdType } from '../tables';

const ownerKey = 'userKYCOwner';
const { userKYCStep, userKYCErrors, userKYCDocumentType } = AccountReducerEnums;

declare module '../../../store/cache' {
  interface CachedRecords {
    /** From 1. */
    userKYCStep: number | null;
    userKYCDocumentType: IdType | null;
    /** Whose progress is kept. */
    userKYCOwner: UserProfile['ID'];
  }
}

/**
 * How far somebody has come with their application; undefined until it is known to be theirs. What another customer of
 * this phone has left behind is cleared before it could be seen.
 */
export function useProgress(profile: UserProfile | '' | undefined): { step: number | null | undefined } | undefined {
  const step = useCached(userKYCStep);
  const owner = useCached(ownerKey);
  const ID = profile ? profile.ID : undefined;
  const isOwn = ID !== undefined && owner === ID;
  useLayoutEffect(() => {
    if (ID === undefined || isOwn) return;
    const isForeign = readCached(ownerKey) !== undefined;
    if (isForeign) {
      for (const key of [userKYCStep, userKYCErrors, userKYCDocumentType]) store.dispatch(updateReduxAction(key, null));
    }
    store.dispatch(updateReduxAction(ownerKey, ID));
  }, [ID, isOwn]);
  const isReviewed =
    Boolean(profile) && VERIFIED_LEVEL.PROCESSING.includes((profile as UserProfile).VerifiedLevel ?? -1);
  useLayoutEffect(() => {
    if (isReviewed) store.dispatch(updateReduxAction(userKYCErrors, null));
  }, [isReviewed]);
  return isOwn ? { step } : undefined;
}
