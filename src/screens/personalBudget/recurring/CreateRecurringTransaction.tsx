import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type BudgetWallet, budgetOrders, type RecurringPayment, useWallets } from '../../../api';
import { DateTimePicker, NumberField, OutlinedTextField, Picker, Shown, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { changeField, Field, Form, type FormName, readForm, useFormValue } from '../../../store';
import { Validators } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { CategoryField } from '../parts/CategoryField';
import { FormScreen } from '../parts/FormScreen';
import { leave, useSaving } from '../parts/useSaving';
import { WalletField } from '../parts/WalletField';
import { type Day, today } from '../periods';
import { ownWallets, REPEAT_OPTIONS, REPEAT_UNTIL, REPEAT_UNTIL_TYPE, type RepeatOption, walletWith } from '../records';

interface Values {
  amount: string;
  note?: string;
  fromDate: Day;
  wallet: BudgetWallet;
  repeatOption: RepeatOption;
  every: string;
  repeatUntil: (typeof REPEAT_UNTIL)[number];
  toDate?: Day;
  times?: string;
}

const form: FormName<Values> = 'RECURRING_TRANSACTION_FORM';
const { required } = Validators;

const digits = (text: string) => text.replace(/\D/g, '');
/** It ends on its first day at the earliest. */
const lastDay = (first: Day, last = today()) => (last > first ? last : first);

const valuesOf = (payment: RecurringPayment | undefined, wallets: BudgetWallet[]): Partial<Values> => {
  if (!payment) {
    const [repeatOption] = REPEAT_OPTIONS;
    const day = today();
    return {
      fromDate: day,
      toDate: day,
      repeatOption,
      repeatUntil: REPEAT_UNTIL[0],
      wallet: wallets[0],
      every: '1',
    };
  }
  const { amount, note, from_date, frequency, frequency_every, frequency_end_option: end, frequency_for } = payment;
  const { id: wallet_id, name = '', type = '', sub_name } = payment.wallet;
  return {
    amount: String(amount),
    note,
    fromDate: from_date,
    toDate: lastDay(from_date ?? today(), payment.frequency_end_at),
    repeatOption: REPEAT_OPTIONS.find(({ value }) => value === frequency),
    repeatUntil: REPEAT_UNTIL.find(({ value }) => value === end),
    // One that has gone from the list stays its own.
    wallet: walletWith(wallets, wallet_id) ?? { wallet_id, name, type, sub_name, balance: 0 },
    every: String(frequency_every ?? ''),
    times: frequency_for === undefined ? undefined : String(frequency_for),
  };
};

const labelOf = (option: unknown) => t((option as RepeatOption | Values['repeatUntil']).label);

/** How often something comes, and until when. */
function Schedule() {
  const fromDate = useFormValue(form, 'fromDate');
  const frequency = useFormValue(form, 'repeatOption')?.value;
  const end = useFormValue(form, 'repeatUntil')?.value;
  return (
    <>
      <Field
        form={form}
        name="repeatOption"
        component={Picker}
        options={REPEAT_OPTIONS}
        getLabelOption={labelOf}
        isSearch={false}
        title="budget.recurring_transaction.repeat_option"
        label="budget.recurring_transaction.repeat_option"
      />
      <Field
        form={form}
        name="every"
        component={OutlinedTextField}
        inputMode="numeric"
        formatText={digits}
        label="budget.recurring_transaction.every"
        validate={required}
        renderRightAccessory={() => (
          <Text value={frequency && `budget.recurring_transaction.unit.${frequency}`} style={styles.unit} />
        )}
      />
      <Field
        form={form}
        name="repeatUntil"
        component={Picker}
        options={REPEAT_UNTIL}
        getLabelOption={labelOf}
        isSearch={false}
        title="budget.recurring_transaction.repeat_until"
        label="budget.recurring_transaction.repeat_until"
      />
      {end === REPEAT_UNTIL_TYPE.UNTIL && (
        <Field
          form={form}
          name="toDate"
          component={DateTimePicker}
          containerStyle={BudgetingStyle.day}
          label="budget.recurring_transaction.to_date"
          minimumDate={fromDate || today()}
        />
      )}
      {end === REPEAT_UNTIL_TYPE.FOR && (
        <Field
          form={form}
          name="times"
          component={OutlinedTextField}
          inputMode="numeric"
          formatText={digits}
          label="budget.recurring_transaction.times"
          validate={required}
        />
      )}
    </>
  );
}

/** The first day, before which nothing can end. */
const FirstDay = (props: Parameters<typeof DateTimePicker>[0]) => (
  <DateTimePicker
    {...props}
    input={
      props.input && {
        ...props.input,
        onChange: (day) => {
          props.input?.onChange?.(day);
          const { toDate } = readForm(form).values;
          if (toDate && toDate < String(day)) changeField(form, 'toDate', String(day));
        },
      }
    }
  />
);

/** Money that comes or goes again and again: the platform writes it down on its day. */
export function CreateRecurringTransaction({
  navigation,
  route,
}: ScreenProps<{ transaction?: RecurringPayment } | undefined>) {
  const payment = route.params?.transaction;
  const wallets = useWallets();
  const [category, setCategory] = useState(payment?.category);
  const { busy, save } = useSaving();

  const send = (values: Values) => {
    const fromDate = values.fromDate || today();
    const order = budgetOrders.savePayment(
      {
        wallet: values.wallet?.wallet_id ?? null,
        category: category?.id,
        direction: category?.direction,
        amount: values.amount,
        note: values.note,
        from_date: fromDate,
        frequency: values.repeatOption.value,
        frequency_every: values.every,
        frequency_end_option: values.repeatUntil.value,
        frequency_end_at: lastDay(fromDate, values.toDate),
        frequency_for: values.times || undefined,
      },
      payment?.id,
    );
    return save(order, undefined, () => leave(navigation));
  };

  return (
    <FormScreen
      title={payment ? 'budget.recurring_transaction.edit' : 'budget.recurring_transaction.create'}
      button="common.button.submit"
      form={form}
      disabled={!wallets.data}
      busy={busy}
    >
      <Shown of={wallets}>
        {(list) => (
          <Form name={form} initialValues={valuesOf(payment, ownWallets(list))} onSubmit={send}>
            <Field
              form={form}
              name="amount"
              component={NumberField}
              decimal={2}
              label="common.amount"
              placeholder="0.0"
              validate={required}
            />
            <CategoryField category={category} onSelect={setCategory} />
            <Field
              form={form}
              name="note"
              component={OutlinedTextField}
              label="budget.transaction.note"
              placeholder="budget.transaction.note"
            />
            <Field
              form={form}
              name="fromDate"
              component={FirstDay}
              containerStyle={BudgetingStyle.day}
              label="budget.recurring_transaction.from_date"
              minimumDate={today()}
            />
            <Field
              form={form}
              name="wallet"
              component={WalletField}
              wallets={list}
              label="budget.recurring_transaction.wallet"
            />
            <Schedule />
          </Form>
        )}
      </Shown>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ unit: { fontSize: 14, color: '#58667E' } });
