/*
 * Checks the stored profile against the guards asked for, in a fixed order: second factor,
 * suspended withdrawals, identity. The first that fails opens an alert and ends the check; if none
 * does, the screen opens.
 */
import type { ReactNode } from 'react';
import { Required2FADialog, RequiredKYC } from '../../components';
import { SuspendWithdrawal } from '../../features';
import { navigate, type PlainRoute, type RouteParams } from '../../navigation/navigationRef';
import { type AlertRecord, setAlert, store } from '../../store';
import { NavigationEnumTypes as Route } from '../../tables';
import { Utils } from '../../utils';

/** What has to be in order before a screen opens. */
export interface Guards {
  /**
   * A guard that is left out isn't checked.
   */
  isRequired2Fa?: boolean;
  checkSuspendWithdrawalTo?: boolean;
  isRequiredKyc?: boolean;
}

const stop = (body: ReactNode, button: string, onPress?: () => void, status?: AlertRecord['status']) =>
  void store.dispatch(setAlert('required_2fa.title', body, [{ text: button, onPress }], true, status));

/** Opens a screen, or tells the first thing that is in its way and how to go on. */
export function openGuarded(screen: PlainRoute, guards: Guards = {}, params?: RouteParams[PlainRoute]) {
  // Goes along to the screens that set up the second factor or the identity, so the wanted screen
  // isn't lost.
  const next = { nextScreen: screen, nextParams: params };
  // Without a profile the second factor counts as off.
  const profile = store.getState().account.userProfile || undefined;
  // Stops only while it lies ahead: until 12:00 it stops at 11:59, but not at 12:00.
  const suspendedTo = profile?.SuspendWithdrawalTo;
  if (guards.isRequired2Fa && !profile?.TwoFAOn) {
    const enable = () => navigate(Route.GOOGLE_AUTHENTICATION_ENABLE, next);
    stop(<Required2FADialog />, 'required_2fa.enable_2fa', enable, 'fail');
  } else if (guards.checkSuspendWithdrawalTo && suspendedTo && Utils.timeOf(suspendedTo) > Date.now()) {
    stop(<SuspendWithdrawal suspendWithdrawalTo={suspendedTo} navigation={{ navigate }} />, 'common.button.ok');
  } else if (guards.isRequiredKyc && !Utils.isKyc(profile?.VerifiedLevel)) {
    stop(<RequiredKYC />, 'common.button.verify_now', () => navigate(Route.SUBMIT_KYC_GROUP, next), 'fail');
  } else navigate(screen, params);
}
