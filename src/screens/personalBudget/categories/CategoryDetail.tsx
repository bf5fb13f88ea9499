/*
 * Shows one category and, if it is the customer's own, offers to change or delete it. What the
 * route brings is drawn first and then completed by the loaded answer, field by field. Both
 * actions depend on the same ownership check, so a category is either fully editable or only to be
 * read.
 */
import { type BudgetCategory, budgetOrders, budgetQuestions, useBudgeting } from '../../../api';
import { Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { BudgetingStyle } from '../BudgetingStyle';
import { CategoryTitle } from '../parts/CategoryTitle';
import { DetailCard, DetailScreen } from '../parts/DetailScreen';
import { askToConfirm, useSaving } from '../parts/useSaving';

/** What is told takes the place of what was known. */
const merged = (known: BudgetCategory, told: BudgetCategory | undefined): BudgetCategory => ({
  ...known,
  ...Object.fromEntries(Object.entries(told ?? {}).filter(([, value]) => value !== undefined)),
});

/** One category. The customer's own can be changed and deleted. */
export function CategoryDetail({ navigation, route }: ScreenProps<{ category: BudgetCategory }>) {
  const { id } = route.params.category;
  // A category without an id cannot be asked for, so the hook gets no question and the route's
  // data stays as it is.
  const { data } = useBudgeting(id === undefined ? undefined : budgetQuestions.category(id));
  // Fields that the answer leaves undefined do not wipe out known ones: a known note 'weekly'
  // survives an answer with a new name and no note. A null does replace what was known.
  const category = merged(route.params.category, data);
  const { name, code, direction, description, user_id } = category;
  const { busy, remove: drop } = useSaving();
  // An owner's id marks a category as the customer's own. The category's id is needed too, because
  // deleting works by it.
  const isOwn = user_id !== undefined && id !== undefined;

  const remove = async () => {
    // The id is tested first, so without one the question is not even asked. The test also tells
    // TypeScript that the id is defined for the order below.
    if (id === undefined || !(await askToConfirm({ des: 'budget.category.confirm_delete', isGrave: true }))) return;
    await drop(budgetOrders.removeCategory(id), { message: 'budget.category.delete_success' }, navigation);
  };

  return (
    <DetailScreen
      title="budget.category.category_detail"
      onDelete={isOwn ? () => void remove() : undefined}
      busy={busy}
    >
      <DetailCard
        onPress={isOwn ? () => navigation.navigate('BUDGETING_CREATE_CATEGORY', { category }) : undefined}
        rows={[
          <CategoryTitle key="category" code={code} direction={direction} name={name} note={description} />,
          <Text
            key="direction"
            value={direction === 'income' ? 'budget.direction.income' : 'budget.direction.expense'}
            style={BudgetingStyle.itemDetailDate}
          />,
        ]}
      />
    </DetailScreen>
  );
}
