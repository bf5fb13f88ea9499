import { StyleSheet, View } from 'react-native';
import { CoinDepositServices, type CoinID, useOrder } from '../../../api';
import { FilledButton, NumberField, Text } from '../../../components';
import { Field, Form, type FormName, resetForm, tellPlainly } from '../../../store';
import { fontFamily, MainHorizontal } from '../../../theme';
import { Validators } from '../../../utils';

interface CryptoManualDepositContainerProps {
  crypto?: { ID?: CoinID; Symbol?: string; Collateral?: { ID?: CoinID } | null };
  setLoading?: (isLoading: boolean) => void;
  /** Is given the amount as it was typed, and the number of the deposit. */
  handleSuccess?: (amount: string, depositId?: CoinID) => void;
}

interface Values {
  amount: string;
}
const form: FormName<Values> = 'CRYPTO_MANUAL_DEPOSIT';

/** Announces the exact amount of coins that somebody is going to send. */
export function CryptoManualDepositContainer(props: CryptoManualDepositContainerProps) {
  const { crypto, setLoading, handleSuccess } = props;
  const order = useOrder();

  const announce = async ({ amount }: Values) => {
    const request = CoinDepositServices.fixedDepositOf(crypto?.ID || crypto?.Collateral?.ID, amount);
    setLoading?.(true);
    await order.send<{ ID?: CoinID } | null>(request, (outcome) => {
      if (outcome.result !== 'done') return tellPlainly(outcome.message);
      resetForm(form);
      handleSuccess?.(amount, outcome.answer?.ID);
    });
    setLoading?.(false);
  };
  return (
    <Form name={form} initialValues={{ amount: '' }} onSubmit={announce}>
      <View style={styles.content}>
        <Field
          form={form}
          name="amount"
          component={NumberField}
          label="common.amount"
          placeholder="0.0"
          decimal={4}
          autoFocus
          validate={Validators.requiredAmount}
          renderRightAccessory={() => <Text originalValue={crypto?.Symbol} style={styles.symbol} />}
        />
        <FilledButton title="common.button.submit" loading={order.busy} submits={form} style={styles.button} />
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingTop: 20 },
  button: { marginTop: 15 },
  symbol: { marginLeft: 10, fontFamily: fontFamily.primary.semiBold },
});
