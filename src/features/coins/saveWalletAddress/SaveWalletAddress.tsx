import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SavedAddressServices, useOrder } from '../../../api';
import { BottomSheetModal, FilledButton, HeaderModalTitle, OutlinedTextField } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { navigate } from '../../../navigation/navigationRef';
import { Field, Form, type FormName, tellDone, tellPlainly } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { MainHorizontal } from '../../../theme';
import { Validators } from '../../../utils';

const form: FormName<{ name: string }> = 'SAVE_WALLET_ADDRESS_FROM';

interface SaveWalletAddressProps {
  /** Opens and closes the sheet. */
  modalRef?: Ref<BottomSheetModalHandle>;
  /** The wallet to which something was sent; a host may hand over more than that. */
  data?: { address?: string; memo?: string; network?: string; symbol?: string };
}

/** A sheet that keeps a wallet's address under a name. */
export function SaveWalletAddress({ modalRef, data }: SaveWalletAddressProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const { busy, send } = useOrder();
  const navigation = useNavigation();
  const close = () => sheet.current?.close();
  useImperativeHandle(modalRef, () => ({ open: () => sheet.current?.open(), close }));

  const save = ({ name }: { name: string }) => {
    const { address = '', memo, network, symbol } = data ?? {};
    const order = SavedAddressServices.save({
      Name: name,
      Address: address,
      Memo: memo,
      Network: network,
      Symbol: symbol,
    });
    void send(order, (outcome) => {
      // What failed stays open with its name, to be saved again.
      if (outcome.result !== 'done') return tellPlainly(outcome.message);
      close();
      tellDone('save_wallet_address.saved');
      if (navigation.isFocused()) navigate(Route.HOME);
    });
  };

  return (
    <BottomSheetModal ref={sheet} disableDropCancel={busy}>
      <HeaderModalTitle theme="light" title="withdraw_crypto.save_address" desc="withdraw_crypto.store_address" />
      <Form name={form} onSubmit={save}>
        <View style={styles.body}>
          <Field
            form={form}
            name="name"
            component={OutlinedTextField}
            validate={Validators.required}
            label="save_wallet_address.name"
            focus
          />
          <View style={styles.buttons}>
            <FilledButton
              title="common.button.cancel"
              btnType="secondary"
              disabled={busy}
              onPress={close}
              style={styles.button}
            />
            <FilledButton title="common.button.save" submits={form} loading={busy} style={styles.button} />
          </View>
        </View>
      </Form>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: MainHorizontal, paddingTop: 20 },
  buttons: { flexDirection: 'row', columnGap: 10, marginTop: 10 },
  button: { flex: 1 },
});
