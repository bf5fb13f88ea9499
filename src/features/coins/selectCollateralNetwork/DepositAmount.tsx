/*
 * Takes an amount, announces it as a fixed deposit on the given network, and then has the parent
 * fetch the address. Submitting the form runs `announce`: the order goes out, `getNetworkAddress`
 * follows, and then `isDone` locks the field and turns the deposit button into a pencil. The
 * pencil runs `edit`, which has the parent drop the address and opens the field again. The address
 * itself is not held here, only whether the amount is settled.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CoinDepositServices, type DepositNetworkOption, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton, NumberField } from '../../../components';
import { t } from '../../../i18n';
import { Field, Form, type FormName, tellPlainly } from '../../../store';
import { Colors } from '../../../theme';
import { Validators } from '../../../utils';

interface DepositAmountProps {
  activeNetwork: DepositNetworkOption;
  /** Done when the address is there, or could not be had. */
  getNetworkAddress: () => Promise<void>;
  /** The address belongs to the amount: it goes when another one is to be typed. */
  onEdit: () => void;
  theme?: 'light' | 'dark';
}

interface Values {
  amount: string;
}
const form: FormName<Values> = 'DepositAmount';

/** The exact amount that somebody is going to send: the address comes once it has been announced. */
export function DepositAmount({ activeNetwork, getNetworkAddress, onEdit, theme = 'dark' }: DepositAmountProps) {
  const order = useOrder();
  const [isDone, setDone] = useState(false);
  const isDark = theme === 'dark';

  const announce = ({ amount }: Values) => {
    // The submit button is gone by then, but a submit of the form that still arrives must not
    // announce the amount twice.
    if (isDone) return;
    void order.send(CoinDepositServices.fixedDepositOf(activeNetwork.ID, amount), async (outcome) => {
      // A refusal ends here: `isDone` stays false, so the amount can be changed and sent again,
      // and no address is asked for.
      if (outcome.result !== 'done') return tellPlainly(outcome.message);
      await getNetworkAddress();
      // Set only after the wait, so the pencil that drops the address cannot come before it.
      setDone(true);
    });
  };
  // The typed amount stays in the form, so 0.5 is still there to be corrected; submitting it again
  // sends a new order.
  const edit = () => {
    onEdit();
    setDone(false);
  };

  const button = () =>
    isDone ? (
      <Pressable
        role="button"
        aria-label={t('common.button.edit')}
        onPress={edit}
        style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
      >
        <Images.icPencil width={18} height={18} fill={isDark ? Colors.white : Colors.masala} />
      </Pressable>
    ) : (
      <FilledButton title="change_network.network_deposit" loading={order.busy} submits={form} style={styles.button} />
    );
  return (
    <Form name={form} onSubmit={announce}>
      <Field
        form={form}
        name="amount"
        component={NumberField}
        aria-label={t('change_network.network_amount', { symbol: activeNetwork.Symbol })}
        // The platform counts no smaller parts of a coin.
        decimal={8}
        autoFocus
        placeholder="0.0"
        validate={Validators.requiredAmount}
        theme={theme}
        disabled={isDone || order.busy}
        renderRightAccessory={button}
        inputContainerStyle={[styles.field, isDark && styles.fieldOnDark]}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 8, paddingLeft: 12, paddingRight: 6, borderRadius: 8, backgroundColor: Colors.whiteLilac },
  fieldOnDark: { backgroundColor: Colors.modalBorderDark },
  button: { width: 90, minHeight: 36, paddingVertical: 8, borderRadius: 8 },
  edit: { width: 44, height: 36, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
