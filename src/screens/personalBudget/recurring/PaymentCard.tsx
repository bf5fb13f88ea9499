import type { RecurringPayment } from '../../../api';
import { Text } from '../../../components';
import { BudgetingStyle } from '../BudgetingStyle';
import { CategoryTitle } from '../parts/CategoryTitle';
import { DetailCard } from '../parts/DetailScreen';
import { WalletLine } from '../parts/WalletLine';
import { scheduleOf } from '../records';

interface PaymentCardProps {
  payment: RecurringPayment;
  onPress: () => void;
}

/** What comes again and again, and when. */
export const PaymentCard = ({ payment, onPress }: PaymentCardProps) => {
  const { category, note, amount, wallet } = payment;
  return (
    <DetailCard
      onPress={onPress}
      rows={[
        <CategoryTitle
          key="category"
          code={category.code}
          direction={category.direction}
          name={category.name}
          note={note}
          amount={amount}
        />,
        <Text key="schedule" originalValue={scheduleOf(payment)} style={BudgetingStyle.itemDetailDate} />,
        wallet.name && <WalletLine key="wallet" {...wallet} />,
      ]}
    />
  );
};
