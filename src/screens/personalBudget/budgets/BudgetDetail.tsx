/*
 * Shows one budget with its days, progress and wallet above the list of transactions that fall
 * under it. The budget handed over by the route is drawn at once and gives way to the loaded one
 * when that arrives. The transactions are asked for by the fields of whichever of the two is in
 * use, so the list follows the budget on screen.
 */
import { View } from 'react-native';
import { type Budget, budgetOrders, budgetQuestions, useBudgeting } from '../../../api';
import { Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { BudgetingStyle } from '../BudgetingStyle';
import { DaysLeft, Progress } from '../parts/BudgetItem';
import { CategoryTitle } from '../parts/CategoryTitle';
import { DetailCard, DetailHeader } from '../parts/DetailScreen';
import { TransactionList, useTransactions } from '../parts/TransactionList';
import { askToConfirm, useSaving } from '../parts/useSaving';
import { WalletLine } from '../parts/WalletLine';
import { oldestFirst, spanText } from '../records';

/** One budget with everything that counts towards it. */
export function BudgetDetail({ navigation, route }: ScreenProps<{ budget: Budget }>) {
  const { id = '' } = route.params.budget;
  const loaded = useBudgeting(budgetQuestions.budget(id));
  // There is something to draw before the first answer, and the screen needs no empty state for
  // the budget itself.
  const budget = loaded.data ?? route.params.budget;
  const { wallet_id, category_id, from_date, to_date, is_end } = budget;
  // The budget's id plays no part here: wallet, category and the two dates decide what counts. If
  // the loaded budget has other dates than the route's, the question changes with them.
  const { pages, rows } = useTransactions(
    budgetQuestions.allTransactions({ wallet_id, category_id, from_date, to_date }),
  );
  // Renamed because the handler below is itself called remove.
  const { busy, remove: drop } = useSaving();

  // Nothing is sent unless the question is answered with yes. The id comes from the route, so
  // deleting does not have to wait for the budget to load.
  const remove = async () => {
    if (!(await askToConfirm({ des: 'budget.budget.confirm_delete', isGrave: true }))) return;
    await drop(budgetOrders.removeBudget(id), { message: 'budget.budget.delete_success' }, navigation);
  };

  // The page does not scroll by itself, as the transaction list does that and carries the card as
  // its header. Pulling the list down reloads the budget.
  return (
    <Wrapper bgImage={false} scrollEnabled={false} loading={busy}>
      <DetailHeader title="budget.budget.budget_detail" onDelete={() => void remove()} />
      <TransactionList
        pages={pages}
        data={oldestFirst(rows ?? [])}
        onRefresh={() => void loaded.reload()}
        ListEmpty={<View />}
        header={
          <View style={{ marginBottom: 20 }}>
            <DetailCard
              // What is over stays as it was.
              onPress={is_end ? undefined : () => navigation.navigate('BUDGETING_CREATE_BUDGET', { budget })}
              rows={[
                <View key="category" style={{ rowGap: 10 }}>
                  <CategoryTitle
                    code={budget.category_code}
                    direction={budget.category_direction}
                    name={budget.category_name}
                    amount={budget.amount}
                  />
                  <View>
                    <Progress of={budget} />
                  </View>
                </View>,
                <View key="days" style={BudgetingStyle.itemDetailRowSpace}>
                  <Text originalValue={spanText(from_date, to_date)} style={BudgetingStyle.itemDetailDate} />
                  <DaysLeft to={to_date} />
                </View>,
                budget.wallet_name && (
                  <WalletLine
                    key="wallet"
                    type={budget.wallet_type}
                    name={budget.wallet_name}
                    sub_name={budget.wallet_sub_name}
                  />
                ),
              ]}
            />
          </View>
        }
      />
    </Wrapper>
  );
}
