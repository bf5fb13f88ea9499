/*
 * Creates a budget, or edits one when the route brings it along. Amount, time range and wallet
 * live in the form store, while the category is kept in local state and joined to them on submit.
 * The parts of an existing budget are turned into the shapes that the fields expect, and the order
 * carries the budget's id only when editing. After saving, the screen is left.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type Budget, type BudgetCategory, type BudgetWallet, budgetOrders, useWallets } from '../../../api';
import { NumberField, Picker, Shown, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Field, Form, type FormName } from '../../../store';
import { Validators } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { CategoryField } from '../parts/CategoryField';
import { FormScreen } from '../parts/FormScreen';
import { leave, useSaving } from '../parts/useSaving';
import { useToday } from '../parts/useToday';
import { WalletField } from '../parts/WalletField';
import { budgetPeriods, type PeriodOption } from '../periods';
import { spanText } from '../records';

/** One that the form opens with is no preset: it has no value. */
type Range = Partial<PeriodOption>;

/**
 * The form, its fields and the surrounding screen must all use this one name, as it is what ties
 * them to the same values.
 */
const form: FormName<{ amount: string; timeRange: Range; wallet: BudgetWallet }> = 'CREATE_BUDGET';
const { required } = Validators;

const daysOf = ({ from_date, to_date }: Range) => spanText(from_date, to_date);
/**
 * Draws one choice in the list of time ranges. A range without days shows dashes instead of an
 * empty line.
 */
const RangeRow = ({ item }: { item: Range }) => (
  <View>
    <Text value={item.label} style={BudgetingStyle.itemDetailLabel} />
    <Text originalValue={daysOf(item) || '---'} style={BudgetingStyle.itemDetailDate} />
  </View>
);

/**
 * A budget carries its category as flat fields; the picker field wants an object. The submitted
 * order uses nothing but the id.
 */
const categoryOf = (budget: Budget): BudgetCategory => ({
  id: budget.category_id,
  name: budget.category_name,
  code: budget.category_code,
  direction: budget.category_direction,
});
/**
 * A budget does not know its wallet's balance, so 0 only fills the required field. It does not
 * reach the server, because submitting reads just wallet_id.
 */
const walletOf = ({ wallet_id, wallet_type = '', wallet_name = '', wallet_sub_name }: Budget): BudgetWallet => ({
  wallet_id,
  type: wallet_type,
  name: wallet_name,
  sub_name: wallet_sub_name,
  balance: 0,
});

/** How much may be spent on something, and by when. */
export function CreateBudget({ navigation, route }: ScreenProps<{ budget?: Budget } | undefined>) {
  // Whether this is there decides between editing and creating throughout: title, first values,
  // success text and the id in the order.
  const budget = route.params?.budget;
  const wallets = useWallets();
  const periods = budgetPeriods(useToday());
  // Read once, when the screen opens. Being outside the form, it is not covered by the form's
  // validation, which is why the submit button looks at it separately.
  const [category, setCategory] = useState(budget && categoryOf(budget));
  const { busy, save } = useSaving();
  // Takes the dates of the budget when editing, otherwise those of the first preset. If there were
  // no presets, the empty object keeps the destructuring from failing and both dates are
  // undefined. Only the two dates go into the form, so even a range taken from a preset starts
  // without that preset's value.
  const [{ from_date, to_date } = {} as Range] = budget ? [budget] : periods;

  // Submitting has to wait for both a category and the loaded wallets. The form itself is drawn
  // only once the wallets are there, so its first values are not set before that.
  return (
    <FormScreen
      title={budget ? 'budget.budget.edit' : 'budget.budget.create'}
      form={form}
      disabled={!category || !wallets.data}
      busy={busy}
    >
      <Shown of={wallets}>
        {(list) => (
          <Form
            name={form}
            initialValues={{
              amount: budget && String(budget.amount),
              timeRange: { from_date, to_date },
              wallet: budget && walletOf(budget),
            }}
            onSubmit={({ amount, timeRange, wallet }) =>
              save(
                budgetOrders.saveBudget(
                  {
                    amount,
                    category: category?.id,
                    wallet: wallet.wallet_id ?? null,
                    from_date: timeRange.from_date ?? '',
                    to_date: timeRange.to_date ?? '',
                  },
                  budget?.id,
                ),
                { message: budget ? 'budget.budget.update_success' : 'budget.budget.add_success' },
                () => leave(navigation),
              )
            }
          >
            <Field
              form={form}
              name="amount"
              component={NumberField}
              decimal={2}
              label="budget.transaction.amount"
              placeholder="0.0"
              validate={required}
            />
            <Field
              form={form}
              name="timeRange"
              component={Picker}
              options={periods}
              getLabelOption={(range) => daysOf(range as Range)}
              getValueOption={(range) => (range as Range).value}
              selectItemComponent={RangeRow}
              isSearch={false}
              title="budget.budget.select_time_range"
              label="budget.budget.select_time_range"
              placeholder="--- ---"
              validate={required}
            />
            <CategoryField category={category} onSelect={setCategory} only="expense" />
            <Field
              form={form}
              name="wallet"
              component={WalletField}
              wallets={list}
              label="budget.budget.wallets"
              placeholder="budget.budget.wallet_placeholder"
              validate={required}
            />
          </Form>
        )}
      </Shown>
    </FormScreen>
  );
}
