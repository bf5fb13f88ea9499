import { View } from 'react-native';
import type { AchLimits, OfferedPromotion } from '../../../api';
import { BalanceTitle, NumberField, PromotionCard, Text, Tooltips } from '../../../components';
import type { NumberFieldProps } from '../../../components/numberField';
import { Field, useFormValue } from '../../../store';
import { MIN_DEPOSIT_AMOUNT, PAYMENT_TYPE } from '../../../tables';
import { Utils, Validators } from '../../../utils';
import { amountValues, validateAmount } from '../amount';
import type { DepositPaymentMethod } from '../methods';
import { DepositFiatStyle as look } from './DepositFiatStyle';

interface AmountFormProps {
  form: string;
  method?: DepositPaymentMethod;
  limits?: AchLimits;
  promotion?: OfferedPromotion;
  onPromotionEnd: () => void;
}

const transferLimits: unknown[] = ['deposit_fiat.max_txn', 'deposit_fiat.excess_txn'];

/** Tells also why transfers from banks are limited, once the amount needs too many of them. */
function AmountField({ maxPending, ...field }: NumberFieldProps & { maxPending: number }) {
  const { touched, error } = field.meta ?? {};
  return (
    <>
      <NumberField {...field} />
      {touched && transferLimits.includes(error) && (
        <View style={look.reason}>
          <Tooltips
            label="deposit_fiat.limit_ach_tx"
            labelStyle={look.reasonText}
            des="deposit_fiat.limit_ach_tx_desc"
            desValues={{ max_pending_tx: maxPending }}
          />
        </View>
      )}
    </>
  );
}

/** The amount of a deposit, with what limits it. */
export function AmountForm({ form, method, limits, promotion, onPromotionEnd }: AmountFormProps) {
  const amount: string = useFormValue(form, 'amount') ?? '';
  const { MaxPendingTx = 0, RemainTx = 0, RemainInstantCredit = 0 } = limits ?? {};
  return (
    <View style={promotion && look.formUnderCard}>
      <PromotionCard promotion={promotion} onComplete={onPromotionEnd} />
      <Text value="deposit_fiat.header" role="heading" style={look.question} />
      <Field
        name="amount"
        component={AmountField}
        decimal={2}
        maxPending={MaxPendingTx}
        label="deposit_fiat.amount"
        placeholder="0.0"
        testID="depositFiatAmount"
        validate={[
          Validators.required,
          Validators.minValue(MIN_DEPOSIT_AMOUNT.USD, 'invest.min_amount_fiat'),
          (value) => validateAmount(value, method, limits),
        ]}
        errorValues={amountValues(amount, method, limits)}
      />
      {method?.key === PAYMENT_TYPE.PLAID && (
        <View style={look.allowances}>
          <BalanceTitle
            label="deposit_fiat.available_deposits"
            value={`${RemainTx} ${RemainTx === 1 ? 'transaction' : 'transactions'}`}
            itemStyle={look.allowance}
          />
          <BalanceTitle
            label="deposit_fiat.available_instant_credit"
            value={`${Utils.formatMoneyByLocale(Utils.formatAmount(RemainInstantCredit))} USD`}
            desc="deposit_fiat.available_instant_credit_desc"
            itemStyle={look.allowance}
          />
        </View>
      )}
    </View>
  );
}
