import { StyleSheet, useWindowDimensions } from 'react-native';
import { cardTransactionsUrl, fundRequestsUrl, readCardRecord } from '../../../api';
import { HorizontalHeader, Wrapper } from '../../../components';
import { HistoryList, HistoryListTabView } from '../../../features';
import type { HistoryItemProps } from '../../../features/history/historyList';
import { Colors } from '../../../theme';
import { pictures } from '../img';
import { debitStyles } from '../styles';
import { DebitCardHistoryBalanceItem } from './DebitCardHistoryBalanceItem';
import { billedValue, type CardFundRequest, type CardTransaction } from './transactions';

const Transaction = ({ item }: HistoryItemProps<CardTransaction>) => (
  <DebitCardHistoryBalanceItem
    title={item.description ?? ''}
    time={item.created_at === undefined ? undefined : item.created_at * 1000}
    value={billedValue(item)}
  />
);

const FundRequest = ({ item }: HistoryItemProps<CardFundRequest>) => (
  <DebitCardHistoryBalanceItem
    title={item.use_credit ? 'debit_card.credit_balance' : 'debit_card.your_balance'}
    time={item.created_at}
    value={item.amount}
  />
);

/** What came onto the card and what it was spent on; beside it, the money that was added. */
export function DebitCardHistoryBalance() {
  const { id = '' } = readCardRecord('issue_card') ?? {};
  const { width } = useWindowDimensions();
  const tabs = [
    { key: '0', title: 'debit_card.all', url: cardTransactionsUrl(id), Row: Transaction },
    { key: '1', title: 'debit_card.add_fund', url: fundRequestsUrl, Row: FundRequest },
  ];
  return (
    <Wrapper theme="dark" scrollEnabled={false} bgImage={pictures.bg} bgImageStyle={debitStyles.bg}>
      <HorizontalHeader title="apto.trans_history" titleStyle={styles.title} />
      <HistoryListTabView
        initialRoutes={tabs}
        theme="dark"
        tabStyle={{ width: width / tabs.length }}
        renderScene={({ route: { url, Row } }) => (
          <HistoryList url={url} limit={999} ItemComponent={Row} theme="dark" />
        )}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.white, textTransform: 'capitalize' },
});
