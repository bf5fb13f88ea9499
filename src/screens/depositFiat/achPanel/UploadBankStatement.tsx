/*
 * Collects a bank statement in a sheet and sends it for the transfer that riskyOf picks from the
 * orders. The owner opens the sheet through modalRef. A send that doesn't end as done is first
 * checked against the order's present status, and only counts as failed if the order has not moved
 * on. Success is told in an alert, after which onDone runs.
 */
import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CaptchaHandle, type ChosenFile, DepositServices, useOrder } from '../../../api';
import { BottomSheetModal, DepositUploadReceipt, FilledButton, GoogleCaptcha, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { showSystemAlert } from '../../../platform/alert';
import { setToast } from '../../../store';
import { MainHorizontal } from '../../../theme';
import { Lines } from './AchResult';
import { type AchOrder, getContentError, riskyOf } from './results';

interface UploadBankStatementProps {
  /** The transfers, one of which looks risky. */
  orders?: AchOrder[];
  modalRef: Ref<BottomSheetModalHandle>;
  /** The statement has been handed in. */
  onDone: () => void;
}

/** An order that goes on has its statement, whatever became of the answer. */
async function hasArrived({ id, status }: AchOrder): Promise<boolean> {
  // A lookup that fails gives undefined, which counts as not arrived.
  const now = (await DepositServices.getOrder(id).catch(() => undefined))?.status;
  // From approving to transferring_fiat is true; still approving is false, and so is
  // system_cancelled, because a cancelled order has moved but doesn't go on. Without an earlier
  // status no change can be shown, so that is false as well.
  return status !== undefined && now !== undefined && now !== status && !now.endsWith('cancelled');
}

/** Asks for a bank statement, without which a transfer doesn't go on. A chosen file outlives the sheet. */
export function UploadBankStatement({ orders = [], modalRef, onDone }: UploadBankStatementProps) {
  const [file, setFile] = useState<ChosenFile>();
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();

  const submit = () => {
    const risky = riskyOf(orders);
    // The button checks only the file; whether there is a risky transfer is checked here, as
    // orders may be empty.
    if (!file || !risky) return;
    void order.send(DepositServices.handInStatement(risky, file, captcha.current), async (outcome) => {
      // The status is asked for only when the send didn't end as done, and after a refusal too: if
      // the order goes on regardless, the statement counts as handed in.
      if (outcome.result !== 'done' && !(await hasArrived(risky))) {
        // A refusal brings its own message, other failures get the general one. The file stays
        // chosen, so the customer can submit again.
        setToast({ message: outcome.result === 'refused' ? outcome.message : 'common.error' });
        return;
      }
      const message = t('withdraw_fiat.upload_bank_statement_success');
      // Awaited, so that onDone, with which the panel leaves the screen, doesn't run before the
      // alert has settled.
      await showSystemAlert({ title: '', message, buttons: [{ text: t('common.button.close') }] });
      onDone();
    });
  };

  return (
    <>
      <BottomSheetModal ref={modalRef} isHeader titleHeader="common.button.upload" disableBackdrop={order.busy}>
        <View style={styles.content}>
          <Text value="deposit_fiat.upload_bank_statement" style={styles.text} />
          {orders.length > 1 && (
            <>
              <Text value="invest.linked_bank.deposit_larger_5000.confirm_error_1" style={styles.summary} />
              <Lines
                of={getContentError(
                  orders.map(({ plaid_detail }) => plaid_detail),
                  {},
                )}
              />
            </>
          )}
          <DepositUploadReceipt onChooseFile={setFile} currentFile={file} />
          <FilledButton
            title="common.button.submit"
            disabled={!file}
            loading={order.busy}
            onPress={submit}
            style={styles.button}
          />
        </View>
      </BottomSheetModal>
      <GoogleCaptcha ref={captcha} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingTop: 15 },
  text: { marginBottom: 10, lineHeight: 21 },
  summary: { lineHeight: 21 },
  button: { marginTop: 20 },
});
