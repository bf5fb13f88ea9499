import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { PickerModal } from '../../../components/pickerModal';
import { Colors, MainHorizontal } from '../../../theme';
import type { DepositPaymentMethod } from '../methods';
import { PaymentItem } from './PaymentItem';

interface InvestConfirmationUSDPaymentProps {
  paymentMethods?: DepositPaymentMethod[];
  paymentMethod?: DepositPaymentMethod;
  onSelect: (method: DepositPaymentMethod) => void;
  /** The list doesn't open. */
  disabled?: boolean;
  /** Stands dimmed in the list. */
  disabledItem?: DepositPaymentMethod;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The chosen way to pay, on a dark ground; a press offers the others. */
export function InvestConfirmationUSDPayment(props: InvestConfirmationUSDPaymentProps) {
  const { paymentMethods = [], paymentMethod, onSelect, disabled = false, disabledItem, style, testID } = props;
  const [isOpen, setOpen] = useState(false);
  if (!paymentMethod) return null;
  const hasChoice = paymentMethods.length > 1;
  return (
    <>
      <Pressable
        role={hasChoice ? 'button' : undefined}
        testID={testID}
        disabled={!hasChoice || disabled}
        onPress={() => setOpen(true)}
        style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
      >
        <PaymentItem method={paymentMethod} isActive isExplained style={styles.item} />
        {hasChoice && !disabled && <Images.icArrowDown2 width={12} height={12} fill={Colors.white55} />}
      </Pressable>
      <PickerModal
        visible={isOpen}
        title="invest.confirm_usd.choose_bank"
        options={paymentMethods}
        selectedItem={paymentMethod}
        disabledItem={disabledItem}
        getValueOption={(method) => (method as DepositPaymentMethod).key}
        getLabelOption={(method) => <PaymentItem method={method as DepositPaymentMethod} />}
        getActiveLabelOption={(method) => <PaymentItem method={method as DepositPaymentMethod} isActive />}
        onCancel={() => setOpen(false)}
        onSelect={(method) => {
          setOpen(false);
          onSelect(method as DepositPaymentMethod);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, marginHorizontal: MainHorizontal },
  pressed: { opacity: 0.6 },
  item: { flex: 1, paddingHorizontal: 0 },
});
