/*
 * Shows one switch for the sensor the device has, and none while its kind is unknown. Moving it
 * starts a prompt, and only a confirmed owner changes the stored setting; the switch simply
 * follows the store.
 */
import { useBusy } from '../../../api';
import { HorizontalHeader, Wrapper } from '../../../components';
import { t } from '../../../i18n';
import { biometry } from '../../../platform/biometry';
import { setEnabledBiometry, store, useAccount } from '../../../store';
import { FINGERPRINT_AUTH_CONFIG } from '../../../tables';
import { SwitchRow } from './SwitchRow';

/** Whether a face or finger opens the application. Only its owner may change that. */
export function SettingBiometry() {
  const kind = useAccount('biometryType');
  const isOn = Boolean(useAccount('enabledBiometry'));
  const { begin, setBusy } = useBusy();

  const change = async (next: boolean) => {
    // A second tap during the prompt ends here, so one prompt is open at a time.
    if (!begin()) return;
    // A prompt that fails counts as a no, which also lets the code go on to `setBusy(false)`;
    // otherwise the switch would stay blocked.
    const isOwner = await biometry.confirm(t('security.fingerprint_title'), FINGERPRINT_AUTH_CONFIG).catch(() => false);
    if (isOwner === true) store.dispatch(setEnabledBiometry(next));
    setBusy(false);
  };

  return (
    <Wrapper bgImage={null} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="security.title" />
      {kind && <SwitchRow title={`security.${kind}`} note={`security.${kind}_desc`} value={isOn} onChange={change} />}
    </Wrapper>
  );
}
