import { useRef, useState } from 'react';
import { View } from 'react-native';
import { type CaptchaHandle, checkSwitched, SecurityServices, SMS_CODE_INVALID, useOrder } from '../../../api';
import { FilledButton, GoogleCaptcha, OutlinedTextField, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { refusalOf } from '../factors';
import { showFault } from '../failures';
import { fullNumber, type PhoneParams } from './phone';
import { SmsConfirmationStyle as styles } from './SmsConfirmationStyle';
import { StepFrame, useMode } from './StepFrame';

const refusals = { [SMS_CODE_INVALID]: 'sms_confirmation.invalid_code' };

/** Takes the code that came to the phone: then the phone is switched on, or off. */
export function Step3({ navigation, route }: ScreenProps<PhoneParams>) {
  const mode = useMode();
  const captcha = useRef<CaptchaHandle>(null);
  const [smsCode, setSmsCode] = useState('');
  const { busy, send } = useOrder();
  const phone = fullNumber(route.params);

  const check = () =>
    send(SecurityServices.switchPhone(mode, phone, smsCode, captcha.current), async (outcome) => {
      const refusal = refusalOf(outcome, refusals);
      if (refusal || !(await checkSwitched(outcome, { AuthPhoneNumber: mode === 'on' ? phone : '' }))) {
        showFault(refusal ?? 'common.error');
        return;
      }
      if (navigation.isFocused()) navigation.navigate(Route.SECURITY);
    });

  return (
    <StepFrame step={3} mode={mode} busy={busy}>
      <OutlinedTextField
        label="sms_confirmation.code"
        value={smsCode}
        onChange={(text) => setSmsCode(text.replace(/\D/g, ''))}
        isHideError
        focus
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
      />
      <Text value="sms_confirmation.code_sent" i18nParams={{ phone: Utils.censorPhone(phone) }} style={styles.sent} />
      <View style={styles.space} />
      <FilledButton title="common.button.submit" disabled={!smsCode} onPress={() => void check()} />
      <GoogleCaptcha ref={captcha} />
    </StepFrame>
  );
}
