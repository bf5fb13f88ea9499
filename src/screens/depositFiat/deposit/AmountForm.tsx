import { View } from 'react-native';
import type { AchLimits, OfferedPromotion } from '../../../api';
import { DepositFiatConfirmItem, NumberField, PromotionCard, Text, Tooltips } from '../../../components';
import type { NumberFieldProps } from '../../../components/fields/numberField';
import type { TextKey } from '../../../i18n';
import { Field, type FormName, useFormValue } from '../../../store';
import { MIN_DEPOSIT_AMOUNT, PAYMENT_TYPE } from '../../../tables';
import { useWrapping } from '../../../theme';
import { Utils, Validators } from '../../../utils';
import { amountValues, validateAmount } from '../amount';
import type { DepositMethodKey, DepositPaymentMethod } from '../methods';
import { DepositStyle } from '../parts/DepositStyle';
import { NextSteps } from '../parts/NextSteps';
import { DepositFiatStyle as styles } from './DepositFiatStyle';

interface AmountFormProps {
  form: FormName<{ amount: string }>;
  method?: DepositPaymentMethod;
  /** A linked bank can pay. */
  hasBank: boolean;
  limits?: AchLimits;
  promotion?: OfferedPromotion;
  onPromotionEnd: () => void;
}

const transferLimits: unknown[] = ['deposit_fiat.max_txn', 'deposit_fiat.excess_txn'];

function stepsOf(key: DepositMethodKey, hasBank: boolean, credit: number): TextKey[] {
  const next = 'deposit_fiat.next';
  if (key === PAYMENT_TYPE.EMAIL) return [`${next}.own_reference`, `${next}.zelle_send`, `${next}.zelle_arrives`];
  if (key === PAYMENT_TYPE.PRIMETRUST) return [`${next}.own_reference`, `${next}.wire_send`, `${next}.wire_arrives`];
  return [
    hasBank ? `${next}.ach_choose` : `${next}.ach_link`,
    `${next}.ach_confirm`,
    credit > 0 ? `${next}.ach_credit` : `${next}.ach_later`,
  ];
}

/** Tells also why transfers from banks are limited, once the amount needs too many of them. */
function AmountField({ maxPending, ...field }: NumberFieldProps & { maxPending: number }) {
  const { touched, error } = field.meta ?? {};
  return (
    <>
      <NumberField {...field} />
      {touched && transferLimits.includes(error) && (
        <View style={styles.reason}>
          <Tooltips
            label="deposit_fiat.limit_ach_tx"
            labelStyle={styles.reasonText}
            des="deposit_fiat.limit_ach_tx_desc"
            desValues={{ max_pending_tx: maxPending }}
          />
        </View>
      )}
    </>
  );
}

/** The amount of a deposit, with what limits it. */
export function AmountForm({ form, method, hasBank, limits, promotion, onPromotionEnd }: AmountFormProps) {
  const wrapping = useWrapping();
  const amount = useFormValue(form, 'amount') ?? '';
  const { MaxPendingTx = 0, RemainInstantCredit = 0 } = limits ?? {};
  const credit = Utils.formatMoneyByLocale(Utils.formatAmount(RemainInstantCredit));
  return (
    <View>
      <PromotionCard promotion={promotion} onComplete={onPromotionEnd} />
      <Text
        value="deposit_fiat.header"
        role="heading"
        level={1}
        style={[styles.question, promotion && styles.underCard]}
      />
      <Field
        form={form}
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
        <View style={[DepositStyle.facts, DepositStyle.confirmRow, wrapping]}>
          <DepositFiatConfirmItem
            label="deposit_fiat.available_deposits"
            value={`${Utils.formatMoneyByLocale(limits?.RemainTx)} ${limits?.RemainTx === 1 ? 'transaction' : 'transactions'}`}
          />
          <DepositFiatConfirmItem
            label="deposit_fiat.available_instant_credit"
            value={Utils.formatCoins(Utils.formatAmount(limits?.RemainInstantCredit), 'USD')}
            des="deposit_fiat.available_instant_credit_desc"
            containerStyle={{ flex: 1.3 }}
          />
        </View>
      )}
      {method && (
        <NextSteps
          title="deposit_fiat.next.title"
          steps={stepsOf(method.key, hasBank, RemainInstantCredit)}
          values={{ credit }}
        />
      )}
    </View>
  );
}
