/*
 * Creates a transaction by hand or changes an existing one, depending on whether the route brings
 * an `item`. Amount, day and note live in the form store, while the category is local state and
 * joins them on submit. The wallet list decides where a new transaction goes and which fields of
 * an old one may be changed. Saving sends the values together and hands over the way out of the
 * screen as a callback.
 */
import { useState } from 'react';
import { type BudgetCategory, type BudgetTransaction, budgetOrders, useWallets, WALLET_TYPES } from '../../../api';
import { DateTimePicker, LoadFailed, NumberField, OutlinedTextField } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Field, Form, type FormName } from '../../../store';
import { Utils, Validators } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { CategoryField } from '../parts/CategoryField';
import { FormScreen } from '../parts/FormScreen';
import { leave, useSaving } from '../parts/useSaving';
import { type Day, today } from '../periods';
import { dayOf, isBank, walletWith } from '../records';

interface CreateTransactionParams {
  /** The one to change. */
  item?: BudgetTransaction;
}

/**
 * Ties the store's form name to the types of its values, so the fields and the submit handler
 * agree on them. The amount is text here, which is why a stored one is turned into a string first.
 */
const form: FormName<{ amount: string; transaction_at: Day; note?: string }> = 'BUDGET_TRANSACTION';

/**
 * A transaction carries its category spread over its own fields; this gathers them into the shape
 * that the category field and the submit handler use.
 */
const categoryOf = (item: BudgetTransaction): BudgetCategory => ({
  id: item.category,
  name: item.category_name,
  code: item.category_code,
  direction: item.direction,
});

/** Money that somebody spent or got, written down by hand. Its category says which of the two. */
export function CreateTransaction({ navigation, route }: ScreenProps<CreateTransactionParams | undefined>) {
  const item = route.params?.item;
  const wallets = useWallets();
  // Read from the item on the first render only. Without an item there is no category, and the
  // form can't be submitted until one is chosen.
  const [category, setCategory] = useState(item && categoryOf(item));
  const { busy, save } = useSaving();

  const cash = wallets.data?.find(({ type }) => type === WALLET_TYPES.CASH);
  // An existing transaction keeps its wallet; a new one goes to the first cash wallet. Until the
  // wallets have loaded, or if none is cash, a new one has no wallet and the form stays disabled.
  const wallet = item?.wallet_id ?? cash?.wallet_id;
  /** What a wallet tells of itself stays as it is; so does everything until the wallets are known. */
  const known = walletWith(wallets.data, item?.wallet_id);
  // Locks amount and day, but not category and note. When changing an item, the second half locks
  // them while the list is loading; once it has loaded, only a wallet that was found keeps the
  // lock.
  const isFixed = known !== undefined || (item !== undefined && !wallets.data);
  /** A bank's own word for whether money came or went isn't changed by a category. */
  const only = known && isBank(known) ? item?.direction : undefined;

  return (
    <FormScreen
      title={item ? 'budget.transaction.edit_title' : 'budget.transaction.create_title'}
      form={form}
      disabled={wallet === undefined || !category}
      busy={busy}
    >
      <Form
        name={form}
        initialValues={{
          amount: item && String(item.amount),
          transaction_at: dayOf(item?.transaction_at) || today(),
          note: item?.note,
        }}
        onSubmit={({ amount, transaction_at, note }) => {
          // The disabled form already asks for a category; this also narrows the type, so that the
          // next line can take it apart.
          if (!category) return;
          const { id, direction } = category;
          // The direction comes from the chosen category and not from the item, so moving a
          // transaction to an income category also makes it income. Locked fields are sent too,
          // with the values they started with.
          const values = { amount, note, category: id, direction, wallet, day: dayOf(transaction_at) };
          return save(
            budgetOrders.saveTransaction(values, item?.id),
            {
              message: item
                ? 'budget.transaction.update_transaction_success'
                : 'budget.transaction.add_transaction_success',
              message_props: { amount: Utils.formatMoneyByLocale(amount), direction },
            },
            () => leave(navigation),
          );
        }}
      >
        <Field
          form={form}
          name="amount"
          component={NumberField}
          decimal={2}
          label="budget.transaction.amount"
          placeholder="0.0"
          validate={Validators.requiredAmount}
          disabled={isFixed}
        />
        <CategoryField category={category} onSelect={setCategory} only={only} />
        <Field
          form={form}
          name="transaction_at"
          component={DateTimePicker}
          containerStyle={BudgetingStyle.day}
          label="budget.transaction.date"
          maximumDate={today()}
          disabled={isFixed}
        />
        <Field
          form={form}
          name="note"
          component={OutlinedTextField}
          label="budget.transaction.note"
          placeholder="budget.transaction.note"
          multiline
          numberOfLines={10}
        />
      </Form>
      {wallets.failed && !wallets.data && <LoadFailed onRetry={() => void wallets.reload()} />}
    </FormScreen>
  );
}
