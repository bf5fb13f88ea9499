import { type AccreditationRegistration, AccreditationServices, AuthServices } from '../../../api';
import { getCurrentRoute, navigate } from '../../../navigation/navigationRef';
import { setAlert, store } from '../../../store';

const isAccredited = () => {
  const { userProfile } = store.getState().account;
  return Boolean((userProfile || undefined)?.ProSavingUser);
};

/** One that could not be asked for counts as none. */
const askRegistration = (): Promise<AccreditationRegistration | null> =>
  AccreditationServices.getRegistration().catch(() => null);

/**
 * Whether the customer may lend to borrowers of originators. Anybody else is told why not, and led to the registration.
 * Somebody can have been let in a minute ago: the platform is asked before anybody is turned away.
 */
export async function checkProSavingUser(): Promise<boolean> {
  if (isAccredited()) return true;
  const asked = getCurrentRoute()?.key;
  const [registration] = await Promise.all([askRegistration(), AuthServices.getUserProfile().catch(() => undefined)]);
  // Whoever has gone on meanwhile is told nothing, and led nowhere.
  if (getCurrentRoute()?.key !== asked) return false;
  if (isAccredited()) return true;
  const isPending = registration?.can_resubmit === true;
  setAlert(
    '',
    isPending ? 'accreditation.application_pending' : 'accreditation.not_application',
    [
      { text: 'common.button.cancel', style: 'cancel' },
      isPending
        ? { text: 'accreditation.view_registration_status', onPress: () => navigate('ACCREDITATION_COMPLETE') }
        : { text: 'accreditation.register_now', onPress: () => navigate('ACCREDITATION') },
    ],
    false,
    'info',
  );
  return false;
}
