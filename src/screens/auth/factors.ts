import { AuthServices, type OrderOutcome } from '../../api';
import { AccountReducerEnums, setUserProfile, store, type UserProfile, updateReduxAction } from '../../store';
import { type ErrorRecord, Utils } from '../../utils';

/**
 * Why the platform refuses an order: `texts` has our own words for some of its codes. It can also refuse inside an answer
 * that looks like a success.
 */
export function refusalOf(outcome: OrderOutcome<unknown>, texts: Partial<Record<string, string>>): string | undefined {
  if (outcome.result === 'refused') {
    return texts[String(Utils.getErrorResponseCode(outcome.error))] ?? outcome.message;
  }
  const inside: ErrorRecord = { data: outcome.result === 'done' ? outcome.answer : undefined };
  return Utils.getErrorResponseCode(inside) ? Utils.getErrorRequestMessage(inside) : undefined;
}

type Factors = Partial<Pick<UserProfile, 'TwoFAOn' | 'AuthPhoneNumber'>>;

/** The platform has said yes: that holds, even if the profile can't be read again now. */
function keep(factors: Factors) {
  const { userProfile } = store.getState().account;
  if (!userProfile) return;
  const profile = { ...userProfile, ...factors };
  store.dispatch(updateReduxAction(AccountReducerEnums.userProfile, profile));
  store.dispatch(setUserProfile(profile));
}

/**
 * Reads the profile again after an order that wanted these factors, and tells whether they are so: the profile knows it
 * when the order's own answer got lost.
 */
export async function isSwitched({ result }: OrderOutcome<unknown>, wanted: Factors): Promise<boolean> {
  const profile = await AuthServices.getUserProfile().catch(() => undefined);
  if (result === 'done') {
    if (!profile) keep(wanted);
    return true;
  }
  return Object.entries(wanted).every(([name, value]) => profile && Boolean(profile[name]) === Boolean(value));
}
