import { StyleSheet, View } from 'react-native';
import type { CoinID } from '../../../api';
import { FilledButton, Footer, GoogleCaptcha, HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { TRANSACTION_HASH_FORM, TxHashField, useTxHash } from '../../../features/coins/transactionHash';
import { Form, setToast, tellDone } from '../../../store';
import { Colors, GlobalStyle, MainHorizontal } from '../../../theme';

/** Names the transfer that was made for an announced deposit, so that it is found sooner. */
export function DepositTxHash({ navigation, route }: ScreenProps<{ depositId: CoinID }>) {
  const { busy, captcha, send } = useTxHash(route.params.depositId);
  return (
    <Wrapper bgImage={false} loading={busy}>
      <HorizontalHeader title="crypto_detail.txn_hash" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <Form
        name={TRANSACTION_HASH_FORM}
        initialValues={{ txHash: '' }}
        onSubmit={(values) =>
          send(values, (outcome) => {
            if (outcome.result !== 'done') return setToast({ message: outcome.message });
            tellDone('crypto_detail.txn_hash_done');
            if (navigation.isFocused()) navigation.goBack();
          })
        }
      >
        <View style={styles.content}>
          <Text value="crypto_detail.txn_hash_desc" style={styles.text} />
          <TxHashField label="crypto_detail.txn_hash" />
        </View>
      </Form>
      <Footer>
        <FilledButton title="common.button.submit" loading={busy} submits={TRANSACTION_HASH_FORM} />
        <GoogleCaptcha ref={captcha} />
      </Footer>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: MainHorizontal, paddingTop: 20 },
  text: { marginBottom: 15, lineHeight: 20, color: Colors.doveGray2 },
});
