import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { CoinDepositServices, type DepositNetworkOption, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { NumberField, Text } from '../../../components';
import { t } from '../../../i18n';
import { Field, Form, type FormValues, submitForm } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Validators } from '../../../utils';

interface DepositAmountProps {
  activeNetwork: DepositNetworkOption;
  /** Done when the address is there, or could not be had. */
  getNetworkAddress: () => Promise<void>;
  /** The address belongs to the amount: it goes when another one is to be typed. */
  onEdit: () => void;
  theme?: 'light' | 'dark';
}

const form = 'DepositAmount';

/** The exact amount that somebody is going to send: the address comes once it has been announced. */
export function DepositAmount({ activeNetwork, getNetworkAddress, onEdit, theme = 'dark' }: DepositAmountProps) {
  const order = useOrder();
  const [isDone, setDone] = useState(false);
  const isDark = theme === 'dark';

  const announce = ({ amount }: FormValues) => {
    if (isDone) return;
    void order.send(CoinDepositServices.fixedDepositOf(activeNetwork.ID, amount), async ({ result }) => {
      if (result !== 'done') return;
      await getNetworkAddress();
      setDone(true);
    });
  };
  const edit = () => {
    onEdit();
    setDone(false);
  };

  const button = () => (
    <Pressable
      role="button"
      aria-label={isDone ? t('common.button.edit') : t('change_network.network_deposit')}
      aria-busy={order.busy}
      disabled={order.busy}
      onPress={isDone ? edit : () => void submitForm(form)}
      style={({ pressed }) => [styles.button, isDone && styles.plain, pressed && styles.pressed]}
    >
      {order.busy && <ActivityIndicator size={18} color={Colors.white} />}
      {!order.busy && isDone && <Images.icPencil width={18} height={18} fill={isDark ? Colors.white : Colors.masala} />}
      {!order.busy && !isDone && <Text value="change_network.network_deposit" style={styles.title} />}
    </Pressable>
  );
  return (
    <Form name={form} onSubmit={announce}>
      <Field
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
  button: {
    minWidth: 84,
    height: 36,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.mariner,
  },
  plain: { minWidth: 44, backgroundColor: 'transparent' },
  pressed: { opacity: 0.6 },
  title: { fontFamily: fontFamily.primary.semiBold, color: Colors.white },
});
