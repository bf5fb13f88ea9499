/*
 * A form in a bottom sheet that sends a transaction hash for a deposit. The owner opens it through
 * its ref; submitting hands the values to `send` from `useTxHash`, which also supplies the ref for
 * the captcha. The outcome closes the sheet, and success or a message is told as a notice. The
 * form wraps both sheet and captcha, so its values do not depend on the sheet being open.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CoinID } from '../../../api';
import { BottomSheetModal, FilledButton, GoogleCaptcha, SheetClose, Tooltips } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { Form, resetForm, tellDone, tellPlainly } from '../../../store';
import { GlobalStyle, MainHorizontal } from '../../../theme';
import { TxHashField } from './TxHashField';
import { TRANSACTION_HASH_FORM, type TxHashValues, useTxHash } from './useTxHash';

interface TransactionHashModalProps {
  /** The announced deposit for which the transfer was made. */
  depositId?: CoinID;
  /** After the transfer has been named. */
  onRefresh?: () => void;
  ref?: Ref<BottomSheetModalHandle>;
}

/** A sheet in which somebody names the transfer that they have made: `modal.current?.open()`. */
export function TransactionHashModal({ depositId, onRefresh, ref }: TransactionHashModalProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const { busy, captcha, send } = useTxHash(depositId);
  const close = () => sheet.current?.close();
  // The owner gets this pair instead of the sheet's own ref; `close` is the one that the header
  // and `submit` use too.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));

  const submit = (values: TxHashValues) =>
    send(values, ({ result, ...outcome }) => {
      // Done for each outcome, before it is told: after a failure the sheet has to be opened again
      // for another try.
      close();
      if (result === 'done') {
        // Skipped after a failure, so the hash is still there for the next try, and `onRefresh` is
        // left out as well.
        resetForm(TRANSACTION_HASH_FORM);
        tellDone('crypto_detail.txn_hash_done');
        onRefresh?.();
      } else if ('message' in outcome) {
        tellPlainly(outcome.message);
      }
    });

  return (
    // What was typed outlives the sheet.
    <Form name={TRANSACTION_HASH_FORM} initialValues={{ txHash: '' }} onSubmit={submit}>
      <BottomSheetModal
        ref={sheet}
        isHeader
        titleHeader="crypto_detail.txn_hash"
        backdropOpacity={0.7}
        isHeaderRight={<SheetClose onPress={close} />}
      >
        <View style={styles.body}>
          <Tooltips
            label="crypto_detail.txn_hash"
            des="crypto_detail.txn_hash_desc"
            labelStyle={GlobalStyle.common.confirmLabel}
          />
          <TxHashField autoFocus />
          <FilledButton
            title="common.button.submit"
            loading={busy}
            submits={TRANSACTION_HASH_FORM}
            style={styles.button}
          />
        </View>
      </BottomSheetModal>
      <GoogleCaptcha ref={captcha} />
    </Form>
  );
}

const styles = StyleSheet.create({
  body: { padding: MainHorizontal },
  button: { marginTop: 10 },
});
