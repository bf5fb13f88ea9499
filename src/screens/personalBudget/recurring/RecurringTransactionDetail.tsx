import { budgetOrders, budgetQuestions, type RecurringPayment, useBudgeting } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { DetailScreen } from '../parts/DetailScreen';
import { askToConfirm, useSaving } from '../parts/useSaving';
import { PaymentCard } from './PaymentCard';

/** One recurring payment. */
export function RecurringTransactionDetail({ navigation, route }: ScreenProps<{ transaction: RecurringPayment }>) {
  const { id } = route.params.transaction;
  const { data: payment = route.params.transaction } = useBudgeting(budgetQuestions.payment(id));
  const { busy, remove: drop } = useSaving();
  const remove = async () => {
    if (!(await askToConfirm({ des: 'budget.recurring_transaction.confirm_delete', isGrave: true }))) return;
    await drop(budgetOrders.removePayment(id), undefined, navigation);
  };
  return (
    <DetailScreen title="budget.recurring_transaction.detail" onDelete={() => void remove()} busy={busy}>
      <PaymentCard
        payment={payment}
        onPress={() => navigation.navigate('BUDGETING_CREATE_RECURRING_TRANSACTION', { transaction: payment })}
      />
    </DetailScreen>
  );
}
