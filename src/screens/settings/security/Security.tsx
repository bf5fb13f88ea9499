/*
 * Builds the security menu from the profile and the account store and hands it to `SettingMenu`.
 * The rows are made anew at each render, so a state changed on another screen shows here as soon
 * as the store has it. Rows for the sensor and for development are added only where they apply.
 */
import { useEffect } from 'react';
import { AuthServices } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { settings } from '../../../settings';
import { useAccount, useProfile } from '../../../store';
import { ENV_PRODUCTION, NavigationEnumTypes as Route } from '../../../tables';
import type { SettingMenuItem } from '../parts/SettingListItem';
import { SettingMenu } from '../parts/SettingMenu';

/**
 * Goes by truthiness, so a telephone number counts as enabled, and a profile that is not there yet
 * shows as disabled.
 */
const state = (isOn: unknown) => (isOn ? 'common.status.enabled' : 'common.status.disabled');

/** Everything that protects the account, with its state. */
export function Security({ navigation }: ScreenProps) {
  const profile = useProfile();
  const isBiometryOn = useAccount('enabledBiometry');
  const kind = useAccount('biometryType');
  // Asks once when the screen mounts. `void` keeps the promise from being returned, as React would
  // take it for a cleanup function.
  useEffect(() => void AuthServices.getSupportBiometry(), []);

  const items: SettingMenuItem[] = [
    {
      title: 'security.google_auth',
      des: state(profile?.TwoFAOn),
      screen: profile?.TwoFAOn ? Route.GOOGLE_AUTHENTICATION_DISABLE : Route.GOOGLE_AUTHENTICATION_ENABLE,
    },
    {
      title: 'setting.email_confirmation.title',
      des: state(profile?.WithdrawConfirmedEmailOn),
      screen: Route.SETTING_EMAIL_CONFIRM,
    },
    { title: 'sms_confirmation.title', des: state(profile?.AuthPhoneNumber), screen: Route.SMS_CONFIRMATION_STEP_1 },
    { title: 'security.save_wallet_address', screen: Route.WITHDRAWAL_ADDRESS_LIST },
  ];
  // Without a known sensor there is no row. The kind is part of the text key: 'FaceID' gives
  // `security.FaceID`.
  if (kind) items.push({ title: `security.${kind}`, des: state(isBiometryOn), screen: Route.SETTING_BIOMETRY });
  items.push({ title: 'login_activity.title', screen: Route.LOGIN_ACTIVITY });
  if (settings.ENV_TYPE !== ENV_PRODUCTION) items.push({ title: 'security.dev_mode.title', screen: Route.DEV_MODE });

  return <SettingMenu title="account.security" subtitle="security.desc" items={items} navigation={navigation} />;
}
