import { useState } from 'react';
import { View } from 'react-native';
import { FilledButton, PhoneNumberInput, Required2FADialog } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { useAccount, useProfile } from '../../../store';
import { COUNTRY_CODE, type PhoneCountry, NavigationEnumTypes as Route } from '../../../tables';
import { canReceive, isWhole } from './phone';
import { SmsConfirmationStyle as styles } from './SmsConfirmationStyle';
import { StepFrame, useMode } from './StepFrame';

/** Takes the phone that guarded actions shall send codes to. */
export function Step1({ navigation }: ScreenProps) {
  const mode = useMode();
  const profile = useProfile();
  const place = useAccount('infoLocation')?.country_code;
  const stored = profile?.AuthPhoneNumber ?? '';
  const [chosen, setChosen] = useState<PhoneCountry>();
  const [typed, setTyped] = useState('');
  const phoneCountry = chosen ?? COUNTRY_CODE.find((country) => country.country_code === place);
  const phoneNumber = stored || typed;

  if (profile?.TwoFAOn !== true) {
    return (
      <StepFrame step={1} mode={mode}>
        <Required2FADialog />
        <View style={styles.space} />
        <FilledButton
          title="required_2fa.enable_2fa"
          onPress={() => navigation.navigate(Route.GOOGLE_AUTHENTICATION_ENABLE)}
        />
      </StepFrame>
    );
  }
  return (
    <StepFrame step={1} mode={mode}>
      <PhoneNumberInput
        phoneCode={phoneCountry}
        onChangePhoneCode={stored ? undefined : setChosen}
        phoneNumber={phoneNumber}
        onChangePhoneNumber={(text) => setTyped(text.replace(/\D/g, ''))}
        label="sms_confirmation.phone"
        isLabelInside
        isWhole={isWhole(phoneNumber)}
        readOnly={Boolean(stored)}
        autoFocus={!stored}
      />
      <View style={styles.space} />
      <FilledButton
        title="common.button.send"
        disabled={!canReceive({ phoneNumber, phoneCountry })}
        onPress={() => navigation.navigate(Route.SMS_CONFIRMATION_STEP_2, { phoneNumber, phoneCountry })}
      />
    </StepFrame>
  );
}
