/*
 * Turns the e-mail confirmation of withdrawals on or off with a code from the authenticator.
 * `flip` notes the wanted position in `proposed`, asks for a yes when turning off, and opens the
 * code screen, which hands its code to `change`. That sends the order and reads its outcome. While
 * `proposed` is set it covers the profile's value, so every way out has to clear it, including
 * coming back without a code.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { checkSwitched, SettingServices, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { askAlert, HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { getCurrentRoute, navigationRef } from '../../../navigation/navigationRef';
import { setAlert, tellDone, tellPlainly, useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, MainHorizontal } from '../../../theme';
import { SwitchRow } from './SwitchRow';

const group = 'setting.email_confirmation';
const ok = [{ text: 'common.button.ok' }];
/**
 * The index of the yes button in the list given to `askAlert`; the order of the buttons has to
 * agree with it.
 */
const yes = 0;

/** Whether each withdrawal waits for a link that is sent by e-mail. Only the authenticator's owner may change that. */
export function SettingEmailConfirm({ navigation }: ScreenProps) {
  const profile = useProfile();
  const { busy, send } = useOrder();
  /** How the switch stands while its owner is asked, and the platform. */
  const [proposed, propose] = useState<boolean>();
  // `??` and not `||`: a proposed false has to win over a stored true.
  const isOn = proposed ?? Boolean(profile?.WithdrawConfirmedEmailOn);

  const comeBack = useEffectEvent(() => {
    // While an order is under way its outcome decides, so coming back into focus must not clear
    // the proposal early.
    if (!busy) propose(undefined);
  });
  // The listener stays the same between renders, yet the effect event sees the latest `busy`. The
  // returned function removes it.
  useEffect(() => navigation.addListener('focus', () => comeBack()), [navigation]);

  const change = async (next: boolean, otp: string) => {
    await send(SettingServices.changeEmailConfirmation(next, otp), async (outcome) => {
      // Read when the answer arrives, since the customer may have left the code screen in the
      // meantime.
      const isAtCode = getCurrentRoute()?.name === Route.GOOGLE_AUTHENTICATION;
      if (outcome.result === 'refused') {
        // Another code can be tried there.
        tellPlainly(outcome.message);
        // At the code screen the proposal stays, because another code is sent with the same
        // `next`. Elsewhere nobody can try again, so the switch goes back.
        if (!isAtCode) propose(undefined);
        return;
      }
      // Goes back only from the code screen; from anywhere else this would close a screen that has
      // nothing to do with the order.
      if (isAtCode) navigationRef.goBack();
      // The order's outcome alone does not settle it: after a lost answer the change may be stored
      // all the same, and then it is reported as done.
      const isDone = await checkSwitched(outcome, { WithdrawConfirmedEmailOn: next });
      isDone ? tellDone() : tellPlainly('common.error');
      propose(undefined);
    });
  };

  const flip = async (next: boolean) => {
    // One proposal at a time: further taps are dropped until this one is settled.
    if (proposed !== undefined) return;
    // Returns before anything is proposed, so the switch stays at its stored position.
    if (!profile?.TwoFAOn) return setAlert('', `${group}.required_2fa`, ok, false);
    propose(next);
    if (!next) {
      const buttons = [{ text: 'common.button.yes' }, { text: 'common.button.no', style: 'cancel' as const }];
      const answer = await askAlert({ des: `${group}.question_disable`, buttons, cancelable: false });
      if (answer !== yes) return propose(undefined);
    }
    navigation.navigate(Route.GOOGLE_AUTHENTICATION, { onSubmit: (otp) => change(next, otp) });
  };

  return (
    <Wrapper bgImage={null} enabledAvoidKeyboard={false} loading={busy}>
      <HorizontalHeader
        title={`${group}.title`}
        right={
          <Pressable
            role="button"
            aria-label={t('setting.email_confirmation.question')}
            onPress={() => setAlert('', `${group}.help`, ok, false)}
            style={({ pressed }) => [styles.help, pressed && styles.pressed]}
          >
            <Images.icQuestion width={20} height={20} />
          </Pressable>
        }
      />
      <SwitchRow title={`${group}.title`} value={isOn} onChange={flip} />
      <View style={styles.detail}>
        <Text value={`${group}.${isOn ? 'enable' : 'disable'}_detail`} style={styles.text} />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  help: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  detail: { paddingVertical: 20, paddingHorizontal: MainHorizontal },
  text: { fontSize: 14, lineHeight: 21, color: Colors.doveGray2 },
});
