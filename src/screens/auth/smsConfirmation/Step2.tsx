import { useRef } from 'react';
import { type CaptchaHandle, ERROR_CODE_OTP, SecurityServices, useOrder } from '../../../api';
import { GoogleCaptcha, InputOTP } from '../../../components';
import type { InputOTPHandle } from '../../../components/fields/inputOTP';
import type { ScreenProps } from '../../../components/pages/screen';
import { NavigationEnumTypes as Route } from '../../../tables';
import { refusalOf } from '../factors';
import { showFault } from '../failures';
import { fullNumber, type PhoneParams } from './phone';
import { SmsConfirmationStyle as styles } from './SmsConfirmationStyle';
import { StepFrame, useMode } from './StepFrame';

const refusals = { [ERROR_CODE_OTP]: 'common.otp_invalid' };

/** Takes the authenticator's code, for which the platform sends one to the phone. */
export function Step2({ navigation, route }: ScreenProps<PhoneParams>) {
  const mode = useMode();
  const captcha = useRef<CaptchaHandle>(null);
  const input = useRef<InputOTPHandle>(null);
  const { busy, send } = useOrder();

  const request = (otp: string) => {
    const order = SecurityServices.requestPhoneCode(mode, fullNumber(route.params), otp, captcha.current);
    return send(order, (outcome) => {
      const refusal = outcome.result === 'unknown' ? 'common.error' : refusalOf(outcome, refusals);
      if (refusal) {
        showFault(refusal);
        return;
      }
      // Whoever comes back for another message needs another code.
      input.current?.reset();
      if (navigation.isFocused()) navigation.navigate(Route.SMS_CONFIRMATION_STEP_3, route.params);
    });
  };

  return (
    <StepFrame step={2} mode={mode} busy={busy}>
      <InputOTP
        ref={input}
        getOtp={(otp) => void request(otp)}
        disabled={busy}
        hidePasteCode
        inputWrapperStyle={styles.boxes}
        inputContainerStyle={styles.box}
        inputControlStyle={styles.digit}
      />
      <GoogleCaptcha ref={captcha} />
    </StepFrame>
  );
}
