/*
 * Lets the customer make a budget category, or change one, from a direction, a group and a name.
 * The route's parameters set the starting state: a category turns the screen into an edit, and a
 * transaction brings suggested names and takes the direction switch away. Group and name live in
 * one named form in the store, which the fields, the switch and the suggestion chips all work on,
 * while the direction is local state. On submit the three become one save order, whose answer is
 * turned back into a category and handed to the caller before the screen is left.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  type BudgetCategory,
  budgetOrders,
  budgetQuestions,
  categoryOf,
  type Direction,
  useBudgeting,
  useCategories,
} from '../../../api';
import { recordOf } from '../../../api/answers';
import { LoadFailed, OutlinedTextField, Picker, ScrollRow, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { changeField, Field, Form, type FormName, type RootState, readForm } from '../../../store';
import { Colors } from '../../../theme';
import { Validators } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { FormScreen } from '../parts/FormScreen';
import { leave, useSaving } from '../parts/useSaving';
import { CATEGORY_TYPE_LIST } from '../records';
import { AnimatedSwitch } from './AnimatedSwitch';

interface CreateCategoryParams {
  /** The one to change. */
  category?: BudgetCategory;
  /** What a new one is for: money that goes when nothing is said. */
  direction?: Direction;
  /** Names are suggested for it. Nothing else can be made then than what it can be filed under. */
  transactionId?: number | string;
  /** Is given what was saved. */
  onSelect?: (category: BudgetCategory) => void;
}

/**
 * Fits both the entries of the store's lists and the stand-by built from a category's group_id and
 * group_name. The picker tells groups apart by id and shows an empty label where the name is
 * absent.
 */
interface Group {
  id?: number | string;
  name?: string;
}

/**
 * The one key that ties Form, both Fields, readForm and changeField together. A different name in
 * any of these places would read or write another form, and the suggestions would no longer reach
 * the name field.
 */
const form: FormName<{ name: string; group: Group }> = 'CREATE_CATEGORY';
/** A group without a number is none that could be saved. */
const needsGroup = (group: Group | '') =>
  group && group.id !== undefined ? undefined : ('validator.required' as const);

/** A category of the customer's own, under one of the platform's groups. */
export function CreateCategory({ navigation, route }: ScreenProps<CreateCategoryParams | undefined>) {
  // The screen can be opened with no parameters at all, so the empty object keeps the
  // destructuring from throwing.
  const { category, transactionId, onSelect } = route.params ?? {};
  // An existing category's own direction wins over the one asked for, and spending is the last
  // resort: an income category opened with 'expense' still starts as income. This sets the first
  // value only; later changes go through turn.
  const [direction, setDirection] = useState(category?.direction ?? route.params?.direction ?? 'expense');
  // Both directions are asked for from the start, whichever is active, because turn has to look
  // into the other list at once and the group of an edited category is sought in both. Only failed
  // and reload are used from here; the groups themselves come from the store.
  const loaded = { expense: useCategories('expense'), income: useCategories('income') };
  // The empty defaults stand in until the store has the lists, so that the spreading, searching
  // and length checks below work from the first render.
  const { expenseCategory = [], incomeCategory = [] } = useSelector((state: RootState) => state.budgeting);
  const groupsOf = { expense: expenseCategory, income: incomeCategory };
  // With no transaction there is no question to pass. While no names are there the list is empty,
  // which keeps the whole suggestion block hidden.
  const { data: names = [] } = useBudgeting(
    transactionId === undefined ? undefined : budgetQuestions.suggestedNames(transactionId),
  );
  const { busy, save } = useSaving();
  /** It can have moved since its record was read. */
  const group = [...expenseCategory, ...incomeCategory].find(({ data }) => data.some(({ id }) => id === category?.id));

  /** A group of what is spent holds nothing that comes in. */
  const turn = (next: Direction) => {
    setDirection(next);
    // Read from the store at the moment of the press, since the component does not subscribe to
    // the form's values and so holds no copy of them.
    const { group } = readForm(form).values;
    // A group survives the switch only if the new direction has it too. With group 7 chosen and
    // only 12 and 15 on the other side, the field is emptied, and needsGroup then reports it as
    // required instead of letting a group of the wrong direction be saved.
    if (!groupsOf[next].some(({ id }) => id === group?.id)) changeField(form, 'group', undefined);
  };

  return (
    <FormScreen title="budget.category.create_category" form={form} busy={busy}>
      {transactionId === undefined && (
        <AnimatedSwitch routes={CATEGORY_TYPE_LIST} active={direction} onPress={turn} theme="light" />
      )}
      <Form
        name={form}
        initialValues={
          category && { name: category.name, group: group ?? { id: category.group_id, name: category.group_name } }
        }
        onSubmit={({ name, group }) =>
          save(budgetOrders.saveCategory({ name, group: group.id, direction }, category?.id), undefined, (answer) => {
            // The raw answer is unpacked and shaped into a BudgetCategory first, so the caller
            // gets what was saved and not what was typed. This comes before leave, so the caller
            // has its category by the time the screen goes.
            onSelect?.(categoryOf(recordOf(answer)));
            leave(navigation);
          })
        }
      >
        <Field
          form={form}
          name="group"
          component={Picker}
          options={groupsOf[direction]}
          getLabelOption={(group: Group) => group.name ?? ''}
          getValueOption={(group: Group) => group.id}
          isSearch={false}
          label="budget.category.parent_category"
          placeholder="budget.category.parent_category_placeholder"
          validate={needsGroup}
        />
        <Field
          form={form}
          name="name"
          component={OutlinedTextField}
          label="budget.category.name"
          placeholder="budget.category.name_placeholder"
          validate={Validators.required}
        />
      </Form>
      {groupsOf[direction].length === 0 && loaded[direction].failed && (
        <LoadFailed onRetry={() => void loaded[direction].reload()} />
      )}
      {names.length > 0 && (
        <View style={styles.names}>
          <Text
            value="budget.category.suggest_name"
            i18nParams={{ number: names.length }}
            style={BudgetingStyle.groupDesc}
          />
          <ScrollRow contentContainerStyle={styles.chips} style={styles.row}>
            {names.map((name) => (
              <Pressable
                key={name}
                role="button"
                onPress={() => changeField(form, 'name', name)}
                style={({ pressed }) => [styles.chip, pressed && BudgetingStyle.pressed]}
              >
                <Text originalValue={name} style={styles.name} />
              </Pressable>
            ))}
          </ScrollRow>
        </View>
      )}
    </FormScreen>
  );
}

/**
 * The chip's radius of 22 is half its minimum height of 44, which gives it fully round ends at
 * that height.
 */
const styles = StyleSheet.create({
  names: { marginTop: 10 },
  row: { marginTop: 10 },
  chips: { columnGap: 10 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: '#E1EAFD',
  },
  name: { color: Colors.cobalt, fontSize: 14 },
});
