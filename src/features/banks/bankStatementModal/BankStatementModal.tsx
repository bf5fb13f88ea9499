/*
 * Lets the customer choose a statement and sends it at once for the given withdrawal. A chosen
 * file passes the checks in send and goes out as an order together with the captcha; the outcome
 * becomes a toast, and a file that was taken is shown in the field.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankServices, type CaptchaHandle, type ChosenFile, useOrder } from '../../../api';
import { Text } from '../../../components/display/text';
import { DepositUploadReceipt } from '../../../components/fields/depositUploadReceipt';
import { checkSize } from '../../../components/fields/filePickers';
import { GoogleCaptcha } from '../../../components/fields/googleCaptcha';
import { setToast, tellDone } from '../../../store';

/** Hands in a bank statement for a withdrawal that waits for it. */
export function BankStatementModal({ reserverId }: { reserverId: number | string }) {
  // Set only after the order is done, so a file that was refused or too large never appears as
  // handed in.
  const [sent, setSent] = useState<ChosenFile>();
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();

  const send = (file?: ChosenFile) => {
    if (!file) {
      setToast({ message: 'account_activity_detail.deposit.zendesk.required' });
      return;
    }
    // A file above the limit ends here and isn't sent; the customer gets a toast with the limit.
    if (!checkSize(file.size)) return;
    // The captcha is read from the ref at the moment of sending, because it is null until
    // GoogleCaptcha has mounted.
    void order.send(BankServices.handInStatement(reserverId, file, captcha.current), (outcome) => {
      if (outcome.result !== 'done') {
        setToast({ message: outcome.message });
        return;
      }
      setSent(file);
      const message = 'withdraw_fiat.upload_bank_statement_success';
      tellDone(message);
    });
  };

  return (
    <View>
      <Text value="withdraw_fiat.duplicate_bank" style={styles.text} />
      <DepositUploadReceipt onChooseFile={send} currentFile={sent} showRemove={false} loading={order.busy} />
      <GoogleCaptcha ref={captcha} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: 15, lineHeight: 21 },
});
