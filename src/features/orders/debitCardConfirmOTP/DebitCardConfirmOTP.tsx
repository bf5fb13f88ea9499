import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CardApplicationServices, type PhoneVerification, useOrder } from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { Text } from '../../../components/display/text';
import { InputOTP } from '../../../components/fields/inputOTP';
import { lightRed } from '../../../components/fields/mTextField';
import { ActionTypesEnum, AptoReducerEnums, store, tellDone, updateReduxAction, useProfile } from '../../../store';
import { Colors, fontFamily, fontSize, GlobalStyle } from '../../../theme';
import { Utils } from '../../../utils';
import { useCountdown } from './useCountdown';

interface DebitCardConfirmOTPProps {
  /** Checks a complete code. Throws when the code is refused, and only then. */
  onConfirm: (code: { secret: string }) => Promise<unknown>;
  /** The check is running: nothing else can be typed or sent. */
  isLoading?: boolean;
  hideResend?: boolean;
}

/** Has the card programme send its message again, at most once a minute. */
function Resend({ disabled, onFailed }: { disabled: boolean; onFailed: () => void }) {
  const profile = useProfile();
  const { busy, send } = useOrder();
  const { left, start } = useCountdown(60);

  const resend = () =>
    send<PhoneVerification | null>(CardApplicationServices.sendCode(profile?.PhoneNumber), (outcome) => {
      start();
      if (outcome.result !== 'done' || outcome.answer?.status === 'failed') {
        onFailed();
        return;
      }
      const key = Utils.getReduxKeyFromUser(AptoReducerEnums.verification);
      store.dispatch(updateReduxAction(key, outcome.answer ?? undefined, ActionTypesEnum.SET_APTO));
      tellDone();
    });

  return (
    <FilledButton
      title={left ? 'sms_confirmation.resend_in' : 'sms_confirmation.resend'}
      titleValues={{ seconds: String(left).padStart(2, '0') }}
      disabled={disabled || busy || left > 0}
      onPress={() => void resend()}
      style={[styles.resend, left > 0 && styles.counting]}
    />
  );
}

/** Takes the six digits of a message, inside a dark sheet. */
export function DebitCardConfirmOTP({ onConfirm, isLoading = false, hideResend = false }: DebitCardConfirmOTPProps) {
  const [hasFailed, setFailed] = useState(false);
  const { width } = useWindowDimensions();
  const boxWidth = (Math.min(width, 480) - 70) / 6;

  const confirm = async (secret: string) => {
    try {
      await onConfirm({ secret });
    } catch {
      setFailed(true);
    }
  };

  return (
    <View>
      <InputOTP
        getOtp={(code) => void confirm(code)}
        disabled={isLoading}
        hidePasteCode
        noSpacingCenter
        otpContainer={styles.boxes}
        inputWrapperStyle={styles.row}
        inputContainerStyle={[
          styles.box,
          { width: boxWidth, height: boxWidth * 1.2 },
          hasFailed && styles.refused,
          isLoading && styles.waiting,
        ]}
        inputControlStyle={styles.digit}
      />
      {hasFailed && <Text role="alert" value="sms_confirmation.refused" style={styles.error} />}
      {!hideResend && <Resend disabled={isLoading} onFailed={() => setFailed(true)} />}
      {isLoading && (
        <View style={styles.spinner}>
          <ActivityIndicator color={Colors.white} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { paddingVertical: 0 },
  row: { paddingHorizontal: 0, justifyContent: 'space-between' },
  box: {
    justifyContent: 'center',
    paddingBottom: 0,
    borderWidth: 1,
    borderBottomWidth: 1,
    borderRadius: 10,
    borderColor: Colors.alabaster,
    backgroundColor: Colors.mineShaft1,
  },
  refused: { borderColor: Colors.persianRed, borderBottomColor: Colors.persianRed },
  waiting: { opacity: 0.5 },
  digit: { fontFamily: fontFamily.primary.semiBold, fontSize: fontSize.larger30, color: Colors.white },
  error: { ...StyleSheet.flatten(GlobalStyle.common.textError), marginTop: 5, textAlign: 'center', color: lightRed },
  resend: { alignSelf: 'center', width: 150, minHeight: 44, paddingVertical: 0, marginTop: 20 },
  counting: { opacity: 0.5 },
  spinner: { marginTop: 20, alignItems: 'center' },
});
