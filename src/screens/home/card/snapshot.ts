import { sharedStorage } from '../../../platform/sharedStorage';
import { readCached, store } from '../../../store';
import { Utils } from '../../../utils';
import { pointsOf, titleOfPoints } from './level';

/** Gives the phone's own side, such as a widget, what the card shows. */
export function shareSnapshot(TotalBalance: string) {
  const { userProfile } = store.getState().account;
  const [balance, membership] = [readCached('profileInterest'), readCached('membership')];
  const points = pointsOf(membership);
  // The records outlive the session, and the card is drawn once more when it ends.
  if (!userProfile || !balance || !points) return;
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
