import type { RefObject } from 'react';
import { View } from 'react-native';
import { SMS_CODE_INVALID, useBusy } from '../../../api';
import { BottomSheetModal, HeaderModalTitle, ParsedText } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { DebitCardConfirmOTP } from '../../../features';
import { t } from '../../../i18n';
import { type ErrorRecord, Utils } from '../../../utils';
import { GoogleAuthenticationStyle as styles } from './GoogleAuthenticationStyle';
import { tellFailure } from './tellFailure';

interface SmsSheetProps {
  sheet: RefObject<BottomSheetModalHandle | null>;
  phone?: string;
  onConfirm: (secret: string) => Promise<unknown>;
  onClosed: () => void;
}

/** The action was refused for a reason that another code would not change, such as the balance. */
function isAboutAction(failure: unknown): boolean {
  if (typeof failure !== 'object' || failure === null || !('url' in failure)) return false;
  const error = failure as ErrorRecord;
  return !Utils.isTwoFactor(error) && Utils.getErrorResponseCode(error) !== SMS_CODE_INVALID;
}

/** Takes the code that was sent to the phone. */
export function SmsSheet({ sheet, phone = '', onConfirm, onClosed }: SmsSheetProps) {
  const { busy, begin, setBusy } = useBusy();

  const confirm = async (secret: string) => {
    if (!begin()) return;
    const since = Date.now();
    try {
      await onConfirm(secret);
      sheet.current?.close();
    } catch (failure) {
      if (!isAboutAction(failure)) throw failure;
      // Both codes have served: the next try begins with new ones.
      sheet.current?.close();
      tellFailure(failure, since);
    } finally {
      setBusy(false);
    }
  };

  const emphasis = [
    { pattern: phone.replace('+', ''), style: styles.phone },
    { pattern: /[()+]/, style: styles.phone },
  ];
  return (
    <BottomSheetModal ref={sheet} theme="dark" disableDropCancel={busy} onCLose={onClosed}>
      <HeaderModalTitle
        title="apto.sms_confirm_title"
        desc={
          <ParsedText parse={emphasis} style={styles.sheetDes}>
            {t('apto.sms_confirm_desc', { phone })}
          </ParsedText>
        }
      />
      <View style={styles.sheetContent}>
        <DebitCardConfirmOTP hideResend isLoading={busy} onConfirm={({ secret }) => confirm(secret)} />
      </View>
    </BottomSheetModal>
  );
}
