import { View } from 'react-native';
import { budgetQuestions, useBudgeting } from '../../../api';
import { Shown, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { MainHorizontal } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { AddCard } from '../parts/BgEmpty';
import { BudgetHeader } from '../parts/BudgetHeader';
import { AddButton } from '../parts/headerButtons';
import { PaymentCard } from './PaymentCard';

/** Everything that the platform writes down by itself on its day. */
export function RecurringTransaction({ navigation }: ScreenProps) {
  const payments = useBudgeting(budgetQuestions.payments());
  const add = () => navigation.navigate('BUDGETING_CREATE_RECURRING_TRANSACTION');
  return (
    <Wrapper bgImage={false} onRefresh={payments.reload}>
      <BudgetHeader title="budget.planning.recurring_transactions" right={<AddButton onPress={add} />} />
      <Shown of={payments}>
        {(list) =>
          list.length === 0 ? (
            <View style={BudgetingStyle.page}>
              <AddCard title="budget.recurring_transaction.add_recurring_transaction" onPress={add} />
            </View>
          ) : (
            <View style={{ rowGap: MainHorizontal, paddingBottom: 30 }}>
              {list.map((payment) => (
                <PaymentCard
                  key={payment.id}
                  payment={payment}
                  onPress={() =>
                    navigation.navigate('BUDGETING_RECURRING_TRANSACTION_DETAIL', { transaction: payment })
                  }
                />
              ))}
            </View>
          )
        }
      </Shown>
    </Wrapper>
  );
}
