import { AccountReducerEnums, setUserProfile, store, type UserProfile, updateReduxAction } from '../../store';
import type { OrderOutcome } from '../sendOrder';
import { account } from './account';

/** The platform has said yes: that holds, even if the profile can't be read again now. */
function keep(fields: Partial<UserProfile>) {
  const { userProfile } = store.getState().account;
  if (!userProfile) return;
  const profile = { ...userProfile, ...fields };
  store.dispatch(updateReduxAction(AccountReducerEnums.userProfile, profile));
  store.dispatch(setUserProfile(profile));
}

/** What is off, empty and absent is all the same: a profile leaves out what it has nothing to say of. */
const isSame = (one: unknown, other: unknown) => (one || undefined) === (other || undefined);

/**
 * Reads the profile again after an order that wanted these fields of it, and tells whether they are so: the profile knows
 * it when the order's own answer got lost.
 */
export async function checkSwitched(
  { result }: Pick<OrderOutcome<unknown>, 'result'>,
  wanted: Partial<UserProfile>,
): Promise<boolean> {
  const profile = await account.getUserProfile().catch(() => undefined);
  if (result === 'done') {
    if (!profile) keep(wanted);
    return true;
  }
  const names = Object.keys(wanted) as (keyof UserProfile)[];
  return profile !== undefined && names.every((name) => isSame(profile[name], wanted[name]));
}
