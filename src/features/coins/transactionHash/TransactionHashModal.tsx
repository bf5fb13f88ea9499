import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CoinID } from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, FilledButton, GoogleCaptcha, Tooltips } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Form, resetForm, setToast, store } from '../../../store';
import { Colors, GlobalStyle, MainHorizontal } from '../../../theme';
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
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));

  const submit = (values: TxHashValues) =>
    send(values, ({ result, ...outcome }) => {
      close();
      if (result === 'done') {
        resetForm(TRANSACTION_HASH_FORM);
        store.dispatch(setToast({ message: 'Successful', status: 'SUCCESS' }));
        onRefresh?.();
      } else if ('message' in outcome) {
        store.dispatch(setToast({ message: outcome.message, no_send_report: true }));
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
        isHeaderRight={
          <Pressable
            role="button"
            aria-label={t('common.button.close')}
            onPress={close}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <Images.icClose width={14} height={14} fill={Colors.masala} />
          </Pressable>
        }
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
  close: { position: 'absolute', right: 8, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  button: { marginTop: 10 },
});
