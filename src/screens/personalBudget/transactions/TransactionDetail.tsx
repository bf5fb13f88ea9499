/*
 * Shows one transaction and offers to change or delete it. The route's item supplies only the two
 * ids; what is displayed comes from a query by id, so the page shows the queried state and not the
 * copy it was opened with. The wallet is looked up separately, for its own line and to decide
 * whether deleting is offered. Pressing the card passes the loaded item to the form, which then
 * changes it instead of creating one.
 */
import { View } from 'react-native';
import {
  type BudgetTransaction,
  budgetOrders,
  budgetQuestions,
  isSettled,
  useBudgeting,
  useWallets,
} from '../../../api';
import { Shown, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { CategoryTitle } from '../parts/CategoryTitle';
import { DetailCard, DetailScreen } from '../parts/DetailScreen';
import { askToConfirm, useSaving } from '../parts/useSaving';
import { WalletLine } from '../parts/WalletLine';
import { isBank, walletWith } from '../records';

/** Where it happened, as far as the bank tells. */
const Place = ({ location_name, address = '', city = '', region = '', country = '' }: BudgetTransaction) => (
  <View>
    <Text originalValue={location_name} style={BudgetingStyle.itemDetailLabel} />
    <Text originalValue={[address, city, region, country].join(', ')} style={BudgetingStyle.itemDetailSubLabel} />
  </View>
);

/** One transaction. What a bank tells can be filed anew, but not deleted. */
export function TransactionDetail({ navigation, route }: ScreenProps<{ item: BudgetTransaction }>) {
  const { id, wallet_id } = route.params.item;
  const transaction = useBudgeting(budgetQuestions.transaction(id));
  const wallets = useWallets();
  const wallet = walletWith(wallets.data, wallet_id);
  // Renamed because the screen has a `remove` of its own, which asks first and then calls this
  // one.
  const { busy, remove: drop } = useSaving();

  // Waits for the answer before anything is sent; a refusal ends it with nothing changed.
  // `navigation` goes along with the order, so leaving the page is left to `drop`.
  const remove = async () => {
    const des = 'budget.transaction.confirm_delete';
    if (!(await askToConfirm({ des, isGrave: true, no: 'common.button.no', yes: 'common.button.yes' }))) return;
    await drop(budgetOrders.removeTransaction(id), { message: 'budget.transaction.delete_success' }, navigation);
  };
  // Needs the transaction to be loaded and the wallets to be settled. Without the second condition
  // a bank's transaction could be deleted while the list is loading, since a wallet not yet found
  // looks the same as one that is no bank. Once settled, only a wallet known to be a bank's holds
  // the button back.
  const canDelete = transaction.data && isSettled(wallets) && !(wallet && isBank(wallet));

  return (
    <DetailScreen
      title="budget.transaction.transaction_detail"
      onDelete={canDelete ? () => void remove() : undefined}
      busy={busy}
    >
      <Shown of={transaction}>
        {(item) => (
          <DetailCard
            onPress={() => navigation.navigate('BUDGETING_CREATE_TRANSACTION', { item })}
            rows={[
              <CategoryTitle
                key="category"
                code={item.category_code}
                direction={item.direction}
                name={item.category_name}
                note={item.note}
                amount={item.amount}
              />,
              <Text
                key="day"
                originalValue={Utils.formatDate(item.transaction_at, 'ddd, MMM DD YYYY')}
                style={BudgetingStyle.itemDetailDate}
              />,
              item.location_name && <Place key="place" {...item} />,
              wallet && <WalletLine key="wallet" type={wallet.type} name={wallet.name} />,
            ]}
          />
        )}
      </Shown>
    </DetailScreen>
  );
}
