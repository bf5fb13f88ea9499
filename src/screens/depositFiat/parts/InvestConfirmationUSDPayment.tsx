/*
 * Shows the chosen way to pay as a row and, where more than one is offered, opens a picker on a
 * press. The choice belongs to the parent: it comes in as paymentMethod and goes out through
 * onSelect, while only the picker's open state is kept here. The pressable lies behind
 * PaymentItem, which lets presses through to it except on its explanation.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { PickerModal } from '../../../components';
import { t } from '../../../i18n';
import { Colors, MainHorizontal } from '../../../theme';
import type { DepositPaymentMethod } from '../methods';
import { PaymentItem } from './PaymentItem';

interface InvestConfirmationUSDPaymentProps {
  /**
   * Left out, it counts as an empty list, so the row offers no choice.
   */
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
  // This return has to stay below useState: React needs the same hooks in each render, also when
  // the method arrives later.
  if (!paymentMethod) return null;
  // A list of one gives no button, no frame and no arrow, and PaymentItem then tells its own name
  // because isNamed is false. With two, the button tells it instead.
  const hasChoice = paymentMethods.length > 1;
  return (
    <>
      <View style={[styles.row, hasChoice && !disabled && styles.field, style]}>
        {hasChoice && (
          <Pressable
            role="button"
            aria-label={`${t('invest.confirm_usd.choose_bank')}: ${paymentMethod.name}`}
            testID={testID}
            disabled={disabled}
            onPress={() => setOpen(true)}
            style={({ pressed }) => [styles.press, pressed && styles.pressed]}
          />
        )}
        <PaymentItem method={paymentMethod} isActive isExplained isNamed={hasChoice} style={styles.item} />
        {hasChoice && !disabled && (
          <View pointerEvents="none">
            <Images.icArrowDown2 width={12} height={12} fill={Colors.white} />
          </View>
        )}
      </View>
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
          // Only isOpen closes the picker; a new paymentMethod from the parent wouldn't.
          setOpen(false);
          onSelect(method as DepositPaymentMethod);
        }}
      />
    </>
  );
}

/**
 * press fills the row without taking space in it. item gives up its own side padding because the
 * row already has a margin.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, marginHorizontal: MainHorizontal },
  field: { paddingHorizontal: 14, borderWidth: 1, borderColor: Colors.gray87, borderRadius: 12 },
  press: { ...StyleSheet.flatten(StyleSheet.absoluteFill), borderRadius: 12 },
  pressed: { backgroundColor: Colors.white11 },
  item: { flex: 1, paddingHorizontal: 0 },
});
