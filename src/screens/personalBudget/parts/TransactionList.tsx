/*
 * Asks for transactions as one whole list and draws them under headings for their days.
 * useTransactions gives both the `pages` that load and the `rows` they hold; the caller hands
 * `pages` back to TransactionList with the rows to show as `data`, so it can filter or sort in
 * between. Days and rows are flattened into a single run of entries for PagedList. A press opens a
 * detail screen, or first a menu if the row still needs a category.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactElement, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type BudgetTransaction, wholeList } from '../../../api';
import { Text } from '../../../components';
import { ActionSheet, type ActionSheetHandle } from '../../../components/sheets/actionSheet';
import { PagedList, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { dayOf, isUncategorised, sectionsBy } from '../records';

/** All transactions of one question, as a list that keeps its place while they are asked anew. */
export function useTransactions(question: Parameters<typeof wholeList>[0]) {
  const { url, ask } = wholeList(question);
  // The url is part of the key, so questions with different urls don't share their rows.
  const pages = usePagedRows(
    `${url} rows`,
    async () => {
      const rows = await ask();
      // The answer already holds everything, so the total is its own length: 40 rows give a total
      // of 40, with nothing left to ask for.
      return { rows, total: rows.length };
    },
    { size: 1, isWhole: true },
  );
  const { rows } = usePagedState(pages);
  return { pages, rows };
}

/**
 * The two screens take different things: a recurring payment is passed on by itself as
 * `transaction`, without the row around it, while an ordinary row goes whole as `item`.
 */
const open = (item: BudgetTransaction) =>
  item.payment
    ? navigate('BUDGETING_RECURRING_TRANSACTION_DETAIL', { transaction: item.payment })
    : navigate('BUDGETING_TRANSACTION_DETAIL', { item });

interface RowProps {
  item: BudgetTransaction;
  onPress: () => void;
}

function TransactionRow({ item, onPress }: RowProps) {
  const { category_code, category_name, direction, note, amount } = item;
  const Icon = Utils.getCategoryIcon(category_code, direction);
  // Decides both the sign and the colour. Any direction other than 'expense' gets a plus and the
  // green of income.
  const isSpent = direction === 'expense';
  // Used twice: as a style of the row, and by its truthiness as the signal that the texts take a
  // basis of 60%, which pushes the amount below.
  const wrapping = useWrapping();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, wrapping, pressed && BudgetingStyle.pressed]}
    >
      <View style={styles.icon}>{Icon && <Icon width={25} height={25} />}</View>
      <View style={[styles.texts, wrapping && styles.alone]}>
        <Text originalValue={category_name} numberOfLines={1} style={styles.name} />
        {note && <Text originalValue={note} numberOfLines={1} style={BudgetingStyle.itemDetailSubLabel} />}
      </View>
      <Text
        originalValue={`${isSpent ? '-' : '+'}${Utils.formatDollars(amount)}`}
        numberOfLines={1}
        style={[styles.amount, isSpent && styles.spent]}
      />
    </Pressable>
  );
}

const DayHeader = ({ day }: { day: string }) => (
  <LinearGradient colors={['#F2F3F4', '#FFFFFF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.day}>
    <Text role="heading" level={3} originalValue={Utils.formatDate(day, 'ddd, MMM DD YYYY')} style={styles.dayText} />
  </LinearGradient>
);

interface TransactionListProps {
  /**
   * Derived from the hook, so that the two can't drift apart.
   */
  pages: ReturnType<typeof useTransactions>['pages'];
  /** What is shown of them, in this order. */
  data: BudgetTransaction[];
  /** Stands above them and scrolls with them. */
  header: ReactElement;
  ListEmpty?: ReactElement;
  onRefresh?: () => void;
}

/** Transactions by their days. What is still to be filed can be filed from here. */
export function TransactionList({ pages, data, header, ListEmpty, onRefresh }: TransactionListProps) {
  const menu = useRef<ActionSheetHandle>(null);
  // The row that the menu is about. It is undefined until the first such press, which is why the
  // buttons check it, and it stays set after the menu closes until another row replaces it.
  const [pressed, setPressed] = useState<BudgetTransaction>();
  // Each day gives its heading and then its rows, so two days with 2 and 1 transactions make five
  // entries. A heading has `row: undefined`, and both `typeOf` and `renderEntry` tell the two
  // kinds apart by that.
  const entries = sectionsBy(data, ({ transaction_at }) => dayOf(transaction_at)).flatMap((section) => [
    { key: section.title, day: section.title, row: undefined },
    // A payment can stand there on several days.
    ...section.data.map((row) => ({ key: `${section.title} ${row.id}`, day: section.title, row })),
  ]);
  const press = (row: BudgetTransaction) => {
    // A payment goes straight to its detail even if it has no category. Only an uncategorised row
    // that is no payment gets as far as the menu.
    if (row.payment || !isUncategorised(row)) return open(row);
    // The menu is shown without being told the row, so its buttons depend on this state to know
    // what to open.
    setPressed(row);
    menu.current?.show();
  };

  return (
    <>
      <PagedList
        pages={pages}
        entries={entries}
        keyOf={({ key }) => key}
        typeOf={({ row }) => (row ? 'row' : 'day')}
        renderEntry={({ day, row }) =>
          row ? <TransactionRow item={row} onPress={() => press(row)} /> : <DayHeader day={day} />
        }
        header={header}
        empty={ListEmpty && <View style={styles.empty}>{ListEmpty}</View>}
        onRefresh={() => {
          // Not awaited: the rows load while the caller refreshes whatever else it shows, such as
          // what stands in the header.
          void pages.load();
          onRefresh?.();
        }}
      />
      <ActionSheet
        ref={menu}
        buttons={[
          { title: 'budget.transaction.view_transaction_detail', onPress: () => pressed && open(pressed) },
          {
            title: 'budget.transaction.edit_mapping_transaction',
            onPress: () => pressed && navigate('BUDGETING_EDIT_CATEGORY', { transaction: pressed }),
          },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  day: { paddingVertical: 8, paddingHorizontal: MainHorizontal },
  dayText: { fontFamily: fontFamily.primary.medium, fontSize: 13, color: Colors.fuscousGray },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 58,
    paddingVertical: 8,
    paddingHorizontal: MainHorizontal,
  },
  icon: { width: 25, marginRight: 12 },
  texts: { flex: 1, marginRight: 10 },
  /** Beside the picture, with the amount below. */
  alone: { flexBasis: '60%' },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20, color: Colors.black },
  amount: { marginLeft: 'auto', fontFamily: fontFamily.primary.bold, fontSize: 15, color: '#0A7F47' },
  spent: { color: '#D22F3A' },
  empty: { paddingHorizontal: MainHorizontal },
});
