import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { FilledButton, Picker, Required2FADialog } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { useAccount, useCached } from '../../../store';
import { COUNTRY_CODE, type PhoneCountry, NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { PhoneCodeLabel } from './PhoneCodeLabel';
import { canReceive, isWhole } from './phone';
import { SmsConfirmationStyle as styles } from './SmsConfirmationStyle';
import { StepFrame, useMode } from './StepFrame';

/** Takes the phone that guarded actions shall send codes to. */
export function Step1({ navigation }: ScreenProps) {
  const mode = useMode();
  const profile = useCached('userProfile');
  const place = useAccount('infoLocation')?.country_code;
  const stored = profile?.AuthPhoneNumber ?? '';
  const [chosen, setChosen] = useState<PhoneCountry>();
  const [typed, setTyped] = useState('');
  const [isFocused, setFocused] = useState(false);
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
      <View style={[styles.phone, isFocused && styles.focused]}>
        {!isWhole(phoneNumber) && (
          <>
            <Picker
              options={COUNTRY_CODE}
              value={phoneCountry}
              onChange={(country) => setChosen(country as PhoneCountry)}
              getLabelOption={(country) => {
                const { name, phone_code } = country as PhoneCountry;
                return `${name} (+${phone_code})`;
              }}
              getValueOption={(country) => (country as PhoneCountry).country_code}
              labelComponent={PhoneCodeLabel}
              disabled={Boolean(stored)}
              placeholder="sms_confirmation.country"
            />
            <View style={styles.divider} />
          </>
        )}
        <TextInput
          aria-label={t('sms_confirmation.phone')}
          placeholder={t('sms_confirmation.phone')}
          placeholderTextColor={Colors.fuscousGray}
          onFocus={() => setFocused(!stored)}
          onBlur={() => setFocused(false)}
          value={phoneNumber}
          onChangeText={(text) => setTyped(text.replace(/\D/g, ''))}
          readOnly={Boolean(stored)}
          autoFocus={!stored}
          keyboardType="number-pad"
          autoComplete="tel-national"
          style={[styles.number, Boolean(stored) && styles.locked]}
        />
      </View>
      <View style={styles.space} />
      <FilledButton
        title="common.button.send"
        disabled={!canReceive({ phoneNumber, phoneCountry })}
        onPress={() => navigation.navigate(Route.SMS_CONFIRMATION_STEP_2, { phoneNumber, phoneCountry })}
      />
    </StepFrame>
  );
}
