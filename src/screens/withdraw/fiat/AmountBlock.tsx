/*
 * Asks for the amount to withdraw and shows the balance, the fee and, for payouts in dong, the
 * exchange beside it. It reads the form, the account and the cached quote and fee from the store,
 * but doesn't judge the amount: the parent passes the `error` in and learns through `onTyped` and
 * `onLeave` when to clear or repeat its check.
 */
import { StyleSheet, View } from 'react-native';
import { NumberField, Text } from '../../../components';
import type { NumberFieldProps } from '../../../components/fields/numberField';
import { CreditBalance } from '../../../features';
import { type TextKey, t } from '../../../i18n';
import { Field, useAccount, useCached, useFormValues } from '../../../store';
import { MIN_AMOUNT, WFReduxTypes } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils, Validators } from '../../../utils';
import { leastByAch } from './amount';
import { feeOf } from './order';
import { WITHDRAW_FIAT_FORM as form, isAch, isPaidInDong } from './values';
import { WithdrawFiatExchange } from './WithdrawFiatExchange';

interface AmountBlockProps {
  /**
   * A text key, not a text: the limits are filled in here.
   */
  error?: TextKey;
  onTyped: () => void;
  /** The customer has left the field. */
  onLeave: () => void;
}

/**
 * Stands outside `AmountBlock` so that it stays the same component between renders; one made
 * inside would be mounted anew each time and lose the focus while typing.
 */
const AmountField = ({ onLeave, input, ...field }: NumberFieldProps & { onLeave: () => void }) => {
  // The form's own blur handler runs before the parent is told.
  const leave = () => {
    input?.onBlur?.();
    onLeave();
  };
  return <NumberField {...field} input={input} onBlur={leave} />;
};

/** How many dollars, beside what there is. */
export function AmountBlock({ error, onTyped, onLeave }: AmountBlockProps) {
  const values = useFormValues(form);
  // In cents, while `Amount` is in dollars. With 2100 here and "20" typed, 2000 is covered, so a
  // balance error can only come from the fee and the hint shows. With "22" it doesn't.
  const available = useAccount('availableWithdraw');
  const quote = useCached(WFReduxTypes.sellAmount);
  // Until a quote is cached, a fee of 0 takes its place.
  const fee = feeOf(quote ?? { fee: 0 }, useCached(WFReduxTypes.feePT));
  const { Amount = '', Bank, BankType } = values;
  // Fills the placeholders of whichever error is shown. Before a method is chosen, the minimum is
  // that of 'fiat'.
  const names = {
    min: isAch(values) ? leastByAch : MIN_AMOUNT[BankType?.value ?? 'fiat'],
    max: Utils.formatMoneyByLocale(quote?.limit),
  };
  // Without the fee there would be enough: the balance beside it doesn't say what is missing.
  const isForFee = error === 'validator.balance_not_enough' && Number(Amount) * 100 <= (available ?? 0);
  return (
    <>
      <Field
        form={form}
        name="Amount"
        component={AmountField}
        label="common.amount"
        placeholder="0.0"
        validate={Validators.required}
        isError={Boolean(error)}
        errorMessage={error && t(error, names)}
        onChangeCallback={onTyped}
        onLeave={onLeave}
        testID="withdrawAmount"
      />
      <View style={styles.balance}>
        <CreditBalance balance={Utils.formatAmount(available)} PlaidID={Bank?.ID ?? null} />
        {isForFee && (
          <Text
            role="status"
            value="withdraw_fiat.fee_on_top"
            i18nParams={{ fee: Utils.formatCoins(fee, 'USD') }}
            style={styles.fee}
          />
        )}
      </View>
      {isPaidInDong(values) && BankType && <WithdrawFiatExchange amount={Amount} paymentType={BankType.value} />}
    </>
  );
}

const styles = StyleSheet.create({
  balance: { marginTop: 6, marginBottom: 10 },
  fee: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.fuscousGray },
});
