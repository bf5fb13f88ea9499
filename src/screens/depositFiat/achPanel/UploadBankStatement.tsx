import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type AchOrderResult, type CaptchaHandle, type ChosenFile, fileOrder, useOrder } from '../../../api';
import { BottomSheetModal, DepositUploadReceipt, FilledButton, GoogleCaptcha, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { showSystemAlert } from '../../../platform/alert';
import { setToast, store } from '../../../store';
import { MainHorizontal } from '../../../theme';
import { Lines } from './AchResult';
import { getContentError, riskOf } from './results';

interface UploadBankStatementProps {
  /** What became of the transfers, one of which looks risky. */
  results?: AchOrderResult[];
  modalRef: Ref<BottomSheetModalHandle>;
  /** The statement has been handed in. */
  onDone: () => void;
}

/** Asks for a bank statement, without which a transfer doesn't go on. A chosen file outlives the sheet. */
export function UploadBankStatement({ results = [], modalRef, onDone }: UploadBankStatementProps) {
  const [file, setFile] = useState<ChosenFile>();
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();

  const submit = () => {
    if (!file) return;
    void order.send(
      fileOrder(`api/reserve/ach-risk/upload/${riskOf(results)}`, file, captcha.current),
      async (outcome) => {
        if (outcome.result !== 'done') {
          store.dispatch(setToast({ message: outcome.result === 'refused' ? outcome.message : 'common.error' }));
          return;
        }
        const message = t('withdraw_fiat.upload_bank_statement_success');
        await showSystemAlert({ title: '', message, buttons: [{ text: 'Close' }] });
        onDone();
      },
    );
  };

  return (
    <>
      <BottomSheetModal ref={modalRef} isHeader titleHeader="common.button.upload" disableBackdrop={order.busy}>
        <View style={styles.content}>
          <Text value="deposit_fiat.upload_bank_statement" style={styles.text} />
          {results.length > 1 && (
            <>
              <Text value="invest.linked_bank.deposit_larger_5000.confirm_error_1" style={styles.summary} />
              <Lines of={getContentError(results, {})} />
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
