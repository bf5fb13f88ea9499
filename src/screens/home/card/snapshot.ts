import { sharedStorage } from '../../../platform/sharedStorage';
import { type Membership, type ProfileInterest, store } from '../../../store';
import { Utils } from '../../../utils';
import { pointsOf, titleOfPoints } from './level';

/** Gives the phone's own side, such as a widget, what the card shows. */
export function shareSnapshot(balance: ProfileInterest, TotalBalance: string, membership?: Membership) {
  const { userProfile } = store.getState().account;
  const points = pointsOf(membership);
  // The records outlive the session, and the card is drawn once more when it ends.
  if (!userProfile || !points) return;
  const snapshot = {
    ...balance,
    TotalBalance,
    MembershipTitle: titleOfPoints(points),
    MembershipPoint: Utils.formatMoneyByLocale(points.amount),
    UserProfile: userProfile,
    MembershipType: membership?.object_type ?? '',
  };
  sharedStorage.set(JSON.stringify(snapshot));
}
